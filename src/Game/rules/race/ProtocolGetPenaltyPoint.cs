/*
 * Looks up the penalty points recorded for one horse in one race; the request names both.
 */
namespace Fernhoof;

public class ProtocolGetPenaltyPoint : GameProtocol<C2S_GetPenaltyPoint, S2C_GetPenaltyPoint>
{
    protected override S2C_GetPenaltyPoint answer(C2S_GetPenaltyPoint request) => new()
    {
        penaltyPoint = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord)
            .findPenaltyPoint(request.horseUuid, request.raceId),
    };
}
