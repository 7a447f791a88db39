/*
 * Asks ItemDB whether enough of an item is held; nothing is spent.
 */
namespace Fernhoof;

public class ProtocolIsEnoughItem : GameProtocol<C2S_IsEnoughItem, S2C_IsEnoughItem>
{
    protected override S2C_IsEnoughItem answer(C2S_IsEnoughItem request) =>
        new() { isEnough = getDB<ItemDB>(eDB.Item).enough((int)request.itemType, request.itemId, request.itemCount) };
}
