/*
 * Sends a kind of point, not an amount; the reply returns the pass level, upgrade flag, season and
 * pass ids, and rewards.
 */
namespace Fernhoof;

public class C2S_AddSeasonPassPoint : C2S
{
    public eSeasonPassPoint pointType;

    public C2S_AddSeasonPassPoint() => m_pid = (int)eProtocol.AddSeasonPassPoint;
}

public class S2C_AddSeasonPassPoint : S2C
{
    public LevelExp passLevelExp = null!;
    public bool isUpgraded;
    public int seasonId;
    public int passId;
    public LocalSeasonPassRewards localSeasonPassRewards = null!;
}
