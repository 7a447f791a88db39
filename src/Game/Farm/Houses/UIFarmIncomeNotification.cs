/*
 * Shows the badge when the ground's event is OpenDone; otherwise hides it and requests the cool
 * time for the event still under way.
 */
using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>The farm's income can be collected.</summary>
public class UIFarmIncomeNotification : UICoolTimeNotification
{
    public override void refresh()
    {
        base.refresh();
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.Ground) is not { } farm)
            return;

        bool isReady = farm.itemEvent == eItemEvent.OpenDone;
        setActive(isReady);
        if (!isReady)
            requestCoolTime(farm.uuid, farm.itemEvent);
    }
}
