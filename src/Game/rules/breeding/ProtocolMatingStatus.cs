/*
 * Describes the current horse for mating and adds a newly made, blank LocalMating; without a
 * current horse it refuses.
 */
namespace Fernhoof;

public class ProtocolMatingStatus : GameProtocol<C2S_MatingStatus, S2C_MatingStatus>
{
    protected override S2C_MatingStatus answer(C2S_MatingStatus request) => getDB<HorseDB>(eDB.Horse).getCurHorse() is { } horse
        ? new S2C_MatingStatus { myHorseUuid = horse.uuid, myHorseKindId = horse.kindId, myHorseGrade = horse.grade, mating = new LocalMating() }
        : refuse(eProtocolError.NotHaveHorse);
}
