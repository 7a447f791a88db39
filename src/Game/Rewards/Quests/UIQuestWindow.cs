using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>What there is to do and to get each day. All of it fills a chest.</summary>
public partial class UIQuestWindow : UIGameWindow
{
    private UIQuestDailyRewards m_dailyRewards = null!;
    private UIQuestDailyMissions m_dailyMissions = null!;
    private UIQuestRewardBox m_rewardBox = null!;
    private SceneObject m_debug = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        requestGetQuestStatus();
    }

    /// <summary>A chest that was opened from here may have finished one of the missions.</summary>
    public override void refresh()
    {
        base.refresh();
        requestGetQuestStatus();
    }

    public void requestGetQuestStatus()
    {
        if (GameServer.getInstance().request<S2C_GetQuestStatus>(new C2S_GetQuestStatus()) is not { isSuccess: true } s2c)
            return;

        m_dailyRewards.initialize(s2c.dailyRewards, s2c.dailyRewardCoolTime);
        m_dailyMissions.initialize(s2c.dailyMissions);
        m_rewardBox.initialize(s2c.questRewardBox);
    }

    public void refreshDailyRewards(LocalDailyRewards dailyRewards, long dailyRewardCoolTime) =>
        m_dailyRewards.initialize(dailyRewards, dailyRewardCoolTime);

    /// <summary>
    /// Experience flies into the chest. Until the first of it arrives nothing can be touched; then
    /// <paramref name="callback"/> shows what has changed.
    /// </summary>
    public void throwBoxExp(int boxExp, SceneObject startObject, Action callback)
    {
        GameMsgHelper.post(SetActiveSceneBlockMsg.lay(this));
        CurrencyValueBroadcaster.instance.runRadialThrowItemEvent(
            startObject, m_rewardBox.expIcon, (int)eResource.BoxExp, GameSettings.instance.radialGainItemEvent.eventCount, arrived =>
            {
                if (arrived == 1)
                    GameMsgHelper.post(SetActiveSceneBlockMsg.lift());
                if (!this.IsAlive())
                    return;

                m_rewardBox.runBoxExpIconScaleEffect();
                if (arrived != 1)
                    return;

                callback();
                m_rewardBox.setExp(boxExp);
            });
    }

    public void onDebugReset() => GameServer.getInstance().requestCallback<S2C_DebugResetQuest>(new C2S_DebugResetQuest(), _ => requestGetQuestStatus());

    public void onDebugAddBoxExp() => GameServer.getInstance().requestCallback<S2C_DebugAddBoxExp>(
        new C2S_DebugAddBoxExp { boxExp = 100 }, s2c => m_rewardBox.setExp(s2c.boxExp));

    protected override void OnWake()
    {
        base.OnWake();
        m_debug.SetActive(Debugx.isActive);
    }

    internal static void refreshBadges()
    {
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.Quest);
    }
}
