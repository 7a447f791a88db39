using Fernhoof.Client;
using Fernhoof.Items;

namespace Fernhoof.Shop;

/// <summary>Other horses come for sale from time to time.</summary>
public class TimedHorseShop : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => item.itemEvent == eItemEvent.ShopHorseReset;

    public override void timeIsUp(LocalBaseItem item) => FarmHorseController.getInstance().requestResetShopHorses(isFree: true);
}
