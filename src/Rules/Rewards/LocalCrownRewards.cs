/*
 * Keeps the crown ladder as a list of drawn rewards, the index of the last one received and the
 * crowns won. create fills it from the table; addCrown then raises the crowns, isEnableReceive
 * tells whether the next reward is within reach, and incLastReceiveIndex moves on once it is
 * taken.
 */
namespace Fernhoof.Rewards;

/// <summary>A ladder of rewards for crowns won in races. Taking a reward spends no crowns.</summary>
public class LocalCrownRewards
{
    private const int NoneReceived = -1;

    [Serialized] private List<LocalCrownReward> m_rewards = [];
    [Serialized] private int m_lastReceiveIndex = NoneReceived;
    [Serialized] private int m_crown;

    public int crown => m_crown;
    public int lastReceiveIndex => m_lastReceiveIndex;
    public bool isEmpty => m_rewards.Count == 0;
    /// <summary>
    /// With three rewards this is true from index 2 on. An empty ladder counts as received too,
    /// since -1 &gt;= -1, which keeps getCurCrownReward from indexing an empty list.
    /// </summary>
    public bool isAllReceived => m_lastReceiveIndex >= m_rewards.Count - 1;

    public IEnumerator<LocalCrownReward> getEnumerator() => m_rewards.GetEnumerator();

    public void create()
    {
        m_rewards.Clear();
        m_lastReceiveIndex = NoneReceived;
        m_crown = 0;
        foreach (CrownRewardRow row in GameTableHelper.instance.getTable<CrownRewardTable>(eTable.CrownReward).getRowList<CrownRewardRow>())
            m_rewards.Add(new LocalCrownReward(row.id, row.getRandBundleId()));
    }

    /// <summary>
    /// The next reward in line, whether or not there are crowns enough for it. With nothing
    /// received, -1 + 1 gives the first.
    /// </summary>
    public LocalCrownReward? getCurCrownReward() => isAllReceived ? null : m_rewards[Math.Max(m_lastReceiveIndex, NoneReceived) + 1];

    public bool isEnableReceive() =>
        getCurCrownReward() is { } reward
        && GameTableHelper.instance.getRow<CrownRewardRow>(eTable.CrownReward, reward.rowId) is { } row
        && m_crown >= row.needCrown;

    /// <summary>
    /// Crowns stop at the need of the table's last row: if that is 50, then 48 + 5 gives 50.
    /// </summary>
    public void addCrown(int count) =>
        m_crown = Math.Min(m_crown + count, GameTableHelper.instance.getTable<CrownRewardTable>(eTable.CrownReward).getMaxNeedCrown());

    public void incLastReceiveIndex() => m_lastReceiveIndex = Math.Min(m_lastReceiveIndex + 1, m_rewards.Count - 1);
}
