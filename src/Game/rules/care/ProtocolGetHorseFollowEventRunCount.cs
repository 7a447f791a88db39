/*
 * Reads the stored run count of the follow event from HorseEventDB; asking does not change it.
 */
namespace Fernhoof;

public class ProtocolGetHorseFollowEventRunCount : GameProtocol<C2S_GetHorseFollowEventRunCount, S2C_GetHorseFollowEventRunCount>
{
    protected override S2C_GetHorseFollowEventRunCount answer(C2S_GetHorseFollowEventRunCount request) =>
        new() { count = getDB<HorseEventDB>(eDB.HorseEvent).followEventRunCount };
}
