namespace Fernhoof.Horses;

/// <summary>Names that the game gave to horses. They are the player's own words once he has changed them.</summary>
public static class GivenNames
{
    /// <summary>Ids of the pool in random order. Names that the player's own horses have are left out: nobody could tell them apart.</summary>
    public static int[] draw()
    {
        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        int[] ids = names.getRandIds();
        if (LocalServer.isNullInstance())
            return ids;

        HashSet<string> taken = [.. LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().Select(static horse => horse.name)];
        int[] free = [.. ids.Where(id => names.getRow<HorseNamePoolRow>(id) is { } row && !taken.Contains(row.name))];
        return free.Length > 0 ? free : ids;
    }

    /// <summary>Finds the horses that still have such a name. The answer gives it to them in the language then spoken.</summary>
    public static Action find(HorseDB horseDB)
    {
        var names = GameTableHelper.instance.getRowList<HorseNamePoolRow>(eTable.HorseNamePoolTable);
        var given = new List<(LocalMyHorse horse, HorseNamePoolRow row)>();
        foreach (LocalMyHorse horse in horseDB.horses.getHorses().Concat(horseDB.offers.getHorses()))
        {
            if (names.FirstOrDefault(row => row.name == horse.name) is not { } row)
                continue;

            given.Add((horse, row));
            GameTableHelper.instance.setOrigin(horse.name, row.name);
        }

        return () => given.ForEach(static named => named.horse.name = named.row.name);
    }
}
