/*
 * Sends a horse's uuid to awaken its potential and gets a horse uuid back.
 */
namespace Fernhoof;

public class C2S_SetPotentialAwake : C2S
{
    public string horseUuid = "";

    public C2S_SetPotentialAwake() => m_pid = (int)eProtocol.SetPotentialAwake;
}

public class S2C_SetPotentialAwake : S2C
{
    public string horseUuid = "";
}
