/*
 * Keeps the day's drawn rewards, the index of the one to take now and the time it becomes free.
 * create fills the list and starts at the first; setNextIndex moves on after each reward and
 * starts the wait for the next. Once all are taken the index is -1, and getCurReward gives null.
 */
namespace Fernhoof.Rewards;

/// <summary>The rewards of a day, taken one after another with a wait between them.</summary>
public class LocalDailyRewards
{
    private const int AllReceived = -1;

    [Serialized] private List<LocalDailyReward> m_rewards = [];
    [Serialized] private int m_curIndex;
    [Serialized] private long m_coolTime;

    public int curIndex => m_curIndex;

    /// <summary>Ticks until the current reward may be taken; 0 for none.</summary>
    public long coolTime => m_coolTime;
    public bool isEmpty => m_rewards.Count == 0;
    public bool isAllReceived => m_curIndex == AllReceived;

    public IEnumerator<LocalDailyReward> getEnumerator() => m_rewards.GetEnumerator();

    public void create()
    {
        m_rewards.Clear();
        m_curIndex = 0;
        // The first reward needs no wait, so its row's coolTime is not used; waits begin with the
        // second.
        m_coolTime = 0;
        foreach (DailyRewardRow row in GameTableHelper.instance.getTable<DailyRewardTable>(eTable.DailyRewardTable).getRowList<DailyRewardRow>())
            m_rewards.Add(new LocalDailyReward(row.id, row.getRandBundleId()));
    }

    public void shiftTimes(TimeShift shift) => m_coolTime = shift.moveTimer(m_coolTime);

    public LocalDailyReward? getCurReward()
    {
        if (m_curIndex < 0)
            return null;
        // An index past the end is reported when logging is active and gives null either way.
        if (Logx.isActive)
            Logx.assert(m_curIndex < m_rewards.Count, "Failed getCurBundleId, Invalid cur index {0}", m_curIndex);
        return m_curIndex < m_rewards.Count ? m_rewards[m_curIndex] : null;
    }

    /// <summary>
    /// With three rewards the index goes 0, 1, 2 and then -1, where further calls change nothing.
    /// Nothing here checks that the wait is over; that is up to the caller.
    /// </summary>
    public void setNextIndex()
    {
        if (isAllReceived)
            return;
        m_curIndex++;
        if (m_curIndex >= m_rewards.Count)
        {
            m_curIndex = AllReceived;
            return;
        }

        int rowId = m_rewards[m_curIndex].rowId;
        // The wait is that of the reward now reached, not of the one just taken; a missing row
        // counts as 0 seconds.
        m_coolTime = TimeHelper.getCoolTime(GameTableHelper.instance.getRow<DailyRewardRow>(eTable.DailyRewardTable, rowId)?.coolTime ?? 0);
    }
}
