/*
 * Request to record a prize with its wins and reward for one horse; the handler must set
 * localHorse in the reply.
 */
namespace Fernhoof;

public class C2S_SetHorsePrize : C2S
{
    public ePrize ePrize;
    public int wins;
    public int reward;
    public string horseUuid = "";

    public C2S_SetHorsePrize() => m_pid = (int)eProtocol.SetHorsePrize;
}

public class S2C_SetHorsePrize : S2C
{
    public LocalMyHorse localHorse = null!;
}
