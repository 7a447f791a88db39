/*
 * Looks up one item by its id in ItemDB.
 */
namespace Fernhoof;

public class ProtocolGetItem : GameProtocol<C2S_GetItem, S2C_GetItem>
{
    protected override S2C_GetItem answer(C2S_GetItem request) => new() { item = getDB<ItemDB>(eDB.Item).findById(request.itemId) };
}
