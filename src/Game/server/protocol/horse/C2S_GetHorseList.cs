/*
 * Request without parameters for the horse list; the reply has the fields of S2C_GetAllHorse plus
 * the slot count.
 */
namespace Fernhoof;

public class C2S_GetHorseList : C2S
{
    public C2S_GetHorseList() => m_pid = (int)eProtocol.GetHorseList;
}

public class S2C_GetHorseList : S2C
{
    public LocalMyHorses horses = null!;
    public string curHorseUuid = "";
    public int slotCount;
}
