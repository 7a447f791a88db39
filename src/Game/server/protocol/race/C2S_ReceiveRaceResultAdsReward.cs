/*
 * Claims the ad reward of a race by race id and ranking; the reply sets nullable items beside the
 * user's levels.
 */
namespace Fernhoof;

public class C2S_ReceiveRaceResultAdsReward : C2S
{
    public int raceId;
    public int ranking;

    public C2S_ReceiveRaceResultAdsReward() => m_pid = (int)eProtocol.ReceiveRaceResultAdsReward;
}

public class S2C_ReceiveRaceResultAdsReward : S2C
{
    public int addGem;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LocalBaseItem? farmHorse;
    /// <summary>
    /// Starts as null despite its type, as nowUserLevel does; fill both before they are read.
    /// </summary>
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;
}
