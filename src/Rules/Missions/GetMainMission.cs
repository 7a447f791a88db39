/*
 * Reports the open and cleared main missions, and whether a level requirement or the end of the
 * missions holds the player up. Asking also writes: progress earned earlier is credited to the
 * open missions before they go into the answer.
 */
namespace Fernhoof.Missions;

public class C2S_GetMainMission : C2S
{
    public C2S_GetMainMission() => m_pid = (int)eProtocol.GetMainMission;
}

public class S2C_GetMainMission : S2C
{
    public List<LocalMainMission> mainMissions = [];

    /// <summary>Those that are done, in their order.</summary>
    public List<int> clearMainMissions = [];

    /// <summary>
    /// Player level that the next chapter needs, or 0 if it is reached or no chapter follows. With
    /// a need of 10, level 8 gives 10 and level 10 gives 0.
    /// </summary>
    public int lockNextLevel;
    public bool isAllClear;
}

public class ProtocolGetMainMission : GameProtocol<C2S_GetMainMission, S2C_GetMainMission>
{
    protected override S2C_GetMainMission answer(C2S_GetMainMission request)
    {
        var userDB = getDB<UserDB>(eDB.User);
        var missions = userDB.missions;
        var table = getTable<MainMissionTable>(eTable.MainMission);
        var s2c = new S2C_GetMainMission();
        if (missions.curMainChapter < table.getLastChapter())
        {
            int needLevel = table.getChapterPlayerLevel(missions.curMainChapter + 1);
            s2c.lockNextLevel = userDB.userLevel.level < needLevel ? needLevel : 0;
        }
        else if (missions.GetMainMissions().Count == 0)
        {
            // Reached in the last chapter with no missions left; checkLastMissionUpdateTable can
            // still hold back the all-clear.
            s2c.isAllClear = !missions.checkLastMissionUpdateTable();
        }

        creditEarlier(missions.GetMainMissions());
        s2c.mainMissions = missions.GetMainMissions();
        s2c.clearMainMissions = [.. missions.clearMainMissions];
        return s2c;
    }

    /// <summary>Races won before a mission came up count for it, and so does what was built and bred.</summary>
    private static void creditEarlier(List<LocalMainMission> missions)
    {
        foreach (var mainMission in missions)
        {
            // A mission without a table row gets no credit but does not stop the others.
            if (getRow<MainMissionRow>(eTable.MainMission, mainMission.id) is not { } row)
                continue;

            foreach (var mission in mainMission.localMissions)
            {
                // Without MissionFacts the races are passed over, but possessions are still
                // checked.
                MissionFacts.current?.creditRaces(mission, row);
                mission.checkPossessions(row);
            }
        }
    }
}
