/*
 * Answers with the size of HorseDB's owned collection, so foals count and horses in the separate
 * offers collection do not.
 */
namespace Fernhoof.Horses;

public class C2S_GetHorseCount : C2S
{
    public C2S_GetHorseCount() => m_pid = (int)eProtocol.GetHorseCount;
}

public class S2C_GetHorseCount : S2C
{
    public int horseCount;
}

public class ProtocolGetHorseCount : GameProtocol<C2S_GetHorseCount, S2C_GetHorseCount>
{
    protected override S2C_GetHorseCount answer(C2S_GetHorseCount request) =>
        new() { horseCount = getDB<HorseDB>(eDB.Horse).horseCount };
}
