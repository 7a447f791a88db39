/*
 * Stores the uuid of the horse born from a mating in HorseDB, where ProtocolGetMatingBornHorse
 * reads it. There is a single value, so each request replaces the one before.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_SetMatingBornHorse : C2S
{
    public string horseUuid = "";

    public C2S_SetMatingBornHorse() => m_pid = (int)eProtocol.SetMatingBornHorse;
}

public class S2C_SetMatingBornHorse : S2C;

public class ProtocolSetMatingBornHorse : GameProtocol<C2S_SetMatingBornHorse, S2C_SetMatingBornHorse>
{
    protected override S2C_SetMatingBornHorse answer(C2S_SetMatingBornHorse request)
    {
        getDB<HorseDB>(eDB.Horse).matingBornHorseUuid = request.horseUuid;
        return new S2C_SetMatingBornHorse();
    }
}
