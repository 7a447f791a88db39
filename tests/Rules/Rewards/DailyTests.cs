/*
 * Plays the daily and once-only payouts through requests, as a player would meet them. Each test
 * starts a game of its own, sends C2S messages with game.ask and takes a null reply as a refusal,
 * with game.lastError giving the reason where it matters. Days pass only by moving game.clock, and
 * several daily limits take effect anew only after a login or reset request that follows the move.
 * Expected counts come from the game tables, so changed table data does not break the tests.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Season;

namespace Fernhoof.Tests;

public class DailyTests
{
    /// <summary>
    /// The last case moves 744 hours, or 31 days: from a month of 31 days this lands on the same
    /// day number, which a comparison of day numbers alone would miss.
    /// </summary>
    [TestCase(1, false, TestName = "anotherLoginOnTheSameDay")]
    [TestCase(24, true, TestName = "theNextDay")]
    [TestCase(24 * 31, true, TestName = "theSameDayOfTheNextMonth")]
    public void aNewDayIsSeenByItsDate(int hours, bool isNextDay)
    {
        using var game = RulesGame.started();
        game.clock.Advance(TimeSpan.FromHours(hours));

        // A refused login gives null here, which equals neither true nor false, so it fails both
        // kinds of case.
        Assert.That(game.ask<S2C_Login>(new C2S_Login())?.isNextDayLogin, Is.EqualTo(isNextDay));
    }

    [Test]
    public void theDailyTrackPaysEachStepOnceADay()
    {
        using var game = RulesGame.started();
        int steps = GameTableHelper.instance.getTable<DailyRewardTable>(eTable.DailyRewardTable).rowCount;

        Assert.That(takeAll(), Is.EqualTo(steps));
        // The loop in takeAll stops at any refusal; this error shows that it stopped because the
        // track was used up and not because of a wait.
        Assert.That(game.lastError, Is.EqualTo(eProtocolError.AlreadyAllReceivedDailyReward));

        game.clock.Advance(TimeSpan.FromDays(1));
        game.ask<S2C_ResetDailyReward>(new C2S_ResetDailyReward());
        Assert.That(takeAll(), Is.EqualTo(steps));

        int takeAll()
        {
            int taken = 0;
            while (game.ask<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward()) is { } s2c)
            {
                taken++;
                // coolTime is in ticks, and the clock goes one tick past it. Max keeps time from
                // running backwards: with a coolTime of 500 the clock goes from 300 to 501, but
                // stays at 900 if it is already there.
                game.clock.Set(new DateTime(Math.Max(s2c.dailyRewards.coolTime + 1, game.clock.Now.Ticks), DateTimeKind.Local));
            }

            return taken;
        }
    }

    [Test]
    public void aJobPaysSomeTimesADayAndOnceMoreAfterABreak()
    {
        const ePartTimeJobId job = ePartTimeJobId.HorseHoofChange;
        using var game = RulesGame.started();
        int times = GameTableHelper.instance.getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)job)!.dailyTimes;
        Assert.That(start(isShowAd: true), Is.False, "no break is needed yet");
        for (int i = 0; i < times; i++)
            work(isShowAd: false);

        // The used-up count must survive a restart and a second login on the same day, or the
        // player could work without end.
        game.restart();
        game.ask<S2C_Login>(new C2S_Login());
        Assert.That(start(isShowAd: false), Is.False);
        work(isShowAd: true);
        Assert.That(start(isShowAd: true), Is.False);
        // The refused start just above must not leave a job behind that can be paid.
        Assert.That(game.ask<S2C_ReceivePartTimeJobReward>(new C2S_ReceivePartTimeJobReward { partTimeJobId = job }), Is.Null);

        game.clock.Advance(TimeSpan.FromDays(1));
        game.ask<S2C_Login>(new C2S_Login());
        work(isShowAd: false);

        bool start(bool isShowAd) => game.ask<S2C_StartPartTimeJob>(new C2S_StartPartTimeJob { id = job, isShowAd = isShowAd }) is not null;

        void work(bool isShowAd)
        {
            Assert.That(start(isShowAd), Is.True);
            Assert.That(game.ask<S2C_ReceivePartTimeJobReward>(new C2S_ReceivePartTimeJobReward { partTimeJobId = job }), Is.Not.Null);
        }
    }

    [Test]
    public void aMainMissionPaysOnlyWhenDoneAndOnlyOnce()
    {
        using var game = RulesGame.started();
        game.ask<S2C_refreshMission>(new C2S_refreshMission());
        var mission = game.ask<S2C_GetMainMission>(new C2S_GetMainMission())!.mainMissions[0];
        var complete = new C2S_CompleteMainMission { missionId = mission.id };
        Assert.That(game.ask<S2C_CompleteMainMission>(complete), Is.Null, "not done yet");

        var row = GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, mission.id)!;
        foreach (var part in mission.localMissions)
        {
            var kind = GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, part.id)!;
            // The mission is not fetched again, so the loop ends early only if this object shows
            // the progress made by the requests; the limit of 1000 keeps a mission that cannot be
            // completed from hanging the test. A missionValue of one element is sent as both
            // values, while 3, 9 is sent as 3 and 9.
            for (int i = 0; i < 1000 && !mission.CheckPossibleComplete(); i++)
                game.ask<S2C_ProgressMission>(new C2S_ProgressMission { missionType = kind.missionType, value1 = kind.missionValue[0], value2 = kind.missionValue[^1] });
        }

        Assert.That(game.ask<S2C_CompleteMainMission>(complete)?.rewardItems, Is.Not.Empty, $"mission {row.id}");
        Assert.That(game.ask<S2C_CompleteMainMission>(complete), Is.Null, "paid twice");
    }

    [Test]
    public void thePassClimbsAndPaysItsFreeRewardsOnce()
    {
        using var game = RulesGame.started();
        for (int i = 0; i < 50; i++)
            game.ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.SingleRace });

        var status = game.ask<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus())!;
        Assert.That(status.levelExp.level, Is.GreaterThan(1));

        int first = GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowId(status.seasonId, 1);
        var reward = new C2S_ReceiveSeasonPassReward { seasonId = status.seasonId, passId = first };
        Assert.That(game.ask<S2C_ReceivePassReward>(reward)?.receiveItem, Is.Not.Null);
        // The reply is dropped because the reason for the refusal is what counts, and lastError
        // holds it.
        game.ask<S2C_ReceivePassReward>(reward);
        Assert.That(game.lastError, Is.EqualTo(eProtocolError.AlreadyReceiveReward));
    }
}
