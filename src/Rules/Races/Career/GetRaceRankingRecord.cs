/*
 * Answers with the player's career and riding share, both taken from RaceRankingRecordDB. No copy
 * of the career is made here. The share can be LocalRiding.SatStill, which is negative, so check
 * for it before using it as a fraction.
 */
namespace Fernhoof.Races;

public class C2S_GetRaceRankingRecord : C2S
{
    public C2S_GetRaceRankingRecord() => m_pid = (int)eProtocol.GetRaceRankingRecord;
}

public class S2C_GetRaceRankingRecord : S2C
{
    public LocalRaceRankingRecord raceRankingRecord = null!;

    /// <summary>How well the player rides; see <see cref="LocalRiding.share"/>.</summary>
    public float riding;
}

public class ProtocolGetRaceRankingRecord : GameProtocol<C2S_GetRaceRankingRecord, S2C_GetRaceRankingRecord>
{
    protected override S2C_GetRaceRankingRecord answer(C2S_GetRaceRankingRecord request)
    {
        var recordDB = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        return new() { raceRankingRecord = recordDB.raceRankingRecord, riding = recordDB.riding.share };
    }
}
