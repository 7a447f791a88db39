/*
 * Answers with the items of the item database. The handler passes on what ItemDB.items returns,
 * without filtering, sorting or copying it.
 */
using Fernhoof.Items;

namespace Fernhoof.Unused;

public class C2S_GetAllItemList : C2S
{
    public C2S_GetAllItemList() => m_pid = (int)eProtocol.GetAllItemList;
}

public class S2C_GetAllItemList : S2C
{
    public List<LocalBaseItem> items = [];
}

public class ProtocolGetAllItemList : GameProtocol<C2S_GetAllItemList, S2C_GetAllItemList>
{
    protected override S2C_GetAllItemList answer(C2S_GetAllItemList request) => new() { items = getDB<ItemDB>(eDB.Item).items };
}
