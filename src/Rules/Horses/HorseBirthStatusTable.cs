/*
 * Makes new horses from rows that bound the birth stats for a grade and preferred position.
 * createLocalHorse draws a birth row for the item's grade and lets calcStat roll stats and
 * training headroom. createLocalHorseDefault takes its stats from the player horse table and rolls
 * only the headroom, while createMateHorse leaves a foal's stats blank. These three return null
 * when a row they need is missing, and storing the new horse in a database is left to the caller.
 */
namespace Fernhoof.Horses;

/// <summary>How horses of a grade are born that like a place in the field.</summary>
public class HorseBirthStatusRow : TableRow
{
    /// <summary>An eHorseGrade value.</summary>
    public int grade { get; private set; }

    public ePreferencePosition preference { get; private set; }
    public int speed_Min { get; private set; }
    public int speed_Max { get; private set; }
    public int accel_Min { get; private set; }
    public int accel_Max { get; private set; }
    public int gallop_Min { get; private set; }
    public int gallop_Max { get; private set; }
    public int endurance_Min { get; private set; }
    public int endurance_Max { get; private set; }
    public int balance_Min { get; private set; }
    public int balance_Max { get; private set; }

    /// <summary>
    /// The constructor takes gallop before acceleration, the reverse of the table's columns. The 0
    /// is the condition, which calcStat fills in later.
    /// </summary>
    public RaceHorseStat minima => new(speed_Min, gallop_Min, accel_Min, endurance_Min, balance_Min, 0, preference);

    public RaceHorseStat maxima => new(speed_Max, gallop_Max, accel_Max, endurance_Max, balance_Max, 0, preference);

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Each read moves column on, so these lines must keep the order of the table's columns.
        grade = toInt(cells, ref column);
        preference = toEnum<ePreferencePosition>(cells, ref column);
        speed_Min = toInt(cells, ref column);
        speed_Max = toInt(cells, ref column);
        accel_Min = toInt(cells, ref column);
        accel_Max = toInt(cells, ref column);
        gallop_Min = toInt(cells, ref column);
        gallop_Max = toInt(cells, ref column);
        endurance_Min = toInt(cells, ref column);
        endurance_Max = toInt(cells, ref column);
        balance_Min = toInt(cells, ref column);
        balance_Max = toInt(cells, ref column);
    }
}

public class HorseBirthStatusTable : Table<HorseBirthStatusRow>
{
    private static GameTableHelper tables => GameTableHelper.instance;

    public List<HorseBirthStatusRow> findBirthStatusRowsList(int grade) => [.. rows.Where(row => row.grade == grade)];

    public HorseBirthStatusRow? findRow(eHorseGrade grade, ePreferencePosition preference)
    {
        // The first match wins; a pair without a row is logged when logging is active and gives
        // null.
        HorseBirthStatusRow? row = rows.FirstOrDefault(row => row.grade == (int)grade && row.preference == preference);
        if (row == null && Logx.isActive)
            Logx.error("Failed findStatusMin, horse grade {0}, preference {1}", grade, preference);

        return row;
    }

    /// <summary>Rolls the stats of a horse and, in statMax, what training can add to them.</summary>
    public void calcStat(int statusMin, HorseBirthStatusRow horse_birth, eHorseGrade grade, eHorseQuality quality,
        out RaceHorseStat stat, out RaceHorseStat statMax)
    {
        List<int> weights = GameSettings.instance.farm.calcStatProbabilities;

        // minima builds a new object at every read, so changes to stat never reach the table row.
        stat = horse_birth.minima;
        // minima carries condition 0, so the natural condition is set here; without a default row
        // it stays 0.
        stat.condition = HorseFactory.defaults?.naturalCondition ?? 0;
        HorseStatRoll.spread(stat, horse_birth.maxima, statusMin, weights);

        statMax = new RaceHorseStat();
        TrainingStatusRow? training =
            tables.getTable<TrainingStatusTable>(eTable.HorseTrainingStatus).findTrainingStatusRow((int)grade);
        // Both out values are assigned by now, so a grade without a training row leaves statMax as
        // a new, unrolled RaceHorseStat.
        if (training == null)
            return;

        // A missing grade row passes 0 as the total to spread.
        HorseStatRoll.spread(statMax, training.maxima, tables.findHorseGradeRow(grade, quality)?.trainingMax ?? 0, weights);
    }

