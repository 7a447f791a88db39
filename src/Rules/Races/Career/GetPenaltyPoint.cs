/*
 * Looks up the penalty points of one horse in one race. Both request values go unchanged to
 * RaceRankingRecordDB.findPenaltyPoint, and its result is the whole answer.
 */
namespace Fernhoof.Races;

public class C2S_GetPenaltyPoint : C2S
{
    public string horseUuid = "";
    public int raceId;

    public C2S_GetPenaltyPoint() => m_pid = (int)eProtocol.GetPenaltyPoint;
}

public class S2C_GetPenaltyPoint : S2C
{
    public float penaltyPoint;
}

public class ProtocolGetPenaltyPoint : GameProtocol<C2S_GetPenaltyPoint, S2C_GetPenaltyPoint>
{
    protected override S2C_GetPenaltyPoint answer(C2S_GetPenaltyPoint request) => new()
    {
        penaltyPoint = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord)
            .findPenaltyPoint(request.horseUuid, request.raceId),
    };
}
