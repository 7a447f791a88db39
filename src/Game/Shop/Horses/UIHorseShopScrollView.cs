using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The horses for sale, cheapest first.</summary>
public class UIHorseShopScrollView : UIScrollView
{
    /// <summary>Shows the horses of the present offer. Prices stay those of the day that it was made.</summary>
    public void refreshItems() => GameServer.getInstance().requestGetHorseShopResetUserLevel(userLevel =>
    {
        // The first look shows them. A portrait that nobody ever saw would not be put away with the shop.
        if (itemCount == 0 && !Owner.ActiveInHierarchy)
            return;

        List<LocalMyHorse> horses = ItemHelper.instance.getNormalShopHorseByEvent(eItemEvent.Shop);
        for (int i = 0; i < horses.Count; i++)
        {
            if (i < itemCount)
                getItem<UIHorseShopScrollItem>(i)!.refresh(userLevel, horses[i].uuid);
            else
                addItem<UIHorseShopScrollItem>(new UIHorseShopScrollItem.Data { rowId = i, userLevel = userLevel, horseUuid = horses[i].uuid });
        }
    });

    /// <summary>Portraits are taken once somebody can see them.</summary>
    protected override void OnStart() => refreshItems();
}