    /// <summary>A foal whose grade, stats and favourite track are not decided before it grows up.</summary>
    public LocalMyHorse? createMateHorse(int itemId)
    {
        ItemRow? item = tables.getRow<ItemRow>(eTable.Item, itemId);
        if (item == null
            || HorseFactory.defaults is not { } defaults
            || findBirthStatusRowsList(item.grade).draw() is not { } birth)
        {
            return null;
        }

        LocalMyHorse foal = HorseFactory.create(item, new RaceHorseStat(), new RaceHorseStat());
        // create has copied the item's grade and the blank stat's preference into the foal, so the
        // overrides of grade and preferencePosition must come after it.
        foal.grade = eHorseGrade.NONE;
        foal.gender = HorseFactory.drawGender(defaults);
        foal.preferencePosition = birth.preference;
        foal.preferTrack = ePreferenceTrack.None;
        return foal;
    }

    /// <summary>A horse of a new player, from the player horse table.</summary>
    public LocalMyHorse? createLocalHorseDefault(int rowId)
    {
        HorsePlayerRow? row = tables.getRow<HorsePlayerRow>(eTable.HorsePlayerTable, rowId);
        if (row == null
            || tables.getRow<ItemRow>(eTable.Item, row.horseId) is not { } item
            || HorseFactory.defaults is not { } defaults
            || tables.findHorseGradeRow(row.grade, row.quality) is not { } gradeRow
            || tables.getTable<TrainingStatusTable>(eTable.HorseTrainingStatus).findTrainingStatusRow(item.grade) is not { } training)
        {
            return null;
        }

        RaceHorseStat stat = new(row.speed, row.gallop, row.accel, row.endurance, row.balance, defaults.naturalCondition, row.preferId);
        RaceHorseStat headroom = new();
        // Five equal weights favour no stat, unlike calcStat, which takes its weights from the
        // farm settings.
        HorseStatRoll.spread(headroom, training.maxima, gradeRow.trainingMax, [1, 1, 1, 1, 1]);

        LocalMyHorse horse = HorseFactory.create(item, stat, headroom);
        horse.gender = row.gender;
        horse.preferTrack = row.trackId;
        horse.mateChance = gradeRow.randMateCount;
        return horse;
    }

    /// <summary>
    /// A horse of an item and quality; an item that is no horse gives any horse whose grade is the number of the quality.
    /// The caller stores the quality.
    /// </summary>
    public LocalMyHorse? createLocalHorse(int itemId, eHorseQuality horseQuality)
    {
        // A quality outside D to S moves to the nearer end, so the number that may serve as a
        // grade below stays in that range.
        eHorseQuality quality = (eHorseQuality)Math.Clamp((int)horseQuality, (int)eHorseQuality.D, (int)eHorseQuality.S);
        ItemRow? item = tables.getRow<ItemRow>(eTable.Item, itemId);
        // A missing item fails this test too, since null never equals the number, and is likewise
        // replaced by a random horse item.
        if (item?.parentsType != (int)eItem.Horse)
            item = tables.getTable<ItemTable>(eTable.Item).getRandomItemTypeByGrade((int)eItem.Horse, (int)quality);

        if (item == null
            || HorseFactory.defaults is not { } defaults
            || findBirthStatusRowsList(item.grade).draw() is not { } birth
            || tables.findHorseGradeRow((eHorseGrade)item.grade, quality) is not { } gradeRow)
        {
            return null;
        }

        // Grade comes from the item finally chosen, quality from the clamped request; together
        // they picked gradeRow, whose statusMin is the total to spread over the birth stats.
        calcStat(gradeRow.statusMin, birth, (eHorseGrade)item.grade, quality, out RaceHorseStat stat, out RaceHorseStat headroom);

        LocalMyHorse horse = HorseFactory.create(item, stat, headroom);
        // randMateCount draws anew at every read, so it is read once and the result kept in the
        // horse.
        horse.mateChance = gradeRow.randMateCount;
        horse.gender = HorseFactory.drawGender(defaults);
        // Range leaves out its upper bound, so the + 1 is what lets Road be drawn.
        horse.preferTrack = (ePreferenceTrack)RandomSource.Current.Range((int)ePreferenceTrack.Grass, (int)ePreferenceTrack.Road + 1);
        return horse;
    }
}
