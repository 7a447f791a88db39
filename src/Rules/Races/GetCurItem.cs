/*
 * Answers which items help the player's horse in a given race mode; the lookup is static, so other
 * rules can use it without sending a request.
 */
using Fernhoof.Farm;
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_GetCurItem : C2S
{
    public eRaceMode eMode;

    public C2S_GetCurItem() => m_pid = (int)eProtocol.GetCurItem;
}

public class S2C_GetCurItem : S2C
{
    public List<LocalBaseItem> itemList = [];
}

public class ProtocolGetCurItem : GameProtocol<C2S_GetCurItem, S2C_GetCurItem>
{
    /// <summary>
    /// Normal and league races take the farm's current items, spin races the buff items, and other
    /// modes get an empty list rather than null.
    /// </summary>
    protected override S2C_GetCurItem answer(C2S_GetCurItem request) => new() { itemList = find(request.eMode) };

    /// <summary>What helps the player's horse in a race of this mode.</summary>
    public static List<LocalBaseItem> find(eRaceMode mode) => mode switch
    {
        eRaceMode.Normal or eRaceMode.League => getDB<FarmDB>(eDB.Farm).farms.getCurItem(),
        eRaceMode.Spin => getDB<ItemDB>(eDB.Item).findItems((int)eItem.Buff),
        _ => [],
    };
}
