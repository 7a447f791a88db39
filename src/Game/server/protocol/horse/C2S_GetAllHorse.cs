/*
 * Request without parameters for all horses; the reply needs horses set and names the current one
 * by uuid.
 */
namespace Fernhoof;

public class C2S_GetAllHorse : C2S
{
    public C2S_GetAllHorse() => m_pid = (int)eProtocol.GetAllHorse;
}

public class S2C_GetAllHorse : S2C
{
    public LocalMyHorses horses = null!;
    public string curHorseUuid = "";
}
