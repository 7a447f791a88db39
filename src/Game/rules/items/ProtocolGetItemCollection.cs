/*
 * Returns the item collection from ItemDB, which ProtocolGetCurItemEffect also counts.
 */
namespace Fernhoof;

public class ProtocolGetItemCollection : GameProtocol<C2S_GetItemCollection, S2C_GetItemCollection>
{
    protected override S2C_GetItemCollection answer(C2S_GetItemCollection request) =>
        new() { itemCollection = getDB<ItemDB>(eDB.Item).itemCollection };
}
