using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The places for chests from races. Those of the two free chests are not among them.</summary>
public class UIBoxScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        refresh();
    }

    /// <summary>Chests come and go: each place shows what lies in it now.</summary>
    public override void refresh()
    {
        List<LocalSlot> places = ItemHelper.instance.findBuildingByType(eFarmHouse.Box)?.slotList.FindAll(static slot => slot.itemEvent != eItemEvent.Lock) ?? [];
        for (int i = 0; i < places.Count; i++)
        {
            if (i < itemCount)
                getItem<UIBoxScrollItem>(i)!.setBox(places[i].horseUuid);
            else
                addItem<UIBoxScrollItem>(new UIBoxScrollItem.Data { itemUuid = places[i].horseUuid });
        }
    }
}
