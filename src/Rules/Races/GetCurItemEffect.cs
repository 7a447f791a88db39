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
    protected override S2C_GetCurItemEffect answer(C2S_GetCurItemEffect request) => new() { buffDictionary = find(request.eMode) };

    /// <summary>What helps the player's horse in a race of this mode, as shares of the abilities.</summary>
    public static Dictionary<eBuff, float> find(eRaceMode mode) =>
        EquipEffects.sum(ProtocolGetCurItem.find(mode), getDB<ItemDB>(eDB.Item).itemCollection);
}
