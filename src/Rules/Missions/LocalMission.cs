using Fernhoof.Races;

namespace Fernhoof.Missions;

/// <summary>A counter that the player's actions push forward.</summary>
public class LocalMission
{
    // Goals from here on are amounts (metres, money); smaller ones count actions.
    private const int FirstAmountGoal = 50;

    [Serialized] private int m_id;
    [Serialized] private int m_progress;

    public int id => m_id;
    public int progress => m_progress;

    public LocalMission()
    {
    }

    public LocalMission(int id)
    {
        m_id = id;
    }

    public void reset(int id)
    {
        m_id = id;
        m_progress = 0;
    }

    /// <summary>Counts the action when it is what the mission asks for; answers whether it did.</summary>
    public bool Progress(eMission missionType, int value1, int value2, int goal)
    {
        MissionRow? row = findRow();
        if (row == null || row.missionType != missionType)
            return false;

        int target = row.missionValue[0];
        if (target == 0)
        {
            m_progress += goal < FirstAmountGoal ? 1 : value1;
            return true;
        }

        switch (missionType)
        {
            case eMission.BuildUpgarde:
                return reach(goal, PlayerPossessions.findBuilding(target)?.level >= goal);
            case eMission.BuildExpansion:
                return reach(goal, PlayerPossessions.findBuilding(target)?.slotList.Count >= goal);
            case eMission.GetHorse when PlayerPossessions.hasGrownHorse((eHorseGrade)target):
                return reach(goal, true);
            case eMission.SingleRaceRank when value2 > row.missionValue[1]:
                return false;
        }

        if (value1 != target)
            return false;
        m_progress++;
        return true;
    }

    /// <summary>Credits what the farm has already: its houses, their places, and its horses.</summary>
    public void checkPossessions(MainMissionRow mainMissionRow)
    {
        if (findRow() is { missionType: eMission.BuildUpgarde or eMission.BuildExpansion or eMission.GetHorse } row && row.missionValue[0] != 0)
            Progress(row.missionType, 0, 0, mainMissionRow.findMissionCount(m_id));
    }

    /// <summary>Credits races that were run before the mission began.</summary>
    public void checkPreviousRaceRecord(RaceRankingRecordDB recordDB, MainMissionRow mainMissionRow)
    {
        MissionRow? row = findRow();
        if (row == null)
            return;

        int raceId = row.missionValue[0];
        int goal = mainMissionRow.findMissionCount(m_id);
        if (row.missionType == eMission.SingleRaceRank)
        {
            int count = recordDB.raceRankingRecord.findRankingCount(raceId, row.missionValue[1]);
            if (count > 0)
                m_progress = Math.Min(count, goal);
        }
        else if (row.missionType == eMission.SingleRace && recordDB.raceRankingRecord.isActuallyRanking(raceId))
        {
            m_progress = goal;
        }
    }

    private bool reach(int goal, bool isReached)
    {
        if (isReached)
            m_progress = goal;
        return isReached;
    }

    private MissionRow? findRow() => GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, m_id);
}
