namespace Fernhoof.Missions;

/// <summary>One place for a daily mission; without a row it is empty and waits for the next one.</summary>
public class LocalDailyMission : LocalMission
{
    [Serialized] private int m_rowId;
    [Serialized] private int m_bundleId;
    [Serialized] private long m_coolTime;

    public int rowId => m_rowId;
    public int bundleId => m_bundleId;

    /// <summary>Ticks until an empty place gets its next mission; 0 when it does not wait.</summary>
    public long coolTime => m_coolTime;

    public bool isEmpty => m_rowId == 0;

    public LocalDailyMission()
    {
    }

    public LocalDailyMission(int rowId, int bundleId, long coolTime, int missionId) : base(missionId)
    {
        m_rowId = rowId;
        m_bundleId = bundleId;
        m_coolTime = coolTime;
    }

    public void reset(int rowId, int bundleId, long coolTime, int missionId)
    {
        reset(missionId);
        m_rowId = rowId;
        m_bundleId = bundleId;
        m_coolTime = coolTime;
    }

    public void shiftTimes(TimeShift shift) => m_coolTime = shift.moveTimer(m_coolTime);

    public bool isComplete() => findRow() is { } row && progress >= row.missionCount;

    public bool Progress(eMission missionType, int value1, int value2) =>
        findRow() is { } row && Progress(missionType, value1, value2, row.missionCount);

    private DailyMissionRow? findRow() =>
        isEmpty ? null : GameTableHelper.instance.getRow<DailyMissionRow>(eTable.DailyMissionTable, m_rowId);
}
