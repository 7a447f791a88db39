/*
 * Answers with the horse of the given uuid and, if it has one, its foal from the same database.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_GetSelectHorse : C2S
{
    public string horseUuid = "";

    public C2S_GetSelectHorse() => m_pid = (int)eProtocol.GetSelectHorse;
}

public class S2C_GetSelectHorse : S2C
{
    public LocalMyHorse horse = null!;
    public LocalMyHorse? foal;
}

public class ProtocolGetSelectHorse : GameProtocol<C2S_GetSelectHorse, S2C_GetSelectHorse>
{
    protected override S2C_GetSelectHorse answer(C2S_GetSelectHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var horse = horseDB.findHorse(request.horseUuid);
        // The pattern is false for a null horse too, so foalId is read only from a found horse
        // with a foal; otherwise foal is null.
        return new S2C_GetSelectHorse { horse = horse!, foal = horse is { haveFoal: true } ? horseDB.findHorse(horse.foalId) : null };
    }
}
