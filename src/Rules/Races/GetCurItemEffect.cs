using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_GetCurItemEffect : C2S
{
    public eRaceMode eMode;

    public C2S_GetCurItemEffect() => m_pid = (int)eProtocol.GetCurItemEffect;
}

public class S2C_GetCurItemEffect : S2C
{
    public Dictionary<eBuff, float> buffDictionary = [];
}

public class ProtocolGetCurItemEffect : GameProtocol<C2S_GetCurItemEffect, S2C_GetCurItemEffect>
{
    protected override S2C_GetCurItemEffect answer(C2S_GetCurItemEffect request) =>
        new() { buffDictionary = EquipEffects.sum(ProtocolGetCurItem.find(request.eMode), getDB<ItemDB>(eDB.Item).itemCollection) };
}
