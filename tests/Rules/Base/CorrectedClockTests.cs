/*
 * Closes the farm, changes the clock or the time zone and opens it again, to show that waiting
 * times and daily rewards follow the time that has really passed. Each test goes through startAt,
 * which saves, moves the clock and restarts, and then reads the databases of the restarted game.
 */
using Fernhoof.Base;
using Fernhoof.Player;
using Fernhoof.Rewards;

namespace Fernhoof.Tests;

/// <summary>What a wrong clock, a journey or summer time does to a farm that is closed meanwhile: nothing.</summary>
public class CorrectedClockTests
{
    private const int Hour = 3600;

    private RulesGame m_game = null!;

    private CoolTimeDB timers => m_game.db<CoolTimeDB>(eDB.CoolTime);

    [SetUp]
    public void start() => m_game = RulesGame.started();

    [TearDown]
    public void end() => m_game.Dispose();

    [TestCase("2099-07-01 08:00")]
    [TestCase("2026-05-20 23:30")]
    public void afterADateAheadWaitingGoesOn(string wrongDate)
    {
        // Kept from before the wrong date, since every later start is counted from it.
        var today = m_game.clock.Now;
        startAt(MurvexHelper.DateTimeHelper.parse(wrongDate));
        login();
        timers.addCoolTimeFromNow("foal", 1, Hour);
        string rewards = countRewards();

        startAt(today);

        Assert.That(left("foal"), Is.EqualTo(Hour));
        Assert.That(login().isNextDayLogin, Is.False, "the day was begun already");
        Assert.That(countRewards(), Is.EqualTo(rewards), "nothing is given twice");

        startAt(today.AddHours(2));
        // Two hours after a wait of one hour began, 3600 less 7200 seconds are left.
        Assert.That(left("foal"), Is.EqualTo(-Hour));
        startAt(today.AddDays(1));
        Assert.That(login().isNextDayLogin);
    }

    /// <summary>Hours by which the clocks of the other place differ.</summary>
    [TestCase(-10)]
    [TestCase(1)]
    [TestCase(9)]
    public void aJourneyCostsNoTime(int hours)
    {
        timers.addCoolTimeFromNow("foal", 1, 5 * Hour);

        // Two hours really pass; the rest is the other place's offset. At -10 the local clock goes
        // back eight hours, yet three of the five hours remain.
        startAt(m_game.clock.Now.AddHours(hours + 2), hours);

        Assert.That(left("foal"), Is.EqualTo(3 * Hour));
        Assert.That(login().isNextDayLogin, Is.False);
    }

    private S2C_Login login() => m_game.ask<S2C_Login>(new C2S_Login())!;

    private void startAt(DateTime now, int place = 0)
    {
        // Saving comes first, so that the farm is stored under the old time and read under the new
        // one.
        m_game.server.saveUsedDBs();
        m_game.clock.Set(now);
        m_game.clock.Place = TimeSpan.FromHours(place);
        m_game.restart();
    }

    private long left(string id) => MurvexHelper.TimeHelper.getRemainSecond(timers.findCoolTime(id, 1)!.coolTime);

    private string countRewards()
    {
        var rewards = m_game.db<DailyRewardDB>(eDB.DailyReward);
        // Cuts the text off at the day of the last login, which differs between the dates even
        // when no reward is given.
        return MurvexHelper.JsonHelper.toJson(rewards.loginRewards).Split("m_lastLoginDayTick")[0];
    }
}
