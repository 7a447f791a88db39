/*
 * Puts the shared crown panel on the farm, adding a countdown to it and a click that opens the
 * crown window. The overlay calls initializePart and recvMessage, which both lead to the base
 * class's status request. Its answer reaches setData, which calls back into the two cool time
 * overrides here.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The crown track over the pasture, and the way to all its rewards.</summary>
public class UICrownRewardFarmPanel : UICrownRewardPanel, IFarmOverlayPart
{
    private UICoolTime m_coolTime = null!;

    public void initializePart() => initialize();

    public void recvMessage(eMessageUI message, object? data)
    {
        if (message == eMessageUI.Refresh)
            refresh();
    }

    public void onClick()
    {
        // A second click while the window is open must not open another.
        if (GameUIHelper.getInstance().isExistWindow(eResource.UICrownRewardWindow))
            return;

        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UICrownRewardWindow,
            isInactiveCurrent = false,
        });
    }

    protected override void setActiveCoolTime(bool isActive) => m_coolTime.Owner.SetActive(isActive);

    /// <summary>
    /// The refresh callback asks the server for the new rewards.
    /// </summary>
    protected override void startCoolTime(long coolTime) => m_coolTime.start(coolTime, refresh);

    [Template("UI/Prefab/UICrownRewardFarmPanel")]
    private static SceneObject build()
    {
        var panel = new UICrownRewardFarmPanel();
        Box ground = CrownPanelLook.dress(panel, "UICrownRewardFarmPanel");
        // The countdown lies over the middle of the ground, where the gauge is too; setData shows
        // only one of the two at a time.
        Label time = Ui.bold("Time", new RectTransform { SizeDelta = new(140f, 34f) }, "", 22f);
        panel.m_coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = time });
        time.Owner.SetParent(ground.Owner, keepWorld: false);
        Ui.pressable(ground, panel.onClick);
        Ui.tip(ground, "crown_hint");
        return ground.Owner.Add(panel).Owner;
    }
}
