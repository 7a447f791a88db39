namespace Fernhoof.Horses;

/// <summary>What the makers of horses have in common.</summary>
internal static class HorseFactory
{
    /// <summary>A new horse that no database holds yet, with its stats and what training can add to them.</summary>
    public static LocalMyHorse create(ItemRow item, RaceHorseStat stat, RaceHorseStat headroom) => new()
    {
        parentsType = item.parentsType,
        childType = item.childType,
        id = item.id,
        count = 1,
        level = 1,
        name = GameTableHelper.instance.getString("horse_first_name"),
        kindId = 1,
        iconId = item.iconSpriteId,
        grade = (eHorseGrade)item.grade,
        levelExp = new LevelExp(1, 0),
        horseBio = eHorseBio.Baby,
        preferencePosition = stat.prefer,
        stat = stat.copy(),
        statSave = stat.copy(),
        statMaxSave = headroom.copy(),
    };

    public static eGender drawGender(HorseDefaultRow defaults) =>
        RandomSource.Current.Value <= defaults.male ? eGender.Male : eGender.Female;

    public static HorseDefaultRow? defaults =>
        GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1);
}
