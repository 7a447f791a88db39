/*
 * Fetches the season pass in one exchange: level, upgrade flag, season and pass ids, rewards and a
 * cooldown.
 */
namespace Fernhoof;

public class C2S_GetSeasonPassStatus : C2S
{
    public C2S_GetSeasonPassStatus() => m_pid = (int)eProtocol.GetSeasonPassStatus;
}

public class S2C_GetSeasonPassStatus : S2C
{
    public LevelExp levelExp = null!;
    public bool isUpgraded;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
    public long coolTime;
}
