/*
 * Returns the current horse, and its foal only if it has one. Without a current horse both are
 * null.
 */
namespace Fernhoof;

public class ProtocolGetCurrentHorse : GameProtocol<C2S_GetCurrentHorse, S2C_GetCurrentHorse>
{
    protected override S2C_GetCurrentHorse answer(C2S_GetCurrentHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var horse = horseDB.getCurHorse();
        return new S2C_GetCurrentHorse { horse = horse!, foal = horse is { haveFoal: true } ? horseDB.findHorse(horse.foalId) : null };
    }
}
