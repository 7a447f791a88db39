/*
 * Checks what a new day, the reset at 04:00, a missed day and a new season do to a player's
 * rewards and counters. The tests set the clock of ServerTables, then call login or check and read
 * the player's databases. Player.reload gives the player as saved, which shows that times and
 * progress outlast a closed game. Because resets follow local time, some tests also change the
 * time zone of the process, and end puts it back.
 */
using Fernhoof.Base;
using Fernhoof.Rewards;
using MurvexHelper;

namespace Fernhoof.Tests;

public class DailyResetTests
{
    private ServerTables m_tables = null!;
    private Player m_player = null!;

    [SetUp]
    public void start()
    {
        m_tables = new ServerTables();
        m_player = new Player();
    }

    [TearDown]
    public void end()
    {
        m_tables.Dispose();
        // The zone belongs to the process, so without this later tests would run in the last zone
        // set here.
        setZone(null);
    }

    [TestCase("2024-05-06 23:59", "2024-05-07 00:01", true)]
    [TestCase("2024-05-06 00:01", "2024-05-06 23:59", false)]
    [TestCase("2024-05-06 12:00", "2024-06-06 12:00", true)]
    [TestCase("2024-05-06 12:00", "2025-05-06 12:00", true)]
    public void aNewDateRefillsWhatADayAllows(string last, string next, bool isRefilled)
    {
        // Whole dates are compared, not hours: two minutes across midnight refill, almost a full
        // day within one date does not. The same day of a later month or year counts as new too.
        m_tables.clock.Set(time(last));
        Assert.That(m_player.login(), Is.False, "the first login of all");
        // The counters are moved away from their full values, so that a refill can be told from no
        // change. The free reductions go from 5 to 4.
        m_player.horseEvent.followEventRunCount = 2;
        m_player.dailyMission.lastDailyFreeRefreshCount = 0;
        m_player.coolTime.checkDailyFreeReduceTimeCountReset();
        m_player.coolTime.useDailyFreeReduceTimeCount();

        m_tables.clock.Set(time(next));
        Assert.That(m_player.login(), Is.EqualTo(isRefilled));
        m_player.coolTime.checkDailyFreeReduceTimeCountReset();

        Assert.That(m_player.horseEvent.followEventRunCount, Is.EqualTo(isRefilled ? 0 : 2));
        Assert.That(m_player.dailyMission.lastDailyFreeRefreshCount, Is.EqualTo(isRefilled ? 3 : 0));
        Assert.That(m_player.coolTime.dailyFreeReduceTimeCount, Is.EqualTo(isRefilled ? 5 : 4));
    }

    // The reset stands at 04:00 local time, half a day from any reset counted in UTC.
    [TestCase("Pacific/Kiritimati")]
    [TestCase("America/Los_Angeles")]
    [TestCase("UTC")]
    public void rewardsStartAgainOnceAtTheResetMinute(string zone)
    {
        // The zone must be set before the first login, which works out the next reset from local
        // time.
        setZone(zone);
        m_tables.clock.Set(time("2024-05-06 03:00"));
        m_player.login();
        m_player.dailyReward.rewards.setNextIndex();
        m_player.crownReward.rewards.addCrown(5);

        foreach ((string now, int index, int crown) in new[]
        {
            ("2024-05-06 03:59", 1, 5),
            ("2024-05-06 04:01", 0, 0),
        })
        {
            m_tables.clock.Set(time(now));
            // Reloading before each check means that the reset relies on the saved time and not on
            // one in memory.
            m_player = m_player.reload();
            check();
            Assert.That((m_player.dailyReward.rewards.curIndex, m_player.crownReward.rewards.crown), Is.EqualTo((index, crown)), now);
        }

        // Progress made after the reset has to last until the next one. At 03:59 the following day
        // it is still there, with the reset due one minute later.
        m_player.dailyReward.rewards.setNextIndex();
        m_tables.clock.Set(time("2024-05-07 03:59"));
        check();
        Assert.That(m_player.dailyReward.rewards.curIndex, Is.EqualTo(1), "once a day");
        Assert.That(new DateTime(m_player.coolTime.getDailyRewardTick()), Is.EqualTo(time("2024-05-07 04:00")));
    }

