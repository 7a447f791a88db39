/*
 * Pairs the saved counters of a main mission with the goals in its table row. Counter i belongs to
 * missionCounts[i], so the counters must keep the order in which the constructor read them from
 * missionIds. Only the id and the counters are saved; goals are looked up at each call and follow
 * the current table.
 */
namespace Fernhoof.Missions;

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

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public float getShare()
    {
        float done = 0f;
        // A goal of 0 or less counts as done, which also avoids a division by zero. Counters at 3
        // of 4 and 5 of 2 give 0.75 and 1 (clamped), so the share is 1.75 / 2 = 0.875.
        for (int i = 0; i < m_localMissions.Count; i++)
            done += findGoal(i) is > 0 and var goal ? Math.Clamp((float)m_localMissions[i].progress / goal, 0f, 1f) : 1f;
        return m_localMissions.Count == 0 ? 0f : done / m_localMissions.Count;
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

    /// <summary>
    /// Gives 0 when the row is gone or has no goal at this place, so any counter of 0 or more
    /// passes there.
    /// </summary>
    private int findGoal(int index) => findRow() is { } row && index < row.missionCounts.Count ? row.missionCounts[index] : 0;

    private MainMissionRow? findRow() => GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, m_id);
}
