/*
 * Lets the player see and take the farm's gold. The card made by build holds the amount, a timer
 * and the collect button; the timer calls setActiveCollect, which shows whether gold is ready. A
 * click is passed in from outside and should end in requestCollectIncome, which asks the server,
 * restarts the wait and then tells the rest of the game. For a player's first visits loadNpc lays
 * a helper over the window, and a successful collection removes it.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The farm's gold: how much each time, when, and the button that takes it.</summary>
public class UIFarmStatusIncome : Component
{
    private Label m_incomeValue = null!;
    private SceneObject m_incomeIcon = null!;
    private UIInteractableButton m_collect = null!;
    private SceneObject m_canBeText = null!;
    private UIFarmIncomeTimer m_timer = null!;
    /// <summary>
    /// Null until loadNpc has made a helper, and again after destroyNpc.
    /// </summary>
    private UIWindowNpc? m_npc;

    /// <summary>Runs after each collection.</summary>
    public Action? m_collectCallback { get; set; }

    /// <summary>
    /// Works the amount out from both levels and keeps neither, so it has to be called again when
    /// one of them changes.
    /// </summary>
    public void set(int userLevel, LocalBuilding building) =>
        m_incomeValue.Text = StringHelper.getCommaInt(GameHelper.calcIncome(userLevel, building.childType, building.level));

    public void requestCollectIncome()
    {
        GameServer server = GameServer.getInstance();
        // Both the success flag and the building are needed. Otherwise the method ends here, with
        // cooldown, helper and callback untouched.
        if (server.request<S2C_CollectIncome>(new C2S_CollectIncome()) is not { isSuccess: true, building: { } ground } s2c)
            return;

        GameCoolTimeHelper timers = GameCoolTimeHelper.getInstance();
        // The finished wait is cleared, under the event the building came back with, before a new
        // one is started below.
        timers.deleteItemEventCoolTime(ground.uuid, (int)ground.itemEvent);
        timers.delCoolTime(ground.uuid, (int)ground.itemEvent);
        GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, s2c.gold, m_incomeIcon, isPlaySfx: true));
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.FarmIncome);
        // Starts the next wait. The timer is refreshed after this, so that it shows the new wait
        // and not the one just cleared.
        server.requestStartHorseEvent(ground.uuid, "", eItemEvent.Opening);
        server.requestProgressMission(eMission.FarmIncome, 0, 0, isShowToast: true);
        GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
        m_timer.refresh();
        destroyNpc();
        m_collectCallback?.Invoke();
    }

    /// <summary>The first times, somebody points at the button.</summary>
    public void loadNpc(SceneObject parent)
    {
        PlayerPrefsHelper prefs = PlayerPrefsHelper.instance;
        int showCount = prefs.getInt(PlayerPrefsKey.IncomeNpcShowCount);
        // The order matters: the last test creates the helper, so it must run only when nothing
        // earlier has ruled it out. With a limit of 3, stored counts 0, 1 and 2 pass and 3 stops.
        // If the settings row is missing, the comparison with null is false and sets no limit.
        if (m_npc.IsAlive()
            || showCount >= GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.incomeNpcShowCount
            || UIFarmIncomeTimer.ground is not { level: > 0 } ground
            || GameServer.getInstance().request<S2C_IsCoolTime>(new C2S_IsCoolTime { uuid = ground.uuid, itemEvent = eItemEvent.Opening }).isCoolTime
            || GameResourceHelper.getInstance().instantateNotPool<UIWindowNpc>((int)eResource.UIFarmStatusWindowNpc) is not { } npc)
        {
            return;
        }

        // Counted only once a helper exists, so a failed creation doesn't use up a showing.
        prefs.setInt(PlayerPrefsKey.IncomeNpcShowCount, showCount + 1);
        m_npc = npc;
        UIHelper.setParent(parent, npc, SetParentOption.fullAndReset());
        npc.addObject(m_collect.Owner, npc.Owner);
    }

    internal static UIFarmStatusIncome build(RectTransform rect, Action collect)
    {
        var income = new UIFarmStatusIncome();
        Box gauge = Ui.gauge("Gauge", RectTransform.BottomBar(34f, 24f, 24f, 112f), Theme.Star, 0f, out Box fill);
        Label time = Ui.bold("Time", RectTransform.Fill(), "", 21f);
        time.Owner.SetParent(gauge.Owner, keepWorld: false);
        income.m_collect = Ui.interactable(UIMissionGoal.on(Ui.button("Collect", RectTransform.At(Anchor.Bottom, 0f, 22f, 250f, 74f), StringHelper.get("label_collect"), collect), 0, eMission.FarmIncome));
        // The timer gets the gauge's parts and a way back to this component; it needs no reference
        // to the button or the ready text.
        income.m_timer = new UIFarmIncomeTimer { m_coolTime = time, m_coolTimeObj = gauge, m_coolTimeGauge = fill, m_setActiveCollect = income.setActiveCollect };
        Image coin = Ui.icon("Picture", new RectTransform { SizeDelta = new(140f, 140f) }, "icon_shop_gold_1");
        income.m_incomeIcon = coin;
        SceneObject card = Ui.card("Income", rect,
            Ui.label("Heading", RectTransform.TopBar(36f, 16f, 16f, 16f), StringHelper.get("farm_income"), 26f, weight: FontWeight.Black),
            Ui.box("Light", RectTransform.Fill(22f, 60f, 22f, 206f), Theme.well(Theme.Star), coin),
            income.m_incomeValue = Ui.bold("Value", RectTransform.BottomBar(46f, 16f, 16f, 154f), "", 36f),
            gauge, income.m_canBeText = Ui.label("Ready", RectTransform.BottomBar(34f, 16f, 16f, 112f), StringHelper.get("farm_income_ready"), 21f, Theme.Go, weight: FontWeight.Black),
            income.m_collect);
        card.Add(income.m_timer);
        return card.Add(income);
    }

    /// <summary>
    /// Button and ready text change together, so the text can't promise gold while the button
    /// refuses it.
    /// </summary>
    private void setActiveCollect(bool isReady)
    {
        m_collect.setInteractable(isReady);
        m_canBeText.SetActive(isReady);
    }

    private void destroyNpc()
    {
        // The helper may already be gone by another way, so it is disposed only while alive; the
        // reference is dropped in both cases.
        if (m_npc.IsAlive())
            m_npc.Dispose();
        m_npc = null;
    }

    [Template("UI/Prefab/UIFarmStatusWindowNpc")]
    private static SceneObject buildNpc()
    {
        // Shows the way, but stops nobody who wants to go another one.
        Box veil = Ui.box("Dim", RectTransform.Fill(), Theme.Veil);
        veil.IsTarget = false;
        Box bubble = Ui.box("Bubble", RectTransform.At(Anchor.BottomLeft, 250f, 190f, 400f, 110f), Theme.Bubble,
            Ui.paragraph("Text", RectTransform.Fill(24f, 14f, 24f, 14f), StringHelper.get("system_enable_income_collect"), 23f, align: Anchor.Center));
        bubble.IsTarget = false;
        return Ui.group("UIFarmStatusWindowNpc", RectTransform.Fill(), veil, Ui.icon("Person", RectTransform.At(Anchor.BottomLeft, 30f, 40f, 230f, 230f), "npc_mabel"), bubble)
            .Add(new UIWindowNpc());
    }
}