    [Test]
    public void aResetTimeTooFarAheadIsPulledBackWithoutLosingProgress()
    {
        m_player.login();
        m_player.dailyReward.rewards.setNextIndex();

        // From 09:00 on 1 May the next reset can be no later than 04:00 on 2 May, so a stored time
        // beyond that is moved there. Moving it is not a reset, and the index stays at 1.
        m_tables.clock.Set(time("2024-05-01 09:00"));
        check();

        Assert.That(new DateTime(m_player.coolTime.getDailyRewardTick()), Is.EqualTo(time("2024-05-02 04:00")));
        Assert.That(m_player.dailyReward.rewards.curIndex, Is.EqualTo(1));
    }

    [Test]
    public void timersRunOnWhileTheGameIsClosed()
    {
        m_player.coolTime.addCoolTimeFromNow("foal", (int)eItemEvent.GrowUp, 600);
        // One second before the end the timer still runs, and at 601 seconds it is over. Both are
        // read from a reloaded player.
        m_tables.clock.Advance(599);
        Assert.That(m_player.reload().coolTime.isCoolTime("foal", (int)eItemEvent.GrowUp));
        m_tables.clock.Advance(2);
        Assert.That(m_player.reload().coolTime.isCoolTime("foal", (int)eItemEvent.GrowUp), Is.False);
    }

    // o: a reward that was opened and not taken.
    [TestCase("Special ooo----", 0, 1, 2)]
    [TestCase("Normal oo-----", 0, 1, 3, 9)]
    public void theWelcomeWeekEndsWithAMissedDayAndLaterOnesWait(string expected, params int[] daysOfPlay)
    {
        // The numbers are days after 6 May. Playing on days 0, 1 and 3 misses day 2, which ends
        // the welcome week, and day 3 opens the first normal reward. The gap up to day 9 costs
        // nothing there: that day opens the second.
        foreach (int day in daysOfPlay)
        {
            m_tables.clock.Set(time("2024-05-06 09:00").AddDays(day));
            m_player.login();
            // A second login on the same day must not open another reward.
            m_player.login();
        }

        LocalLoginRewards rewards = m_player.dailyReward.loginRewards;
        string days = "";
        foreach (LocalLoginReward reward in rewards.getEnumerator())
            days += reward.receiveStatus == eReceiveStatus.Possible ? 'o' : '-';
        Assert.That($"{rewards.rewardType} {days}", Is.EqualTo(expected));
    }

    [Test]
    public void aSeasonStartsOnItsDayAndEndsWithItsLast()
    {
        m_player.login();
        Assert.That((m_player.seasonPass.seasonId, m_player.seasonPass.isCreateSeasonDay()), Is.EqualTo((1, true)));
        // The first level takes 100, so 120 gives level 2 with 20 left over.
        m_player.seasonPass.addExp(120);
        Assert.That((m_player.seasonPass.levelExp.level, m_player.seasonPass.levelExp.exp), Is.EqualTo((2, 20L)));

        m_tables.clock.Set(time("2024-05-31 23:00"));
        m_player.login();
        Assert.That((m_player.seasonPass.seasonId, m_player.seasonPass.levelExp.level, m_player.seasonPass.isCreateSeasonDay()),
            Is.EqualTo((1, 2, false)));

        // June has no season, so the id and the stored end both go back to 0. The season of July
        // then starts at level 1 and takes nothing over from the first.
        m_tables.clock.Set(time("2024-06-01 01:00"));
        m_player.login();
        Assert.That((m_player.seasonPass.seasonId, m_player.coolTime.getSeasonPassTick()), Is.EqualTo((0, 0L)));

        m_tables.clock.Set(time("2024-07-01 01:00"));
        m_player.login();
        Assert.That((m_player.seasonPass.seasonId, m_player.seasonPass.levelExp.level), Is.EqualTo((2, 1)));
    }

    private void check()
    {
        // Both rewards keep their reset times in the same coolTime, so they must be given the one
        // of the current player, also after a reload.
        m_player.dailyReward.checkRewards(m_player.coolTime);
        m_player.crownReward.checkRewards(m_player.coolTime);
    }

    /// <summary>
    /// The fixed culture keeps the dates readable in the same way on any machine.
    /// </summary>
    private static DateTime time(string text) => DateTime.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    private static void setZone(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // .NET keeps the local zone once it has been read, so the new TZ value would go unnoticed
        // without clearing it.
        TimeZoneInfo.ClearCachedData();
    }
}
