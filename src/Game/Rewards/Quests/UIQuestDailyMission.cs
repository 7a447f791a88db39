/*
 * Runs one mission place, which either shows an open mission or counts down to the next one.
 * setData draws both states, and each server answer that brings a new mission ends there. Taking
 * the reward, exchanging the mission and having the next one at once are separate button handlers;
 * the last two and the countdown meet in requestRefreshDailyMission. The place's index goes with
 * the reward and refresh requests, so initialize must run before any of them.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>One mission of the day. When it is paid, the next one comes after a while.</summary>
public class UIQuestDailyMission : Component
{
    public SceneObject m_waitObject = null!;
    public SceneObject m_progressObject = null!;
    public UICoolTime m_coolTime = null!;
    public Label m_description = null!;
    public UIGauge m_progressGauge = null!;
    public UIQuestItemButton m_getItemButton = null!;
    public UIQuestBoxExp m_boxExp = null!;
    public SceneObject m_renewRefreshButton = null!;

    /// <summary>The button that takes the reward.</summary>
    public SceneObject m_activeEffect = null!;

    /// <inheritdoc cref="UIQuestDailyReward.m_window"/>
    public UIQuestWindow m_window = null!;

    /// <summary>
    /// Tells the server which place a request is about.
    /// </summary>
    private int m_dailyMissionIndex;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>
    /// Looked up anew at each use. Without the row, the prices shown below are 0.
    /// </summary>
    private static MissionSettingRow? settings => tables.getRow<MissionSettingRow>(eTable.MissionSettingTable, 1);

    public void initialize(LocalDailyMission mission, int index)
    {
        m_dailyMissionIndex = index;
        setData(mission);
    }

    /// <summary>
    /// Called for the first drawing and again after each paid or refreshed mission, so it sets both
    /// groups every time.
    /// </summary>
    public void setData(LocalDailyMission mission)
    {
        m_waitObject.SetActive(mission.isEmpty);
        m_progressObject.SetActive(!mission.isEmpty);
        if (mission.isEmpty || tables.getRow<DailyMissionRow>(eTable.DailyMissionTable, mission.rowId) is not { } row)
        {
            // An empty place asks for its next mission by itself when the countdown ends.
            m_coolTime.start(mission.coolTime, () => requestRefreshDailyMission(eRefreshDailyMission.CoolTimeHasPassed));
            return;
        }

        bool isDone = mission.isComplete();
        m_getItemButton.initialize(mission.bundleId);
        // The item picture takes the reward too, so it is locked until the mission is done.
        m_getItemButton.isInteractable = isDone;
        m_getItemButton.bgColor = isDone ? QuestColors.Active : QuestColors.Wait;
        // The daily row holds the count and points to the mission row, which holds the text. The
        // count is put into that text.
        m_description.Text = StringHelper.get(tables.getRow<MissionRow>(eTable.Mission, row.missionId)?.missionStringId ?? 0, row.missionCount);
        // Progress is capped for display: 12 of 10 shows as 10 of 10.
        m_progressGauge.setValue(Math.Min(mission.progress, row.missionCount), row.missionCount);
        m_boxExp.exp = row.boxExp;
        // The collect and renew buttons stand at the same edge of the row, and isDone lets just
        // one of them show.
        m_activeEffect.SetActive(isDone);
        m_renewRefreshButton.SetActive(!isDone);
    }

    public void onGetItem()
    {
        // The server decides whether the reward is due. Without a successful answer nothing on the
        // screen changes.
        if (GameServer.getInstance().request<S2C_ReceiveDailyMissionReward>(
                new C2S_ReceiveDailyMissionReward { dailyMissionIndex = m_dailyMissionIndex }) is not { isSuccess: true } s2c)
        {
            return;
        }

        GiftShow.show(s2c.receiveItem, s2c.receiveItemCount, m_getItemButton.icon);
        UIQuestWindow.refreshBadges();
        // The next state is passed on as a callback, so the paid mission stays in view until
        // throwBoxExp calls it.
        m_window.throwBoxExp(s2c.rewardBox.curExp, m_boxExp.icon, () => setData(s2c.dailyMission));
    }

    /// <summary>Exchanges a mission that the player does not like.</summary>
    public void onRenewRefresh()
    {
        // The number of free exchanges is asked for first, because the window's text and its free
        // button data depend on it.
        if (GameServer.getInstance().request<S2C_GetDailyMissionLastFreeRefreshCount>(
                new C2S_GetDailyMissionLastFreeRefreshCount()) is not { isSuccess: true } s2c)
        {
            return;
        }

        // The three callbacks differ only in the type they send: by advert, free or for gems. With
        // a count of 0 the body is the first text, with 1 or more the second.
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITimeReduceWindowData
        {
            resourceId = eResource.UITimeReduceWindow,
            isInactiveCurrent = false,
            title = StringHelper.get("common_notice"),
            body = s2c.count <= 0 ? StringHelper.get("system_daily_reset01") : StringHelper.get("system_daily_reset02", 1),
            currencyType = eCurrency.Gem,
            currencyValue = settings?.dailyMissionRenewPrice ?? 0,
            freeCount = s2c.count,
            freeTitleText = StringHelper.get("common_renewal"),
            currencyText = StringHelper.get("common_renewal"),
            adCallback = () => requestRefreshDailyMission(eRefreshDailyMission.ShowAd),
            freeCallback = () => requestRefreshDailyMission(eRefreshDailyMission.Free),
            currencyCallback = () => requestRefreshDailyMission(eRefreshDailyMission.RenewCash),
        });
    }

    /// <summary>Has the next mission at once.</summary>
    public void onGenerateRefresh()
    {
        // The price is set after the box is open, and only if it is the kind that shows a
        // currency.
        UIMsgBox? box = GameUIHelper.getInstance().openOkCancelMsgBox(
            StringHelper.get("common_notice"), StringHelper.get("system_daily_reset01"), eResource.UIMsgBoxCurrency,
            () =>
            {
                // Meanwhile it may have come by itself.
                if (m_waitObject.ActiveSelf)
                    requestRefreshDailyMission(eRefreshDailyMission.GenerateCash);
            },
            null);
        (box as UIGameMsgBoxCurrency)?.setCurrency(eCurrency.Gem, settings?.dailyMissionGeneratePrice ?? 0);
    }

    private void requestRefreshDailyMission(eRefreshDailyMission type)
    {
        // Timers and dialogs can call this after the place is gone. The check stands first, so no
        // request is sent then.
        if (!this.IsAlive() || GameServer.getInstance().request<S2C_RefreshDailyMission>(
                new C2S_RefreshDailyMission { dailyMissionIndex = m_dailyMissionIndex, type = type }) is not { isSuccess: true } s2c)
        {
            return;
        }

        setData(s2c.dailyMission);
        UIQuestWindow.refreshBadges();
        // Only an answer that carries a gem amount changes the gems on display.
        if (s2c.gem is { } gem)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGem, gem, null, isPlaySfx: true));
        if (getAnalytics(type) is { } told)
            FirebaseAnalytics.logEvent(told);
    }

    /// <summary>
    /// A mission that came because its time had passed falls to null and is not logged.
    /// </summary>
    private static eAnalystics? getAnalytics(eRefreshDailyMission type) => type switch
    {
        eRefreshDailyMission.Free => eAnalystics.DailyMission_renew_free,
        eRefreshDailyMission.ShowAd => eAnalystics.Ads_Daily_renew,
        eRefreshDailyMission.RenewCash => eAnalystics.DailyMission_renew_cash,
        eRefreshDailyMission.GenerateCash => eAnalystics.DailyMission_generate_cash,
        _ => null,
    };
}
