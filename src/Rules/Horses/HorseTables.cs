namespace Fernhoof.Horses;

/// <summary>What is asked of the tables about horses.</summary>
public static class HorseTables
{
    extension(GameTableHelper tables)
    {
        public HorseGradeRow? findHorseGradeRow(eHorseGrade grade, eHorseQuality quality) =>
            tables.getTable<HorseGradeTable>(eTable.HorseGrade).findRow(grade, quality);

        public HorseGradeRow? findHorseGradeRow(LocalMyHorse horse) => tables.findHorseGradeRow(horse.grade, horse.quality);

        /// <summary>The full scale of the abilities, where training and every display end; null without the table.</summary>
        public RaceHorseStat? findAbilityScale() => tables.getRow<HorseDefaultRow>(eTable.HorseDefault, 1)?.stat;
    }
}
