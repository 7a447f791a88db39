using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Base;

/// <summary>What ends and skips of a horse's activities have in common.</summary>
public static class HorseActivities
{
    /// <param name="horse">Who worked for it.</param>
    /// <param name="itemDB">Gets the gold.</param>
    /// <param name="share">Of the whole time, 0 to 1.</param>
    public static LocalBaseItem payRent(LocalMyHorse horse, ItemDB itemDB, double share = 1d) =>
        itemDB.addCurrency(eCurrency.Gold, (int)((HorsePrices.findRentPrice(horse) ?? 0) * share));

    /// <summary>The helper who looks after a horse is busy with what the horse does.</summary>
    /// <returns>The helper's uuid; empty without one.</returns>
    public static string tellNpc(FarmDB farmDB, LocalMyHorse horse)
    {
        if (farmDB.farms.findNpcWithHorseId(horse.uuid) is not { } npc)
            return "";

        npc.itemEvent = horse.itemEvent;
        return npc.uuid;
    }

    /// <summary>Gives the horse's place in the training house free.</summary>
    public static void leaveTraining(FarmDB farmDB, LocalMyHorse horse)
    {
        var room = farmDB.farms.findBuildingWithType((int)eFarmHouse.Trainning);
        if (room?.slotList.Find(slot => slot.horseUuid == horse.uuid) is { } slot)
            slot.horseUuid = "";
    }
}
