/*
 * Badges that ask the game server whether something waits for the player and set their marker by
 * the answer. The work starts in refresh, which the base class calls when a badge starts or is
 * enabled, and the notification helper when its kind is refreshed. The quest and season pass
 * badges also run a timer from the answer, so they change at its end without another request.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Season;

namespace Fernhoof.Widgets;

/// <summary>The reward for today's visit waits.</summary>
public class UILoginRewardNotification : UIGameNotification
{
    public override void refresh()
    {
        base.refresh();
        // The marker changes only in the callback and keeps its former state until then.
        GameServer.getInstance().requestGetLoginRewardStatus(s2c => setActive(s2c.loginRewards.isEnableReceive()));
    }
}

/// <summary>A mission of the main road is done. New players are shown the way with a hand.</summary>
public class UIMissionNotification : UIGameNotification
{
    public SceneObject? m_clickHandPosition;

    private UIClickHand? m_clickHand;

    public override void refresh()
    {
        base.refresh();
        // A failed request leaves both marker and hand as they were.
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is not { isSuccess: true } s2c)
            return;

        bool isPossible = s2c.mainMissions.Exists(static mission => mission.CheckPossibleComplete());
        setActive(isPossible);
        // There are three cases: nothing is done and the hand goes; something is done and the
        // mission window is open, so the hand is left alone; or the window is closed and the user
        // level decides.
        if (!isPossible)
            setActiveClickHand(false);
        else if (!GameUIHelper.getInstance().isExistWindow(eResource.UIMissionWindow))
            GameServer.getInstance().requestGetUserLevel(showClickHand);
    }

    public void setActiveClickHand(bool isActive) => m_clickHand.OrNull()?.setActive(isActive);

    private void showClickHand(int userLevel)
    {
        // The limit is inclusive: with a setting of 5, level 5 still sees the hand and level 6
        // does not. A missing settings row makes the comparison with null false, so no hand is
        // shown.
        bool isGuided = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.missionGuideHandUserLevel >= userLevel;
        // The hand is created once, at the first need, and afterwards only switched on and off.
        // Without a place for it none is made.
        if (isGuided && m_clickHand is null && m_clickHandPosition is { } place)
            m_clickHand = UIClickHand.create(place, place.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
        setActiveClickHand(isGuided);
    }
}

/// <summary>A daily reward can be taken, or a timer of the daily missions has ended since.</summary>
public class UIQuestNotification : UIGameNotification
{
    private Routine? m_coolTime;

    public override void refresh()
    {
        base.refresh();
        GameServer.getInstance().checkExistQuestReward((s2c, isReward) =>
        {
            setActive(isReward);
            waitForCoolTime(s2c);
        });
    }

    private void waitForCoolTime(S2C_GetQuestStatus s2c)
    {
        // refresh may run many times, so the former timer is stopped first; otherwise an outdated
        // one could still switch the marker on.
        m_coolTime?.Stop();
        List<long> ends = [s2c.dailyRewards.getCurReward() is null ? 0 : s2c.dailyRewards.coolTime];
        for (var missions = s2c.dailyMissions.getEnumerator(); missions.MoveNext();)
            ends.Add(missions.Current.coolTime);
        ends.RemoveAll(static end => !TimeHelper.isCoolTime(end));
        // One timer for the earliest end is enough: with 40 and 90 seconds left it fires after 40,
        // and the marker stays on until a refresh sets it anew. With no cool time running, no
        // timer is started.
        if (ends.Count > 0)
            m_coolTime = After(TimeHelper.getRemainSecond(ends.Min()), invokeCoolTime);
    }

    private void invokeCoolTime() => setActive(true);
}

/// <summary>The season pass has something to give. Its button is there only while a season runs.</summary>
public class UISeasonPassNotification : UIGameNotification
{
    public SceneObject m_seasonPassButton = null!;
    public UICoolTime m_coolTime = null!;

    public override void refresh()
    {
        base.refresh();
        GameServer.getInstance().requestCallback<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus(), show);
    }

    private void show(S2C_GetSeasonPassStatus s2c)
    {
        // No season counts as zero seconds left, so it takes the same way as an ended one: the
        // button is hidden and the rest is skipped.
        long seconds = s2c.seasonId > 0 ? TimeHelper.getRemainSecond(s2c.coolTime) : 0;
        m_seasonPassButton.SetActive(seconds > 0);
        if (seconds <= 0)
            return;

        setActive(s2c.localSeasonPassRewards.isEnableAnythingReceive(s2c.passId, s2c.isUpgraded));
        // The countdown shows once the days left are no more than the setting. Seconds are capped
        // before the cast, because a long beyond the int range would not survive it.
        bool isEndNear = GameSettings.instance.seasonPass.showCoolTimeDay >= TimeHelper.secondToDay((int)Math.Min(seconds, int.MaxValue));
        m_coolTime.Owner.SetActive(isEndNear);
        if (isEndNear)
            m_coolTime.start(s2c.coolTime, endSeason);
    }

    /// <summary>
    /// Runs when the countdown ends. It hides the button and closes the pass window at once,
    /// without asking the server again.
    /// </summary>
    private void endSeason()
    {
        m_seasonPassButton.SetActive(false);
        UIHelper.instance.closeWindow(nameof(eResource.UISeasonPassWindow));
    }
}
