using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>What follows when the player wants to end at once what a horse is doing. All views of horses lead here.</summary>
public static class HorseSkips
{
    /// <summary>Shortens the timer, or cures the horse.</summary>
    public static void openTimeReduceWindow(string uuid, eResource window, Action<eItemEvent, object?>? callback) =>
        GameUIHelper.getInstance().openOnTop<UIWindow>(new UIHorseTimeReduceWindowData
        {
            resourceId = window,
            posLayer = eUIPos.MiddleTop,
            isInactiveCurrent = false,
            itemUuid = uuid,
            cbReturnHorseEvent = callback,
        });

    /// <summary>True when a foal finds room as a grown horse. Otherwise the player is told, and shown the way to more room.</summary>
    /// <param name="textCode">What he is told.</param>
    /// <param name="onBuilt">Goes on with what he was about to do, once he has built a stall for it.</param>
    public static bool checkRoom(string textCode = "system_horse_slotmax", Action? onBuilt = null)
    {
        if (ItemHelper.instance.checkHorseHouseAvailable())
            return true;

        if (ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is { } house)
            FarmHorseController.getInstance().openHorseMsgBox(house.uuid, textCode, onBuilt);
        return false;
    }

    /// <summary>A foal that is ready becomes a grown horse. It may be reached through its mother.</summary>
    public static void growUp(LocalMyHorse horse)
    {
        if (checkRoom(onBuilt: () => growUp(horse)))
            FarmHorseController.getInstance().requestGrowUpDone(horse.horseBio == eHorseBio.Adult ? horse.foalId : horse.uuid);
    }
}
