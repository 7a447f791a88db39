/*
 * One step of the crown ladder: a table row and the bundle drawn for it, kept so that the offer
 * stays the same until the next reset.
 */
namespace Fernhoof.Rewards;

public class LocalCrownReward
{
    [Serialized] private int m_rowId;
    [Serialized] private int m_bundleId;

    public int rowId => m_rowId;
    public int bundleId => m_bundleId;

    public LocalCrownReward()
    {
    }

    public LocalCrownReward(int rowId, int bundleId)
    {
        m_rowId = rowId;
        m_bundleId = bundleId;
    }
}
