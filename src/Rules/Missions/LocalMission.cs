namespace Fernhoof.Missions;

/// <summary>A counter that the player's actions push forward.</summary>
public class LocalMission
{
    /// <summary>Goals from here on are amounts (metres, money); smaller ones count actions.</summary>
    public const int FirstAmountGoal = 50;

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
                return reach(goal, MissionFacts.current?.findBuildingLevel(target) >= goal);
            case eMission.BuildExpansion:
                return reach(goal, MissionFacts.current?.findBuildingSlots(target) >= goal);
            case eMission.GetHorse when MissionFacts.current?.hasGrownHorse((eHorseGrade)target) == true:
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

    /// <summary>Takes over what was done before the mission began.</summary>
    public void credit(int progress) => m_progress = progress;

    private bool reach(int goal, bool isReached)
    {
        if (isReached)
            m_progress = goal;
        return isReached;
    }

    private MissionRow? findRow() => GameTableHelper.instance.getRow<MissionRow>(eTable.Mission, m_id);
}
