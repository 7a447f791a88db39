/*
 * Keeps the player's current login reward cycle and the day of the last counted login. checkLogin
 * drives it: it starts a cycle through create, or opens one more entry of the running one, then
 * stamps today. Entries go from NotYet to Possible here, and to Complete when
 * ProtocolReceiveLoginReward pays them.
 */
namespace Fernhoof.Rewards;

/// <summary>
/// Seven days of rewards for coming back. A player's first cycle is special, and ends when a day is missed; later ones wait.
/// </summary>
public class LocalLoginRewards
{
    private const int DayCount = 7;

    [Serialized] private List<LocalLoginReward> m_rewards = [];
    [Serialized] private long m_lastLoginDayTick;
    [Serialized] private eLoginReward m_rewardType = eLoginReward.Normal;

    public eLoginReward rewardType => m_rewardType;

    public IEnumerator<LocalLoginReward> getEnumerator() => m_rewards.GetEnumerator();

    /// <summary>Opens the day's reward, once for each day of play.</summary>
    public void checkLogin()
    {
        // Tick 0 means no login was counted yet. The same-day test must come before the others, or
        // a second call that day would open another reward. A Special cycle last stamped on the
        // 3rd goes on at the 4th, but on the 5th gives way to Normal.
        if (m_lastLoginDayTick == 0)
            create(eLoginReward.Special);
        else if (isNowLastLoginDay())
            return;
        else if (isAllComplete() || (m_rewardType != eLoginReward.Normal && !isContinuousLogin()))
            create(eLoginReward.Normal);
        else
            setLastNotYetToPossible();
        setLastLoginDay();
    }

    public void shiftTimes(TimeShift shift) => m_lastLoginDayTick = shift.moveDay(m_lastLoginDayTick);

    public void create(eLoginReward type)
    {
        m_rewardType = type;
        createRewards(type);
        setLastLoginDay();
    }

    public void createRewards(eLoginReward type)
    {
        // The old entries go, unclaimed ones included.
        m_rewards.Clear();
        foreach (LoginRewardRow row in GameTableHelper.instance.getTable<LoginRewardTable>(eTable.LoginReward).findRows(type))
            m_rewards.Add(new LocalLoginReward(row.id));
        if (Logx.isActive)
            Logx.assert(m_rewards.Count == DayCount, "Invalid LoginReward Day count {0}", m_rewards.Count);
        setLastNotYetToPossible();
    }

    public void setLastLoginDay() => m_lastLoginDayTick = Clock.Current.Now.Date.Ticks;

    public bool isNowLastLoginDay() => m_lastLoginDayTick == Clock.Current.Now.Date.Ticks;

    public bool isContinuousLogin() => m_lastLoginDayTick == Clock.Current.Now.Date.AddDays(-1).Ticks;

    /// <summary>
    /// Also true for an empty list, so the next new day then builds a cycle.
    /// </summary>
    public bool isAllComplete() => m_rewards.TrueForAll(reward => reward.receiveStatus == eReceiveStatus.Complete);

    /// <summary>
    /// Opens the first NotYet entry in list order, and does nothing when none is left.
    /// </summary>
    public void setLastNotYetToPossible()
    {
        if (getTomorrowReward() is { } reward)
            reward.receiveStatus = eReceiveStatus.Possible;
    }

    public LocalLoginReward? find(int loginRewardRowId) => m_rewards.Find(reward => reward.loginRewardRowId == loginRewardRowId);

    public LocalLoginReward? findRewardByStatus(eReceiveStatus status) => m_rewards.Find(reward => reward.receiveStatus == status);

    public bool isEnableReceive() => findRewardByStatus(eReceiveStatus.Possible) != null;

    public LocalLoginReward? getTomorrowReward() => findRewardByStatus(eReceiveStatus.NotYet);
}
