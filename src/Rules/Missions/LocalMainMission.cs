namespace Fernhoof;

/// <summary>An active main mission with one counter for each of its parts.</summary>
public class LocalMainMission
{
    [Serialized] private int m_id;
    [Serialized] private List<LocalMission> m_localMissions = [];

    public int id => m_id;
    public List<LocalMission> localMissions => m_localMissions;

    public LocalMainMission()
    {
    }

    public LocalMainMission(int id)
    {
        m_id = id;
        if (findRow() is { } row)
            m_localMissions = [.. row.missionIds.Select(missionId => new LocalMission(missionId))];
    }

    public bool ProgressMission(eMission missionType, int value1, int value2)
    {
        bool isChanged = false;
        for (int i = 0; i < m_localMissions.Count; i++)
            isChanged |= m_localMissions[i].Progress(missionType, value1, value2, findGoal(i));
        return isChanged;
    }

    public bool CheckPossibleComplete()
    {
        for (int i = 0; i < m_localMissions.Count; i++)
        {
            if (m_localMissions[i].progress < findGoal(i))
                return false;
        }
        return true;
    }

    private int findGoal(int index) => findRow() is { } row && index < row.missionCounts.Count ? row.missionCounts[index] : 0;

    private MainMissionRow? findRow() => GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, m_id);
}
