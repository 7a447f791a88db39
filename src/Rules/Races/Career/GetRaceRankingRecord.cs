namespace Fernhoof.Races;

public class C2S_GetRaceRankingRecord : C2S
{
    public C2S_GetRaceRankingRecord() => m_pid = (int)eProtocol.GetRaceRankingRecord;
}

public class S2C_GetRaceRankingRecord : S2C
{
    public LocalRaceRankingRecord raceRankingRecord = null!;
}

public class ProtocolGetRaceRankingRecord : GameProtocol<C2S_GetRaceRankingRecord, S2C_GetRaceRankingRecord>
{
    protected override S2C_GetRaceRankingRecord answer(C2S_GetRaceRankingRecord request) =>
        new() { raceRankingRecord = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord };
}
