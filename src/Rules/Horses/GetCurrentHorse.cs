/*
 * Answers with the player's current horse and, if it has one, its foal.
 */
namespace Fernhoof.Horses;

public class C2S_GetCurrentHorse : C2S
{
    public C2S_GetCurrentHorse() => m_pid = (int)eProtocol.GetCurrentHorse;
}

public class S2C_GetCurrentHorse : S2C
{
    public LocalMyHorse horse = null!;
    public LocalMyHorse? foal;
}

public class ProtocolGetCurrentHorse : GameProtocol<C2S_GetCurrentHorse, S2C_GetCurrentHorse>
{
    protected override S2C_GetCurrentHorse answer(C2S_GetCurrentHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var horse = horseDB.getCurHorse();
        // getCurHorse gives null when no owned horse has the current uuid; the pattern then fails
        // and foal stays null.
        return new S2C_GetCurrentHorse { horse = horse!, foal = horse is { haveFoal: true } ? horseDB.findHorse(horse.foalId) : null };
    }
}
