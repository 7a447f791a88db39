/*
 * Checks how missions count reported actions, open chapter by chapter and fill the two daily
 * slots, and how experience turns into levels. Each test runs on fresh ServerTables, which must
 * exist before a Player or a mission is built because rules look up their rows there. Main
 * missions go through UserDB: refreshMainMissions opens the first ones, progressMission reports
 * actions, CompleteMainMission closes one and may open the next. The daily tests work on
 * LocalDailyMissions directly, or through checkLogin with the clock moved by hand.
 */
using Fernhoof.Base;
using Fernhoof.Missions;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class MissionTests
{
    private ServerTables m_tables = null!;

    [SetUp]
    public void start() => m_tables = new ServerTables();

    [TearDown]
    public void end() => m_tables.Dispose();

    /// <summary>
    /// The last two numbers are the goal and the expected progress, and the returned flag must
    /// agree with that progress. The goal does not turn an amount into a count by itself: AnyRace
    /// adds 1 although 99 is reported, while RaceLength adds the whole 1200. For SingleRaceRank the
    /// values are race and place, so third place in race 7 counts and fourth does not.
    /// </summary>
    [TestCase(1, eMission.AnyRace, 99, 0, 49, 1, Description = "counts actions")]
    [TestCase(2, eMission.RaceLength, 1200, 0, 5000, 1200, Description = "a large goal adds amounts")]
    [TestCase(2, eMission.AnyRace, 1200, 0, 5000, 0, Description = "another action")]
    [TestCase(3, eMission.SingleRace, 7, 0, 3, 1)]
    [TestCase(3, eMission.SingleRace, 8, 0, 3, 0, Description = "another race")]
    [TestCase(4, eMission.SingleRaceRank, 7, 3, 3, 1)]
    [TestCase(4, eMission.SingleRaceRank, 7, 4, 3, 0, Description = "too far behind")]
    [TestCase(4, eMission.SingleRaceRank, 8, 1, 3, 0, Description = "another race")]
    [TestCase(7, eMission.GetHorse, 4, 0, 1, 1, Description = "without such a horse the report itself counts")]
    [TestCase(7, eMission.GetHorse, 3, 0, 1, 0)]
    public void anActionCountsForTheMissionsThatAskForIt(int mission, eMission action, int value1, int value2, int goal, int progress)
    {
        var counter = new LocalMission(mission);
        Assert.That(counter.Progress(action, value1, value2, goal), Is.EqualTo(progress > 0));
        Assert.That(counter.progress, Is.EqualTo(progress));
    }

    [Test]
    public void aChapterOpensStepByStepAndWaitsForThePlayersLevel()
    {
        // Missions 11 and 12 open together, and 13 waits until both are completed. Id 99 is not
        // open, so completing it answers None and changes nothing.
        var user = new Player().user;
        Assert.That(user.refreshMainMissions(), Is.EqualTo(eMissionEvent.New));
        Assert.That(active(), Is.EqualTo(new[] { 11, 12 }));

        // The same report twice tells progress from completion: the first only moves a mission on,
        // the second fills a goal.
        Assert.That(user.progressMission(eMission.AnyRace, 0, 0), Is.EqualTo(eMissionEvent.Prgoress));
        Assert.That(user.progressMission(eMission.AnyRace, 0, 0), Is.EqualTo(eMissionEvent.PossibleComplete));
        Assert.That(user.CompleteMainMission(11), Is.EqualTo(eMissionEvent.None), "the next one needs both");
        Assert.That(user.CompleteMainMission(99), Is.EqualTo(eMissionEvent.None));
        Assert.That(user.CompleteMainMission(12), Is.EqualTo(eMissionEvent.New));
        Assert.That(active(), Is.EqualTo(new[] { 13 }));

        // Chapter 1 is now empty, but chapter 2 needs level 3. Each addExp call below meets its
        // need of 100 exactly and gives one level, so the first reaches level 2 and opens nothing,
        // and the second opens mission 21.
        user.CompleteMainMission(13);
        Assert.That((user.missions.curMainChapter, active().Length), Is.EqualTo((1, 0)));
        user.addExp(100, 100, 100);
        Assert.That(user.missions.curMainChapter, Is.EqualTo(1));
        user.addExp(100, 100, 100);
        Assert.That((user.userLevel.level, user.missions.curMainChapter), Is.EqualTo((3, 2)));
        Assert.That(active(), Is.EqualTo(new[] { 21 }));

        int[] active() => [.. user.GetMainMissions().Select(mission => mission.id)];
    }

    /// <summary>Some farms had a mission open, or done, before the table made it wait for others.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void aMissionComesOnlyOnce(bool isDone)
    {
        var user = new Player().user;
        user.refreshMainMissions();
        // Mission 13 is put in by hand before 11 and 12 are done, so completing those two later
        // would offer it a second time. If it is already done it must stay away, otherwise exactly
        // one copy stays open.
        user.AddMainMission(13);
        if (isDone)
            user.CompleteMainMission(13);
        user.CompleteMainMission(11);
        user.CompleteMainMission(12);
        int[] left = isDone ? [] : [13];
        Assert.That(active(), Is.EqualTo(left));

        user.AddMainMission(13);
        user.checkValid();
        Assert.That(active(), Is.EqualTo(left), "a farm that got it twice");

        int[] active() => [.. user.GetMainMissions().Select(mission => mission.id)];
    }

    [Test]
    public void racesBeforeAMissionCountForIt()
    {
        Player player = new();
        // The races are recorded before the mission exists and no action is reported afterwards.
        // The parts can therefore be filled only from the ranking record, which each part has to
        // read before the mission is asked whether it is complete.
        foreach (int rank in new[] { 1, 3, 5 })
            player.ranking.raceRankingRecord.incRecord(1, 1, 7, rank);

        MainMissionRow row = GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, 13)!;
        var mission = new LocalMainMission(13);
        foreach (LocalMission part in mission.localMissions)
            part.checkPreviousRaceRecord(player.ranking, row);

        Assert.That(mission.CheckPossibleComplete());
    }

    [Test]
    public void aPlayerNeverHasTheSameDailyMissionTwice()
    {
        var missions = new LocalDailyMissions();
        // Replacing slot 0 must avoid the mission that slot 1 still holds. Repeating it gives a
        // clash that depends on the draw many chances to show.
        for (int i = 0; i < 50; i++)
        {
            missions.create(1);
            missions.reset(0, 1);
            Assert.That(missions.getMission(0)!.id, Is.Not.EqualTo(missions.getMission(1)!.id));
            Assert.That(missions.getMission(2), Is.Null);
        }
    }

    [Test]
    public void anotherDailyMissionBeginsAtNothing()
    {
        var missions = new LocalDailyMissions();
        missions.create(1);
        // Slot 0 gets a known mission, so that one AnyRace report counts whatever create has
        // picked.
        missions.getMission(0)!.reset(rowId: 1, bundleId: 9, coolTime: 0, missionId: 1);
        missions.progress(eMission.AnyRace, 0, 0);
        Assert.That(missions.getMission(0)!.progress, Is.EqualTo(1));

        Assert.That(missions.reset(0, 1)!.progress, Is.Zero);
    }

    [Test]
    public void aTakenDailyMissionIsReplacedAfterItsWait()
    {
        DailyMissionDB db = new Player().dailyMission;
        db.checkLogin(false, 1);
        // Row 0 with a cool time stands for a taken mission. The slot is still empty when exactly
        // 60 seconds have passed and is filled at 61, so the end of the wait itself still belongs
        // to the wait.
        db.missions.getMission(0)!.reset(0, 0, MurvexHelper.TimeHelper.getCoolTime(60), 0);

        m_tables.clock.Advance(60);
        db.checkLogin(false, 1);
        Assert.That(db.missions.getMission(0)!.isEmpty);

        m_tables.clock.Advance(1);
        db.checkLogin(false, 1);
        Assert.That(db.missions.getMission(0)!.isEmpty, Is.False);
    }

    // need, next, held before, added -> level, held after
    [TestCase(100, 120, 30, 50, 1, 80)]
    [TestCase(100, 120, 30, 70, 2, 0)]
    [TestCase(100, 120, 0, 250, 2, 119)]
    [TestCase(100, 0, 0, 250, 2, 0)]
    public void experienceRaisesThePlayerByAtMostOneLevel(int need, int next, int held, int added, int level, int left)
    {
        // Held and added experience are summed before the need is taken off. 30 + 70 meets 100 and
        // leaves 0. 0 + 250 leaves 150, which would pay for a second level of 120, so it is cut to
        // 119. With a next need of 0 nothing is kept.
        UserDB user = new Player().user;
        user.userLevel.exp = held;
        user.addExp(need, added, next);
        Assert.That((user.userLevel.level, user.userLevel.exp), Is.EqualTo((level, (long)left)));
    }
}
