/*
 * Keeps the claim state of one pass level, with the free and the premium side apart. Methods that
 * take isPremium choose the side by it.
 */
namespace Fernhoof.Season;

/// <summary>What was taken of one season pass level.</summary>
public class LocalSeasonPassReward
{
    public enum eStatus
    {
        Empty = 0,
        NotReceived = 1,
        Received = 2,
    }

    [Serialized] private int m_passId;
    [Serialized] private eStatus m_freeStatus;
    [Serialized] private eStatus m_premiumStatus;

    public int passId => m_passId;
    public eStatus freeStatus => m_freeStatus;
    public eStatus premiumStats => m_premiumStatus;

    public LocalSeasonPassReward()
    {
    }

    public LocalSeasonPassReward(PassRewardRow row)
    {
        m_passId = row.id;
        // A reward id of 0 gives Empty, so that side is never reported as something left to take.
        m_freeStatus = row.freeRewardId > 0 ? eStatus.NotReceived : eStatus.Empty;
        m_premiumStatus = row.premiumRewardId > 0 ? eStatus.NotReceived : eStatus.Empty;
    }

    public eStatus getStatus(bool isPremium) => isPremium ? m_premiumStatus : m_freeStatus;

    public bool isReceived(bool isPremium) => getStatus(isPremium) == eStatus.Received;

    /// <summary>
    /// Overwrites any earlier status, so callers must check first that the side has a reward.
    /// </summary>
    public void setReceived(bool isPremium)
    {
        if (isPremium)
            m_premiumStatus = eStatus.Received;
        else
            m_freeStatus = eStatus.Received;
    }

    /// <summary>
    /// With free Received and premium NotReceived, the result is true only for an upgraded pass.
    /// </summary>
    public bool isEnableAnythingReceive(bool isUpgraded) =>
        m_freeStatus == eStatus.NotReceived || (isUpgraded && m_premiumStatus == eStatus.NotReceived);
}
