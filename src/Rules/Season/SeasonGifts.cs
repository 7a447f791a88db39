/*
 * Hands out a pass reward by item id and reports how it went. give sends horses to giveHorse and
 * grants everything else through ItemDB. The out item is null whenever the result is not None, so
 * callers should test the error first.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Season;

/// <summary>What the pass gives: items, and horses as their table describes them.</summary>
internal static class SeasonGifts
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>No item, and a reason, when a horse finds no stall or a table lacks something.</summary>
    public static eProtocolError give(int itemId, int count, out LocalBaseItem? item)
    {
        item = null;
        if (Tables.getRow<ItemRow>(eTable.Item, itemId) is not { } row)
            return eProtocolError.FailedFindRow;
        if (row.parentsType == (int)eItem.Horse)
            return giveHorse(row, out item);

        item = getDB<ItemDB>(eDB.Item).grant(row, count);
        return eProtocolError.None;
    }

    /// <summary>
    /// Makes one horse per call. Room and table rows are checked before the horse is handed over,
    /// so a failure leaves the player's stock unchanged.
    /// </summary>
    private static eProtocolError giveHorse(ItemRow itemRow, out LocalBaseItem? item)
    {
        item = null;
        var farmDB = getDB<FarmDB>(eDB.Farm);
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var full = StableRules.checkRoom(horseDB, farmDB);
        if (full != eProtocolError.None)
            return full;

        var row = Tables.getRow<PassRewardHorseRow>(eTable.PassRewardHorse, itemRow.id);
        var horse = row is null
            ? null
            : Tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(itemRow.id, row.horseQuality);
        if (row is null || horse is null)
            return eProtocolError.FailedFindRow;

        horse.makeGiftHorse(farmDB.getFarmUuid());
        horse.itemEvent = eItemEvent.Condition;
        horse.birthPlace = eHorseBirthPlace.Shop;
        // The pass table has the last word on these traits, so they are set after makeGiftHorse.
        horse.quality = row.horseQuality;
        horse.grade = row.horseGrade;
        horse.mateChance = row.mateCount;
        horse.preferTrack = row.preferenceTrack;
        // Ownership is taken last, when the horse is complete.
        horseDB.own(getDB<ItemDB>(eDB.Item), horse);
        item = horse;
        return eProtocolError.None;
    }

    /// <summary>
    /// Stores are found by the enum member's name, so renaming an eDB member changes the key.
    /// </summary>
    private static T getDB<T>(eDB db) where T : LocalDB => LocalServer.instance.getDB<T>(db.ToString());
}
