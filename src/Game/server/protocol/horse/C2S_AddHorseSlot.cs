/*
 * Request without parameters for another horse slot; the reply needs its item set and gives the
 * horse and slot counts.
 */
namespace Fernhoof;

public class C2S_AddHorseSlot : C2S
{
    public C2S_AddHorseSlot() => m_pid = (int)eProtocol.AddHorseSlot;
}

public class S2C_AddHorseSlot : S2C
{
    public LocalBaseItem item = null!;
    public int horseCount;
    public int slotCount;
}
