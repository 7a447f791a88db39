using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Shop;

/// <summary>An offer for a short time only.</summary>
public class TimedBundle : TimedThing
{
    protected override bool isFor(LocalBaseItem item) => item.parentsType == (int)eItem.Bundle;

    /// <summary>It stays while the player pays for it, and until he has what he paid for.</summary>
    public override void timeIsUp(LocalBaseItem item)
    {
        if (GameInAppHelper.getInstance().isBuying || PaidGoods.isOwed(item))
            FarmHorseController.getInstance().After(1f, () => timeIsUp(item));
        else if (item.itemEvent == eItemEvent.Opening)
            base.timeIsUp(item);
    }

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
        if (ItemHelper.instance.findSelectHorseByParentUuid(item.uuid) is { } offered)
            ItemHelper.instance.remove(offered);
        tell(eMessageUI.ResetHorseShop, item.uuid, eResource.UIFarmMainMiddle);
    }
}
