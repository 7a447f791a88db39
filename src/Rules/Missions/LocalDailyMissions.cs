/*
 * Keeps the player's daily missions in a list whose index is the place number that requests use.
 * After create has filled it, a place is only overwritten, not removed, so an index stays valid
 * until the next create. Both create and reset take their row from drawRow, which passes over
 * missions already in the list. progress hands an action to the places, and checkCoolTime refills
 * those whose wait is over.
 */
namespace Fernhoof.Missions;

public class LocalDailyMissions
{
    private const int MaxMission = Define.MAX_DAILY_MISSION_COUNT;

    [Serialized] private List<LocalDailyMission> m_missions = [];

    public bool isEmpty => m_missions.Count == 0;

    public IEnumerator<LocalDailyMission> getEnumerator() => m_missions.GetEnumerator();

    public LocalDailyMission? getMission(int index)
    {
        bool isInside = index >= 0 && index < m_missions.Count;
        if (Logx.isActive)
            Logx.assert(isInside, "Failed getMission, invalid index {0}", index);
        return isInside ? m_missions[index] : null;
    }

    public void create(int userLevel)
    {
        m_missions.Clear();
        // drawRow looks at the list as it grows, so a mission added in one round is passed over in
        // the next. When no row fits any more, the loop ends with fewer than MaxMission places.
        while (m_missions.Count < MaxMission && drawRow(userLevel) is { } row)
            m_missions.Add(new LocalDailyMission(row.id, row.getRandBundleId(), 0, row.missionId));
    }

    public void shiftTimes(TimeShift shift) => m_missions.ForEach(mission => mission.shiftTimes(shift));

    public bool isExistMissionId(int missionId) => m_missions.Exists(mission => mission.id == missionId);

    /// <summary>Puts another mission in the place; null, and no change, when there is none that the player does not have.</summary>
    public LocalDailyMission? reset(int index, int userLevel)
    {
        if (index < 0 || index >= m_missions.Count)
        {
            if (Logx.isActive)
                Logx.assert(false, "Invalid dailyMissionIndex {0}", index);
            return null;
        }

        if (drawRow(userLevel) is not { } row)
        {
            if (Logx.isActive)
                Logx.error("Failed daily mission create, dailyMissionIndex {0}", index);
            return null;
        }

        // The old mission is still in the list while drawRow runs, so it cannot be drawn for its
        // own place again. The object is overwritten, not replaced, so whoever holds it sees the
        // new mission.
        m_missions[index].reset(row.id, row.getRandBundleId(), 0, row.missionId);
        return m_missions[index];
    }

    /// <summary>Fills the places whose waiting time has passed.</summary>
    public void checkCoolTime(int userLevel)
    {
        for (int i = 0; i < m_missions.Count; i++)
        {
            // A cool time of 0 means that the place is not waiting. If reset finds no row, the old
            // cool time stays and the next call tries again.
            if (m_missions[i].coolTime != 0 && !TimeHelper.isCoolTime(m_missions[i].coolTime))
                reset(i, userLevel);
        }
    }

    public eMissionEvent progress(eMission missionType, int value1, int value2)
    {
        bool isChanged = false;
        // The |= calls Progress even when isChanged is already true; a short-circuiting || would
        // leave later missions uncounted.
        foreach (LocalDailyMission mission in m_missions)
            isChanged |= mission.Progress(missionType, value1, value2);

        if (!isChanged)
            return eMissionEvent.None;
        return checkAnyMissionPossibleComplete() ? eMissionEvent.PossibleComplete : eMissionEvent.Prgoress;
    }

    public bool checkAnyMissionPossibleComplete() => m_missions.Exists(mission => mission.isComplete());

    /// <summary>
    /// Takes the first row in the order of getRandIds that is active, open at this level
    /// (playerLevelMin itself is enough) and not in the list; null when there is none.
    /// </summary>
    private DailyMissionRow? drawRow(int userLevel)
    {
        DailyMissionTable table = GameTableHelper.instance.getTable<DailyMissionTable>(eTable.DailyMissionTable);
        foreach (int rowId in table.getRandIds())
        {
            DailyMissionRow? row = table.getRow<DailyMissionRow>(rowId);
            if (row != null && row.isActive && userLevel >= row.playerLevelMin && !isExistMissionId(row.missionId))
                return row;
        }
        return null;
    }
}
