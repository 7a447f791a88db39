namespace Fernhoof;

/// <summary>Names that the game gave to horses. They are the player's own words once he has changed them.</summary>
public static class GivenNames
{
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
