using Fernhoof.Farm;
using Fernhoof.Items;

namespace Fernhoof.Season;

/// <summary>Chests that stand in no place were given and never opened: the game was ended before, or no window showed them.</summary>
public static class LostChests
{
    /// <summary>They wait among the presents from now on.</summary>
    public static void makePresents(FarmDB farmDB, ItemDB itemDB, SeasonPassDB passDB)
    {
        List<LocalSlot> places = BoxRules.findBoxHouse(farmDB)?.slotList ?? [];
        foreach (LocalBaseItem chest in itemDB.findItems((int)eItem.Box).Where(chest => !places.Exists(place => place.horseUuid == chest.uuid)))
        {
            passDB.presents.AddRange(Enumerable.Range(0, (int)chest.count).Select(_ => new LocalSeasonPresent(chest.id, 1)));
            itemDB.delete(chest.uuid);
        }
    }
}
