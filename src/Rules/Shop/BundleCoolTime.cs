/*
 * Governs the timer of a bundle on offer: its length comes from the shop row that shares the
 * bundle's id, and its end clears away the horse before finishOpening deals with the bundle.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Shop;

/// <summary>A bundle is on offer for a while. When nobody took it, its horse leaves too.</summary>
public class BundleCoolTime : CoolTimeRule
{
    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.Bundle;

    public override int? findSecond(LocalBaseItem item) => getRow<ShopRow>(eTable.Shop, item.id)?.coolTime;

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer)
    {
        if (request.eEvent != eItemEvent.Opening)
            return eProtocolError.None;

        var horseDB = getDB<HorseDB>(eDB.Horse);
        // AddBundle stored the horse in both places, so it is deleted from both. Opening the
        // bundle clears the horse's parentId.
        if (horseDB.offers.findHorseByParentsUuid(item.uuid) is { } horse)
        {
            getDB<ItemDB>(eDB.Item).delete(horse.uuid);
            horseDB.offers.delete(horse.uuid);
        }

        return finishOpening(item);
    }
}
