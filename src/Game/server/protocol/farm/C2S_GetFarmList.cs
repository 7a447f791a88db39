/*
 * Request without parameters for the farms, answered by ProtocolGetFarmListNew; the reply also
 * names the farm in play.
 */
namespace Fernhoof;

public class C2S_GetFarmList : C2S
{
    public C2S_GetFarmList() => m_pid = (int)eProtocol.GetFarmList;
}

public class S2C_GetFarmList : S2C
{
    public int playFarmId;
    public List<LocalBaseItem> items = [];
}
