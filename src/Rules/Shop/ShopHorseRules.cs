/*
 * Draws the shop's horses for a player's level and hands them to HorseDB marked as shop stock.
 * createAll takes the ShopHorseRow of the level and asks create for one horse per place, then
 * gives each a name. It only returns the list, so offer must follow to set the owner and the shop
 * state and to pass each horse to HorseDB. findOffered later reads the offers back and leaves out
 * the bundle horses by their subEvent.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Shop;

/// <summary>The horses that the shop offers. They become owned ones by another event.</summary>
public static class ShopHorseRules
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    private static LocalServer Server => LocalServer.instance;

    /// <summary>New horses for each place of the shop, not yet offered. None when the tables have no horse for a place.</summary>
    public static List<LocalMyHorse>? createAll(int userLevel, int[] nameIds)
    {
        var table = Tables.getTable<ShopHorseTable>(eTable.ShopHorse);
        if (table.getShopHorseRowData(userLevel) is not { } row)
            return null;

        var horses = new List<LocalMyHorse>();
        for (int i = 0; i < table.shopPriceTypes.Count; i++)
        {
            // One place without a horse drops the whole list, so a caller gets either a horse for
            // each place or null, never a shorter list whose indexes no longer match the places.
            if (create(row, row.horseGrades[i]) is not { } horse)
                return null;

            // The ids wrap around when there are fewer of them than places: with three ids, place
            // 3 takes nameIds[3 % 3], the first again. The array must hold at least one id, as a
            // remainder by zero throws. If the pool knows no name for the id, the horse keeps the
            // one it was created with.
            horse.name = Tables.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getName(nameIds[i % nameIds.Length]) ?? horse.name;
            horses.Add(horse);
        }

        return horses;
    }

    /// <summary>The horses of the shop's places, sold ones included; not those of bundles.</summary>
    public static List<LocalMyHorse> findOffered(HorseDB horseDB) =>
        horseDB.offers.getHorses().FindAll(horse => horse.subEvent != eItemEvent.SpecialSold);

    public static void offer(List<LocalMyHorse> horses)
    {
        var farmDB = Server.getDB<FarmDB>(nameof(eDB.Farm));
        foreach (var horse in horses)
        {
            horse.horseBio = eHorseBio.Adult;
            horse.levelExp = new LevelExp(1, 0);
            horse.owner = farmDB.getFarmUuid();
            horse.itemEvent = eItemEvent.Shop;
            // findOffered passes whatever is not SpecialSold, so this value keeps the horse among
            // those of the places.
            horse.subEvent = eItemEvent.ShopSold;
            horse.birthPlace = eHorseBirthPlace.Shop;
            Server.getDB<HorseDB>(nameof(eDB.Horse)).own(Server.getDB<ItemDB>(nameof(eDB.Item)), horse);
        }
    }

    private static LocalMyHorse? create(ShopHorseRow row, int grade)
    {
        var candidates = Tables.getTable<ItemTable>(eTable.Item).getItemTypeByGrade((int)eItem.Horse, grade, row.horseKinds);
        if (candidates.Count == 0)
            return null;

        // Needs the check for an empty list above, as there would be no index to draw from.
        var item = candidates[RandomSource.Current.Range(0, candidates.Count)];
        // Drawn before the horse exists because the birth status is looked up by item and quality
        // together; the same value is then noted on the horse.
        var quality = row.drawHorseQuality();
        var horse = Tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(item.id, quality);
        if (horse is not null)
            horse.quality = quality;

        return horse;
    }
}
