/*
 * Returns the items held in ItemDB, with no filter applied.
 */
namespace Fernhoof;

public class ProtocolGetAllItemList : GameProtocol<C2S_GetAllItemList, S2C_GetAllItemList>
{
    protected override S2C_GetAllItemList answer(C2S_GetAllItemList request) => new() { items = getDB<ItemDB>(eDB.Item).items };
}
