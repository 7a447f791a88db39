/*
 * Stores the daily missions and the count of free exchanges, and forwards progress and clock
 * shifts to the missions. Initialization and a next-day login both refill the free count.
 */
namespace Fernhoof.Missions;

public class DailyMissionDB : LocalDB
{
    [Serialized] private LocalDailyMissions m_missions = new();
    [Serialized] private int m_lastDailyFreeRefreshCount;

    public LocalDailyMissions missions => m_missions;

    /// <summary>Missions that may still be exchanged for free today.</summary>
    public int lastDailyFreeRefreshCount { get => m_lastDailyFreeRefreshCount; set => m_lastDailyFreeRefreshCount = value; }

    public override void initialize(string _name)
    {
        base.initialize(_name);
        setLastDailyFreeRefreshCount();
    }

    public override void shiftTimes(TimeShift shift) => m_missions.shiftTimes(shift);

    /// <summary>
    /// Sets the count to the value in settings row 1 rather than adding to it, so unused exchanges
    /// do not carry over; a missing row gives 0.
    /// </summary>
    public void setLastDailyFreeRefreshCount() => m_lastDailyFreeRefreshCount =
        GameTableHelper.instance.getRow<MissionSettingRow>(eTable.MissionSettingTable, 1)?.dailyMissionRenewFree ?? 0;

    public void checkLogin(bool isNextDayLogin, int userLevel)
    {
        // Creation comes first so that the cool time check below already runs on the new set.
        if (m_missions.isEmpty)
            m_missions.create(userLevel);
        m_missions.checkCoolTime(userLevel);
        if (isNextDayLogin)
            setLastDailyFreeRefreshCount();
    }

    public eMissionEvent progress(eMission missionType, int value1, int value2) => m_missions.progress(missionType, value1, value2);
}
