/*
 * Fetches the race ranking record with a request that sets only its protocol id.
 */
namespace Fernhoof;

public class C2S_GetRaceRankingRecord : C2S
{
    public C2S_GetRaceRankingRecord() => m_pid = (int)eProtocol.GetRaceRankingRecord;
}

public class S2C_GetRaceRankingRecord : S2C
{
    public LocalRaceRankingRecord raceRankingRecord = null!;
}
