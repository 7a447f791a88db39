/*
 * Plays the main missions of the real tables from the first chapter to the last, to prove that
 * none of them blocks the road. The test takes the first open mission, lets act report what each
 * part asks for, completes it and repeats until no mission is open. When a chapter waits for a
 * level, experience is added until the next one opens. Missions, farm and user share the state of
 * one RulesGame.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Missions;

namespace Fernhoof.Tests;

public class MainRoadTests
{
    /// <summary>
    /// Limits the reports for one part, so a mission that cannot be filled fails its assertion
    /// instead of looping forever.
    /// </summary>
    private const int MostActions = 200;

    private RulesGame m_game = null!;

    [SetUp]
    public void start() => m_game = new RulesGame();

    [TearDown]
    public void end() => m_game.Dispose();

    [Test]
    public void everyMissionCanBeDoneAndLeadsToTheLastChapter()
    {
        MainMissionTable table = GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission);
        UserDB user = m_game.db<UserDB>(eDB.User);
        user.refreshMainMissions();

        var done = new List<int>();
        while (user.GetMainMissions() is [var mission, ..])
        {
            MainMissionRow row = table.getRow<MainMissionRow>(mission.id)!;
            // Parts, mission ids and counts run in parallel: index i in each belongs to the same
            // part.
            for (int i = 0; i < row.missionIds.Count; i++)
                act(user, mission.localMissions[i], row.missionCounts[i]);
            Assert.That(mission.CheckPossibleComplete(), $"mission {row.id}");

            user.CompleteMainMission(row.id);
            done.Add(row.id);

            // Races and daily missions pay what the missions alone do not.
            while (user.GetMainMissions().Count == 0 && user.missions.curMainChapter < table.getLastChapter())
            {
                // Without a row for the next level the player could not rise and this loop would
                // not end, so the assertion stops it.
                Assert.That(GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, user.userLevel.level + 1), Is.Not.Null, "levels enough");
                // A need of 1 met by 1 gives one level for each call and leaves no rest.
                user.addExp(1, 1, 1);
            }
        }

        Assert.That(user.missions.curMainChapter, Is.EqualTo(table.getLastChapter()));
        // Equivalence also counts duplicates, so a mission that came twice fails as surely as one
        // that never came.
        Assert.That(done, Is.EquivalentTo(table.getIds()));
    }

    // Does what the mission asks for, as the game reports it.
    private void act(UserDB user, LocalMission mission, int goal)
    {
        MissionRow row = GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, mission.id)!;
        int target = row.missionValue[0];
        LocalFarms farms = m_game.db<FarmDB>(eDB.Farm).farms;
        // Building missions look at the state of the farm, so a building with the level and slots
        // of the goal has to stand there before the report. A missing one is created first.
        if (row.missionType is eMission.BuildUpgarde or eMission.BuildExpansion)
        {
            LocalBuilding? building = farms.findBuildingWithType(target);
            if (building == null)
                farms.getBuildings().Add(building = new LocalBuilding { childType = target });
            building.level = goal;
            building.addSlot(goal);
        }

        // The default pair names the target and 1, which also satisfies a mission that asks for a
        // place. Lengths come in amounts: a goal of 5000 takes five reports of 1200.
        for (int i = 0; i < MostActions && mission.progress < goal; i++)
        {
            (int value1, int value2) = row.missionType switch
            {
                eMission.AnyRace or eMission.OpenBox or eMission.FarmIncome or eMission.SellHorse or eMission.Potential => (0, 0),
                eMission.RaceLength => (1200, 0),
                eMission.GetRaceReward => (500, 0),
                _ => (target, 1),
            };
            user.progressMission(row.missionType, value1, value2);
        }
    }
}
