/*
 * Reports which farm is played and its scene resource, which comes from the ground building's
 * table row and is 0 when there is no ground or row.
 */
namespace Fernhoof.Farm;

public class C2S_GetPlayFarm : C2S
{
    public C2S_GetPlayFarm() => m_pid = (int)eProtocol.GetPlayFarm;
}

public class S2C_GetPlayFarm : S2C
{
    public int farmId;
    public int farmResourceId;
}

public class ProtocolGetPlayFarm : GameProtocol<C2S_GetPlayFarm, S2C_GetPlayFarm>
{
    protected override S2C_GetPlayFarm answer(C2S_GetPlayFarm request)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        return new S2C_GetPlayFarm { farmId = farmDB.playId, farmResourceId = farmDB.getFarmResourceId() };
    }
}
