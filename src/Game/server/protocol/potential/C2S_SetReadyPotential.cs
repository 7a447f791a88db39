/*
 * Sends a horse and an event under SetPotentialReady, whose word order differs from the class
 * name.
 */
namespace Fernhoof;

public class C2S_SetReadyPotential : C2S
{
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_SetReadyPotential() => m_pid = (int)eProtocol.SetPotentialReady;
}

public class S2C_SetReadyPotential : S2C
{
    public string horseUuid = "";
}
