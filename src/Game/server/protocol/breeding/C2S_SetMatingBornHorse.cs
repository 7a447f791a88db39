/*
 * Request that names one horse by uuid; the reply adds no data of its own.
 */
namespace Fernhoof;

public class C2S_SetMatingBornHorse : C2S
{
    public string horseUuid = "";

    public C2S_SetMatingBornHorse() => m_pid = (int)eProtocol.SetMatingBornHorse;
}

public class S2C_SetMatingBornHorse : S2C;
