using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A chest is open. The one that comes for a break never calls by itself.</summary>
public class UIBoxNotification : UIGameNotification
{
    private const int AdSlot = 1;

    public override void refresh()
    {
        base.refresh();
        List<LocalSlot>? slots = ItemHelper.instance.findBuildingByType(eFarmHouse.Box)?.slotList;
        string? adBoxUuid = slots?.ElementAtOrDefault(AdSlot)?.horseUuid;
        setActive(ItemHelper.instance.findItemByParentTypeWithEvent((int)eItem.Box, eItemEvent.OpenDone).Exists(box => box.uuid != adBoxUuid));
    }
}
