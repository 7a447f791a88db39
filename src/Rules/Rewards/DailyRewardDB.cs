/*
 * Keeps the player's daily rewards, login rewards and the announcement of tomorrow's login reward.
 * checkLogin brings all of them up to date at login, while checkRewards alone renews the daily
 * ladder through DailyReset, with its timer held in CoolTimeDB.
 */
namespace Fernhoof.Rewards;

public class DailyRewardDB : LocalDB
{
    [Serialized] private LocalDailyRewards m_rewards = new();
    [Serialized] private LocalLoginRewards m_loginRewards = new();
    [Serialized] private int m_showTomorrowLoginRewardDay;

    public LocalDailyRewards rewards => m_rewards;
    public LocalLoginRewards loginRewards => m_loginRewards;

    /// <summary>The login day that is announced for tomorrow; 0 for none.</summary>
    public int showTomorrowLoginRewardDay { get => m_showTomorrowLoginRewardDay; set => m_showTomorrowLoginRewardDay = value; }

    /// <summary>
    /// Both reward tracks keep times of their own, so both must move when the clock is shifted.
    /// </summary>
    public override void shiftTimes(TimeShift shift)
    {
        m_rewards.shiftTimes(shift);
        m_loginRewards.shiftTimes(shift);
    }

    public void checkLogin(CoolTimeDB coolTimeDB, bool isNextDayLogin)
    {
        // On a new login day the announced tomorrow has come, so the announcement is withdrawn.
        if (isNextDayLogin)
            m_showTomorrowLoginRewardDay = 0;
        checkRewards(coolTimeDB);
        m_loginRewards.checkLogin();
    }

    /// <summary>Starts the day's rewards again when the reset time has come.</summary>
    public void checkRewards(CoolTimeDB coolTimeDB) =>
        DailyReset.check(coolTimeDB.getDailyRewardTick(), m_rewards.isEmpty, m_rewards.create, coolTimeDB.setDailyRewardCoolTime);
}
