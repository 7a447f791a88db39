/*
 * Looks up one of the horses by its uuid and answers with the horse itself. MatingCompleteMsg uses
 * this to name the horse it reports on.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_GetHorse : C2S
{
    public string horseUuid = "";

    public C2S_GetHorse() => m_pid = (int)eProtocol.GetHorse;
}

public class S2C_GetHorse : S2C
{
    public LocalMyHorse localHorse = null!;
}

public class ProtocolGetHorse : GameProtocol<C2S_GetHorse, S2C_GetHorse>
{
    protected override S2C_GetHorse answer(C2S_GetHorse request) =>
        new() { localHorse = getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid)! };
}
