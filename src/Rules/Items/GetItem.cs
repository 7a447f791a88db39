/*
 * Looks up one possession by item id and answers the first match, or a null item when none is
 * held.
 */
namespace Fernhoof.Items;

public class C2S_GetItem : C2S
{
    public int itemId;

    public C2S_GetItem() => m_pid = (int)eProtocol.GetItem;
}

public class S2C_GetItem : S2C
{
    public LocalBaseItem? item;
}

public class ProtocolGetItem : GameProtocol<C2S_GetItem, S2C_GetItem>
{
    protected override S2C_GetItem answer(C2S_GetItem request) => new() { item = getDB<ItemDB>(eDB.Item).findById(request.itemId) };
}
