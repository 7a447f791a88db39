using Fernhoof.Items;

namespace Fernhoof.Horses;

public static class HorseTrade
{
    /// <summary>
    /// Makes a horse the player's: a horse is owned when both databases hold it under one uuid. Only then does it get
    /// its lists, whose entries remember that uuid.
    /// </summary>
    public static void own(this HorseDB horseDB, ItemDB itemDB, LocalMyHorse horse, bool isCurHorse = false)
    {
        horseDB.createHorse(horse, isCurHorse);
        horse.initList();
        itemDB.addSafe(horse);
    }

    /// <summary>Grows up a horse that comes as a present, names it and brings it to a farm.</summary>
    public static void makeGiftHorse(this LocalMyHorse horse, string farmUuid)
    {
        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        horse.horseBio = eHorseBio.Adult;
        horse.name = names?.getRandName() ?? horse.name;
        horse.levelExp = new LevelExp(1, 0);
        horse.owner = farmUuid;
        horse.itemEvent = eItemEvent.None;
        horse.subEvent = eItemEvent.None;
    }

    public static bool isOfferedInShop(this LocalMyHorse horse) => horse.itemEvent == eItemEvent.Shop;

    public static bool isAdult(this LocalMyHorse horse) => horse.horseBio == eHorseBio.Adult;
}
