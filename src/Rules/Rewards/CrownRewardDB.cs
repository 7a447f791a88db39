namespace Fernhoof.Rewards;

public class CrownRewardDB : LocalDB
{
    [Serialized] private LocalCrownRewards m_rewards = new();

    public LocalCrownRewards rewards => m_rewards;

    public void checkLogin(CoolTimeDB coolTimeDB) => checkRewards(coolTimeDB);

    /// <summary>Starts the ladder again when the reset time has come.</summary>
    public void checkRewards(CoolTimeDB coolTimeDB) =>
        DailyReset.check(coolTimeDB.getCrownRewardTick(), m_rewards.isEmpty, m_rewards.create, coolTimeDB.setCrownRewardCoolTime);
}
