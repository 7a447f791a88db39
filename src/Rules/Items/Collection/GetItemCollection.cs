/*
 * Answers a request for the collection with the object that ItemDB itself holds; nothing is
 * computed or changed on the way.
 */
namespace Fernhoof.Items;

public class C2S_GetItemCollection : C2S
{
    public C2S_GetItemCollection() => m_pid = (int)eProtocol.GetItemCollection;
}

public class S2C_GetItemCollection : S2C
{
    public LocalItemCollection itemCollection = null!;
}

public class ProtocolGetItemCollection : GameProtocol<C2S_GetItemCollection, S2C_GetItemCollection>
{
    protected override S2C_GetItemCollection answer(C2S_GetItemCollection request) =>
        new() { itemCollection = getDB<ItemDB>(eDB.Item).itemCollection };
}
