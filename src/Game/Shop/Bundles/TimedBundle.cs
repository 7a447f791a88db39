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

    public override void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
        if (ItemHelper.instance.findSelectHorseByParentUuid(item.uuid) is { } offered)
            ItemHelper.instance.remove(offered);
        tell(eMessageUI.ResetHorseShop, item.uuid, eResource.UIFarmMainMiddle);
    }
}
