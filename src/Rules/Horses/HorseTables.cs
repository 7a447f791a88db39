namespace Fernhoof.Horses;

/// <summary>What is asked of the tables about horses.</summary>
public static class HorseTables
{
    extension(GameTableHelper tables)
    {
        public HorseGradeRow? findHorseGradeRow(eHorseGrade grade, eHorseQuality quality) =>
            tables.getTable<HorseGradeTable>(eTable.HorseGrade).findRow(grade, quality);

        public HorseGradeRow? findHorseGradeRow(LocalMyHorse horse) => tables.findHorseGradeRow(horse.grade, horse.quality);
    }
}
