/*
 * Shows the farm's income as an icon, a line of text, a gauge with the time, and a gold mark that
 * pulses. build puts the parts together and gives setActiveCollect to the UIFarmIncomeTimer, which
 * reports through it whether there is something to collect. refresh renews the icon and the timer,
 * and runs at the start, on some messages, and as the callback given to the status window. What is
 * shown depends on the level and type of UIFarmIncomeTimer.ground.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>What the farm earns, over the pasture: a hand calls when there is gold to collect.</summary>
public class UIFarmMainIncomeButton : Component, IFarmOverlayPart
{
    private UIFarmIncomeTimer m_timer = null!;
    private Image m_buildingIcon = null!;
    private SceneObject m_ready = null!;
    private Label m_text = null!;

    public void initializePart() => refresh();

    /// <summary>
    /// Upgrade, Refresh and ResetButton lead to the same full refresh; the data is not read, and
    /// other messages are ignored.
    /// </summary>
    public void recvMessage(eMessageUI message, object? data)
    {
        if (message is eMessageUI.Upgrade or eMessageUI.Refresh or eMessageUI.ResetButton)
            refresh();
    }

    public void onClick() => GameUIHelper.getInstance().openFarmStatusWindow(refresh);

    /// <summary>
    /// The component is created first, since the timer and the click need its methods, and is added
    /// to the finished box last.
    /// </summary>
    internal static UIFarmMainIncomeButton build(RectTransform rect)
    {
        var button = new UIFarmMainIncomeButton();
        Box gauge = Ui.gauge("Gauge", RectTransform.BottomBar(26f, 92f, 14f, 12f), Theme.Star, 0f, out Box fill);
        Label time = Ui.bold("Time", RectTransform.Fill(), "", 17f);
        SceneObject edge = Ui.icon("Edge", RectTransform.At(Anchor.Left, 0f, 0f, 30f, 30f), "Gold").Owner;
        edge.SetParent(gauge.Owner, keepWorld: false);
        ((RectTransform)edge.Transform).Pivot = new(0.5f);
        time.Owner.SetParent(gauge.Owner, keepWorld: false);
        // The timer gets the gauge's own parts to drive: the label, the fill and the gold icon at
        // its edge.
        button.m_timer = new UIFarmIncomeTimer { m_coolTime = time, m_coolTimeObj = time, m_coolTimeGauge = fill, m_gaugeEffect = edge, m_setActiveCollect = button.setActiveCollect };
        // The fields for icon, text and gold mark are assigned inside the argument list, so they
        // are set by the time the box is made.
        Box ground = Ui.box("Income", rect, Theme.Toast,
            button.m_buildingIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 74f, 74f), "icon_pasture"),
            button.m_text = Ui.bold("Text", RectTransform.TopBar(34f, 92f, 14f, 8f), "", 20f, align: Anchor.Left),
            gauge,
            button.m_ready = Ui.icon("Ready", RectTransform.At(Anchor.TopLeft, -14f, 16f, 50f, 50f), "Gold"));
        Ui.pressable(ground, button.onClick);
        ground.Owner.Add(button.m_timer);
        // The pulse scales this centred object by 1 + 0.14 sin(2πt): 1.14 at a quarter of the
        // second, 0.86 at three quarters, and 1 again at the end, so the loop has no jump.
        SceneObject coin = Ui.centred(button.m_ready);
        coin.Add(new StateAnimator
        {
            DefaultState = "Call",
            States = { ["Call"] = new Clip(1f) { Loops = true }.Track(time => coin.Transform.LocalScale = new(1f + (0.14f * MathF.Sin(time * MathF.Tau)))) },
        });
        return ground.Owner.Add(button);
    }

    private void refresh()
    {
        // The status window holds this method as a callback and may call it after the button is
        // gone.
        if (!this.IsAlive())
            return;

        setBuildingIcon();
        m_timer.refresh();
    }

    private void setBuildingIcon()
    {
        // Type and level of the ground pick the row. If either the ground or the row is missing,
        // the icon stays as it was.
        if (UIFarmIncomeTimer.ground is { } ground && GameTableHelper.instance.getItemBuildingTable().findItemRow(ground.childType, ground.level) is { } row)
            m_buildingIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.spriteIconid);
    }

    private void setActiveCollect(bool isReady)
    {
        // It also calls for the first upgrade, with which the farm begins to earn.
        m_ready.SetActive(isReady || UIFarmIncomeTimer.ground is { level: 0 });
        // Level 0 wins over readiness: it asks for the first upgrade even when isReady is true.
        // From level 1 on, the text is "label_collect" when ready and "farm_income" otherwise.
        m_text.Text = StringHelper.get(UIFarmIncomeTimer.ground is { level: 0 } ? "farm_first_upgrade" : isReady ? "label_collect" : "farm_income");
        // The alarm follows isReady alone, so at level 0 the mark can show without a collect alarm
        // being posted.
        if (isReady && UIFarmIncomeTimer.ground is { } ground)
            GameMsgHelper.post(new ApplyFarmCoolTimeAlarmMsg(ground.uuid, eFarmCoolTimeAlarm.CollectIncome));
        else
            GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
    }
}
