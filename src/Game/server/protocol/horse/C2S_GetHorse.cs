/*
 * Request for one horse by uuid; the reply holds it in localHorse, which the handler must set.
 */
namespace Fernhoof;

public class C2S_GetHorse : C2S
{
    public string horseUuid = "";

    public C2S_GetHorse() => m_pid = (int)eProtocol.GetHorse;
}

public class S2C_GetHorse : S2C
{
    public LocalMyHorse localHorse = null!;
}
