/*
 * Returns the ranking record held in RaceRankingRecordDB, the same store that serves the penalty
 * points.
 */
namespace Fernhoof;

public class ProtocolGetRaceRankingRecord : GameProtocol<C2S_GetRaceRankingRecord, S2C_GetRaceRankingRecord>
{
    protected override S2C_GetRaceRankingRecord answer(C2S_GetRaceRankingRecord request) =>
        new() { raceRankingRecord = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord };
}
