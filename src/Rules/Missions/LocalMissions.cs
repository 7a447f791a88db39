namespace Fernhoof.Missions;

/// <summary>The main missions: the chapter, what is active in it, and all that was ever cleared.</summary>
public class LocalMissions
{
    [Serialized] private int m_curMainChapter = 1;
    [Serialized] private List<LocalMainMission> m_mainMissions = [];
    [Serialized] private List<int> m_clearMainMissions = [];

    public int curMainChapter => m_curMainChapter;

    /// <summary>In the order in which they were done.</summary>
    public IReadOnlyList<int> clearMainMissions => m_clearMainMissions;

    public List<LocalMainMission> GetMainMissions() => m_mainMissions;

    /// <summary>Some farms had a mission open before it was made to wait for others, and then got it once more.</summary>
    public void checkValid() =>
        m_mainMissions = [.. m_mainMissions.Where(mission => !m_clearMainMissions.Contains(mission.id)).DistinctBy(static mission => mission.id)];

    public void addMain(int id)
    {
        GameEvents.reached?.Invoke(eAnalystics.Mission_Id_progress, id);
        m_mainMissions.Add(new LocalMainMission(id));
    }

    public bool CheckAnyMissionPossibleComplete() => m_mainMissions.Exists(mission => mission.CheckPossibleComplete());

    public List<int> getPossibleCompleteMissions() =>
        [.. m_mainMissions.Where(mission => mission.CheckPossibleComplete()).Select(mission => mission.id)];

    public eMissionEvent progressMission(eMission missionType, int value1, int value2)
    {
        bool isChanged = false;
        foreach (LocalMainMission mission in m_mainMissions)
            isChanged |= mission.ProgressMission(missionType, value1, value2);

        if (!isChanged)
            return eMissionEvent.None;
        return CheckAnyMissionPossibleComplete() ? eMissionEvent.PossibleComplete : eMissionEvent.Prgoress;
    }

    /// <summary>Clears an active mission and opens those that waited for it; answers whether any opened.</summary>
    public bool CompleteMain(int id)
    {
        LocalMainMission? mission = m_mainMissions.Find(mission => mission.id == id);
        if (mission == null)
            return false;
        m_clearMainMissions.Add(id);
        m_mainMissions.Remove(mission);

        bool isAdded = false;
        foreach (int nextId in findRow(id)?.nextMissionIds ?? [])
        {
            // It may have been open before it was made to wait.
            if (nextId == 0 || isKnown(nextId) || findRow(nextId) is not { } next || !next.beforeMissionIds.All(m_clearMainMissions.Contains))
                continue;
            addMain(nextId);
            isAdded = true;
        }
        return isAdded;
    }

    /// <summary>Whether the chapter is done and another follows; the player's level may still be too low for it.</summary>
    public bool CheckNextChapter() => m_curMainChapter != getTable().getLastChapter() && m_mainMissions.Count == 0;

    public void ChangeChapter()
    {
        m_curMainChapter++;
        GameEvents.reached?.Invoke(eAnalystics.Chapter_Id, m_curMainChapter);
        foreach (MainMissionRow row in getTable().findRowsListByChapter(m_curMainChapter, true))
            addMain(row.id);
    }

    /// <summary>Adds what the table gained since the last time: new missions of this chapter open, older ones count as cleared.</summary>
    public eMissionEvent refreshMains()
    {
        HashSet<int> known = [.. m_mainMissions.Select(mission => mission.id), .. m_clearMainMissions];
        bool isAdded = false;
        foreach (MainMissionRow row in GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission).getRowList<MainMissionRow>())
        {
            if (row.chapter > m_curMainChapter)
                break;
            if (known.Contains(row.id) || row.beforeMissionIds is [not 0, ..])
                continue;
            if (row.chapter == m_curMainChapter)
            {
                addMain(row.id);
                isAdded = true;
            }
            else
            {
                m_clearMainMissions.Add(row.id);
            }
        }

        if (CheckAnyMissionPossibleComplete())
            return eMissionEvent.PossibleComplete;
        return isAdded ? eMissionEvent.New : eMissionEvent.None;
    }

    /// <summary>Goes on after the last mission when the table has since gained one behind it.</summary>
    public bool checkLastMissionUpdateTable()
    {
        if (m_clearMainMissions.Count == 0 || m_mainMissions.Count > 0)
            return false;
        if (findRow(m_clearMainMissions[^1])?.nextMissionIds is not [var nextId and > 0, ..])
            return false;
        addMain(nextId);
        return true;
    }

    private bool isKnown(int id) => m_clearMainMissions.Contains(id) || m_mainMissions.Exists(mission => mission.id == id);

    private static MainMissionTable getTable() => GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission);

    private static MainMissionRow? findRow(int id) => GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, id);
}
