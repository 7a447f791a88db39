/*
 * Request without parameters for the farm in play; the reply separates its id from its resource
 * id.
 */
namespace Fernhoof;

public class C2S_GetPlayFarm : C2S
{
    public C2S_GetPlayFarm() => m_pid = (int)eProtocol.GetPlayFarm;
}

public class S2C_GetPlayFarm : S2C
{
    public int farmId;
    public int farmResourceId;
}
