/*
 * One daily reward: a table row and the bundle drawn for it, kept so that the draw holds for the
 * whole day.
 */
namespace Fernhoof.Rewards;

public class LocalDailyReward
{
    [Serialized] private int m_rowId;
    [Serialized] private int m_bundleId;

    public int rowId => m_rowId;
    public int bundleId => m_bundleId;

    public LocalDailyReward()
    {
    }

    public LocalDailyReward(int rowId, int bundleId)
    {
        m_rowId = rowId;
        m_bundleId = bundleId;
    }
}
