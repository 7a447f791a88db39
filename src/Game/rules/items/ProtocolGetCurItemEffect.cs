/*
 * Sums the effects of the items equipped for the requested mode together with the item collection.
 */
namespace Fernhoof;

public class ProtocolGetCurItemEffect : GameProtocol<C2S_GetCurItemEffect, S2C_GetCurItemEffect>
{
    protected override S2C_GetCurItemEffect answer(C2S_GetCurItemEffect request) =>
        new() { buffDictionary = EquipEffects.sum(ProtocolGetCurItem.find(request.eMode), getDB<ItemDB>(eDB.Item).itemCollection) };
}
