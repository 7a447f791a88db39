/*
 * Holds the claim states of all levels of one season, found by pass id. Ids are season * 100 +
 * level, so comparing them compares levels within the season: 305 covers 301 to 305.
 */
namespace Fernhoof.Season;

public class LocalSeasonPassRewards
{
    [Serialized] private List<LocalSeasonPassReward> m_rewards = [];

    /// <summary>
    /// Drops all earlier claims, so it must not be called again for a season in progress.
    /// </summary>
    public void initialize(int seasonId)
    {
        m_rewards.Clear();
        foreach (PassRewardRow row in GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(seasonId))
            m_rewards.Add(new LocalSeasonPassReward(row));
    }

    public LocalSeasonPassReward? findReward(int passId) => m_rewards.Find(reward => reward.passId == passId);

    /// <summary>
    /// An unknown id counts as not received.
    /// </summary>
    public bool isReceived(int passId, bool isPremium) => findReward(passId)?.isReceived(isPremium) ?? false;

    public void setReceived(int passId, bool isPremium) => findReward(passId)?.setReceived(isPremium);

    /// <summary>Whether any level up to this one has something left to take.</summary>
    public bool isEnableAnythingReceive(int passId, bool isUpgraded) =>
        m_rewards.Exists(reward => reward.passId <= passId && reward.isEnableAnythingReceive(isUpgraded));

    /// <summary>
    /// The values are the stored entries themselves, not copies.
    /// </summary>
    public Dictionary<int, LocalSeasonPassReward> getDictionaryRewards()
    {
        var rewards = new Dictionary<int, LocalSeasonPassReward>();
        foreach (LocalSeasonPassReward reward in m_rewards)
            rewards[reward.passId] = reward;
        return rewards;
    }
}
