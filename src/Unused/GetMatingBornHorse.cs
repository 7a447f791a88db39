/*
 * Reports the uuid held in HorseDB.matingBornHorseUuid, which ProtocolSetMatingBornHorse writes.
 * Reading does not clear it, so asking again gives the same uuid until it is set anew.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_GetMatingBornHorse : C2S
{
    public C2S_GetMatingBornHorse() => m_pid = (int)eProtocol.GetMatingBornHorse;
}

public class S2C_GetMatingBornHorse : S2C
{
    public string horseUuid = "";
}

public class ProtocolGetMatingBornHorse : GameProtocol<C2S_GetMatingBornHorse, S2C_GetMatingBornHorse>
{
    protected override S2C_GetMatingBornHorse answer(C2S_GetMatingBornHorse request) =>
        new() { horseUuid = getDB<HorseDB>(eDB.Horse).matingBornHorseUuid };
}
