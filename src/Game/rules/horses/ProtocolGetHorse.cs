/*
 * Looks a horse up by uuid; an unknown uuid gives null, not a refusal.
 */
namespace Fernhoof;

public class ProtocolGetHorse : GameProtocol<C2S_GetHorse, S2C_GetHorse>
{
    protected override S2C_GetHorse answer(C2S_GetHorse request) =>
        new() { localHorse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid)! };
}
