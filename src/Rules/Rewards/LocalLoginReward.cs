/*
 * Pairs a login reward row id with its claim state, which LocalLoginRewards and the claim protocol
 * move on.
 */
namespace Fernhoof.Rewards;

public class LocalLoginReward
{
    [Serialized] private int m_loginRewardRowId;
    /// <summary>
    /// Set explicitly because the enum's zero value is Complete.
    /// </summary>
    [Serialized] private eReceiveStatus m_receiveStatus = eReceiveStatus.NotYet;

    public int loginRewardRowId => m_loginRewardRowId;
    public eReceiveStatus receiveStatus { get => m_receiveStatus; set => m_receiveStatus = value; }

    public LocalLoginReward()
    {
    }

    public LocalLoginReward(int rowId)
    {
        m_loginRewardRowId = rowId;
    }
}
