/*
 * Checks that the tables of horses, breeding and training fit each other: each grade has horses
 * and birth values, each horse has a coat, and each mating can lead to a foal. Check runs the
 * parts in turn, and every broken rule goes to the TableCheck as a fault without stopping the
 * rest. The parts keep no state between them; they share the list of real grades, HasHorse and
 * IsPotential. Many rules compare a value that may be null, and such a comparison is false, so a
 * missing row is reported by the same rule as a wrong value.
 */
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Horses;
using Fernhoof.Training;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Horses, breeding and training.</summary>
internal static class HorseRules
{
    /// <summary>
    /// NONE is taken out, since the loops over this list demand rows for each grade in it.
    /// </summary>
    private static readonly eHorseGrade[] s_grades = [.. Enum.GetValues<eHorseGrade>().Where(grade => grade != eHorseGrade.NONE)];

    public static void Check(TableCheck check)
    {
        Grades(check);
        Births(check);
        Coats(check);
        StartingHorses(check);
        Mating(check);
        Potentials(check);
        Names(check);
        Conditions(check);
    }

    /// <summary>
    /// Without kinds, a horse of the grade is enough whatever its kind; with them, its childType
    /// must be among them. Grades asks the first way, Mating the second.
    /// </summary>
    public static bool HasHorse(TableCheck check, int grade, IEnumerable<int>? kinds = null) => check.Rows<ItemRow>(eTable.Item).Any(item =>
        item.parentsType == (int)eItem.Horse && item.grade == grade && (kinds == null || kinds.Contains(item.childType)));

    private static void Grades(TableCheck check)
    {
        foreach (eHorseGrade grade in s_grades)
        {
            check.Require(HasHorse(check, (int)grade), eTable.Item, $"There is no horse of grade {grade}.");
            foreach (eHorseQuality quality in Enum.GetValues<eHorseQuality>())
            {
                // Exactly one: a missing pair and a doubled one both fail, because findRow looks a
                // row up by grade and quality.
                check.Require(check.Rows<HorseGradeRow>(eTable.HorseGrade).Count(row => row.grade == (int)grade && row.quality == quality) == 1,
                    eTable.HorseGrade, $"There must be one row for grade {grade}, quality {quality}.");
            }
        }

        HashSet<int> potentialTypes = [.. check.Rows<HorsePotentialRow>(eTable.HorsePotential).Select(row => row.potentialType)];
        foreach (HorseGradeRow row in check.Rows<HorseGradeRow>(eTable.HorseGrade))
        {
            // The pattern wants exactly two numbers with the first above 0, and only then are they
            // compared: 2, 5 passes, while 5, 2 and 0, 3 and a lone 2 fail.
            check.Require(
                row.mateCounts is [> 0, _] && row.mateCounts[0] <= row.mateCounts[1],
                row, "It needs the fewest and the most mate chances.", "mateCounts");
            check.Require(row.mateScore >= 1, row, "Without a score no mating row fits.", "mateScore");
            check.Require(row.potentialCount is >= 0 and <= 4, row, "Horses have at most 4 potential slots.", "potentialCount");
            check.Require(
                potentialTypes.Contains(row.potentialType),
                row, $"There are no potentials of type {row.potentialType}.", "potentialType");
            check.Require(
                row.conditionTime > 0 && row.mateTime > 0 && row.trainingTime > 0 && row.rentTime > 0,
                row, "All times must be above 0.", "conditionTime");
        }

        IReadOnlyList<HorseQualityRow> qualities = check.Rows<HorseQualityRow>(eTable.HorseQuality);
        // The order of the rows counts too, not only which ids there are.
        check.Require(
            qualities.Select(row => row.id).SequenceEqual([1, 2, 3, 4, 5]),
            eTable.HorseQuality, "The rows must be 1 to 5, from low to high.");
        // Summed as long, so that absurdly large cells give a wrong sum and not an overflow.
        check.Require(qualities.Sum(row => (long)row.percentage) == 100, eTable.HorseQuality, "The percentages must sum to 100.");
    }

    private static void Births(TableCheck check)
    {
        HorseGradeTable grades = check.Table<HorseGradeTable>(eTable.HorseGrade);
        foreach (eHorseGrade grade in s_grades)
        {
            foreach (ePreferencePosition position in Enum.GetValues<ePreferencePosition>())
            {
                check.Require(check.Rows<HorseBirthStatusRow>(eTable.HorseBirthStatus).Any(row => row.grade == (int)grade && row.preference == position),
                    eTable.HorseBirthStatus, $"Grade {grade}, position {position} is missing.");
            }

            TrainingStatusRow? training = check.Rows<TrainingStatusRow>(eTable.HorseTrainingStatus).FirstOrDefault(row => row.grade == (int)grade);
            // The training maxima must have room for the trainingMax of quality S. If either row
            // is missing the comparison is false.
            check.Require(training?.maxima.totalStat >= grades.findRow(grade, eHorseQuality.S)?.trainingMax, eTable.HorseTrainingStatus,
                $"Grade {grade} is missing, or its maxima sum to less than the trainingMax of its best quality.");
        }

        HorseDefaultRow? defaults = check.Single<HorseDefaultRow>(eTable.HorseDefault);
        foreach (HorseBirthStatusRow row in check.Rows<HorseBirthStatusRow>(eTable.HorseBirthStatus))
        {
            RaceHorseStat min = row.minima, max = row.maxima;
            // The lowest roll must not exceed what the lowest quality, D, begins with: if
            // statusMin is 100, minima that sum to 101 fail.
            check.Require(
                min.totalStat <= grades.findRow((eHorseGrade)row.grade, eHorseQuality.D)?.statusMin,
                row, "The minima sum to more than the statusMin of the lowest quality.");
            // At the other end, the maxima together must be able to reach the statusMin of quality
            // S.
            check.Require(
                max.totalStat >= grades.findRow((eHorseGrade)row.grade, eHorseQuality.S)?.statusMin,
                row, "The maxima sum to less than the statusMin of the best quality.");
            foreach (eTraining stat in Enum.GetValues<eTraining>().Where(stat => stat != eTraining.None))
            {
                check.Require(
                    min.getStat(stat) >= 1 && min.getStat(stat) <= max.getStat(stat),
                    row, $"{stat} must start at 1 or more and not end below that.");
                // Strictly below: with 200 in the default horse, a maximum of 199 passes and 200
                // does not. Without a default row each stat fails.
                check.Require(
                    max.getStat(stat) < defaults?.stat.getStat(stat),
                    row, $"{stat} leaves no room below the full scale of the default horse.");
            }
        }

        // The count catches a missing type, which comparing ids with types alone would not show.
        IReadOnlyList<TrainingRow> trainings = check.Rows<TrainingRow>(eTable.Training);
        check.Require(
            trainings.Count == 5 && trainings.All(row => row.id == (int)row.type),
            eTable.Training, "There must be one row for each type, 1 to 5, with the type as its id.");
    }

    private static void Coats(TableCheck check)
    {
        // A coat row carries the same id as the horse item it belongs to.
        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item).Where(item => item.parentsType == (int)eItem.Horse))
            check.Require(check.Find<HorseTotalRow>(eTable.HorseTotalTable, item.id) != null, item, "The horse has no coat.");

        foreach (HorseTotalRow row in check.Rows<HorseTotalRow>(eTable.HorseTotalTable))
            check.Require(Color.TryParse(row.furHexcoded, out _), row, $"'{row.furHexcoded}' is no colour.", "furHexcoded");
    }

    private static void StartingHorses(TableCheck check)
    {
        IReadOnlyList<HorsePlayerRow> horses = check.Rows<HorsePlayerRow>(eTable.HorsePlayerTable);
        // The first two rows are fixed in id, gender and order; rows after them are free.
        check.Require(
            horses is [{ id: 1, gender: eGender.Female }, { id: 2, gender: eGender.Male }, ..],
            eTable.HorsePlayerTable, "A new player gets row 1, a mare, and row 2, a stallion.");
        foreach (HorsePlayerRow row in horses)
        {
            // A horseId that has no item also ends here, as null equals no grade.
            check.Require(
                check.Find<ItemRow>(eTable.Item, row.horseId)?.grade == (int)row.grade,
                row, "The grade differs from that of the item.", "grade");
            check.Require(row.quality == eHorseQuality.D, row, "New horses are saved with quality D (1).", "quality");
        }

        foreach (HorseSpecialRow row in check.Rows<HorseSpecialRow>(eTable.HorseSpecialTable))
        {
            check.Require(
                row.minima.totalStat > 0 && row.maxima.totalStat >= row.minima.totalStat,
                row, "Each stat needs a value and a maximum.");
            // What a horse can still learn is the gap between its two sums: minima of 300 and
            // maxima of 380 leave 80, which must lie within the min and max of its training.
            int learnable = row.maxima.totalStat - row.minima.totalStat;
            check.Require(
                row.training.min <= learnable && learnable <= row.training.max,
                row, $"The offer promises another training: the stats leave {learnable} points to learn.", "train");
            // Closed slots are passed over, so their buff type may be anything.
            check.Require(
                row.potens.All(slot => slot.isClose || IsPotential((int)slot.buffType)),
                row, "Potentials have the buff types 27 to 31.", "potentialTypes");
        }
    }

    private static void Mating(TableCheck check)
    {
        IReadOnlyList<MatingRow> rows = check.Rows<MatingRow>(eTable.Mating);
        // The pattern proves that there is a first row before rows[^1] is read, so an empty table
        // gives a fault and not an exception.
        check.Require(
            rows is [{ mateScore_Min: <= 0, mateFail: 0 }, ..] && rows[^1].mateScore_Max < 0,
            eTable.Mating, "The scores begin at 0 with a mating that cannot fail, and the last row has no upper end (-1).");
        for (int i = 0; i < rows.Count; i++)
        {
            MatingRow row = rows[i];
            // The first row has none before it, so the test on i must come first. If a row ends at
            // 40, the next must begin at 40: gaps and overlaps both fail.
            check.Require(
                i == 0 || row.mateScore_Min == rows[i - 1].mateScore_Max,
                row, "The scores must begin where the row before ends.", "mateScore_Min");
            // The odds are fractions in floating point, whose sum may miss 1 by a hair; hence the
            // small tolerance.
            check.Require(Math.Abs(row.horseGradeProbability.Sum() - 1) < 0.001f, row, "The odds of the grades must sum to 1.");
            check.Require(
                row.mateFail is >= 0 and < 1 && row.horseGrowTime > 0,
                row, "It must be able to succeed, and the foal needs time.", "mateFail");
            // Here a horse of the kind may have any grade; the loop below also asks for the grade.
            foreach (int kind in row.horseKinds)
                check.Require(check.HasItem(eItem.Horse, kind), row, $"No horse is of kind {kind}.", "horseKinds");

            // The place in the list is the grade less one. With odds of 0.7, 0.3, 0 there must be
            // horses of grades 1 and 2 among the kinds of this row; grade 3 is never drawn and
            // needs none.
            for (int grade = 1; grade <= row.horseGradeProbability.Count; grade++)
                check.Require(
                    row.horseGradeProbability[grade - 1] <= 0 || HasHorse(check, grade, row.horseKinds),
                    row, $"No horse of grade {grade} has one of these kinds.", "horseKinds");
        }

        check.Require(
            check.Single<PrizeRow>(eTable.Prize) is { getPrize: > 0 },
            eTable.Prize, "A step needs prize money above 0.");
    }

    private static void Potentials(TableCheck check)
    {
        foreach (HorsePotentialRow row in check.Rows<HorsePotentialRow>(eTable.HorsePotential))
            check.Require(
                IsPotential(row.buffType) && row.buffValue > 0,
                row, "Potentials have the buff types 27 to 31 and a value.", "buffType");
    }

    /// <summary>
    /// Tests a range, so every value between the two ends counts as a potential.
    /// </summary>
    private static bool IsPotential(int buff) => buff is >= (int)eBuff.PotentialSpeed and <= (int)eBuff.PotentialConner;

    private static void Names(TableCheck check)
    {
        IReadOnlyList<HorseNamePoolRow> names = check.Rows<HorseNamePoolRow>(eTable.HorseNamePoolTable);
        check.Require(names.Count >= 12, eTable.HorseNamePoolTable, "A race needs 12 names.");
        // Ids must follow the position in the table: the fifth row has id 5.
        for (int i = 0; i < names.Count; i++)
            check.Require(names[i].id == i + 1 && names[i].name.Length > 0, names[i], "Names count from 1 without a gap.");

        // Each member but None must have a row whose id is its number.
        foreach (eHorseAnimation animation in Enum.GetValues<eHorseAnimation>().Where(animation => animation != eHorseAnimation.None))
            check.Require(
                check.Find<HorseAnimationRow>(eTable.HorseAnimation, (int)animation) != null,
                eTable.HorseAnimation, $"{animation} ({(int)animation}) is missing.");
    }

    private static void Conditions(TableCheck check)
    {
        ConditionTable table = check.Table<ConditionTable>(eTable.ConditionTable);
        // Tries every whole condition, both ends included, so a gap between two bands shows up as
        // one fault for each value in it.
        for (int condition = 0; condition <= 100; condition++)
            check.Require(
                table.findConditionRow(condition) != null,
                eTable.ConditionTable, $"No band holds condition {condition}.");

        // If no band holds 100 this is reported as well, since null is not 0.
        check.Require(
            table.findConditionRow(100)?.statusMinus == 0,
            eTable.ConditionTable, "A horse in full condition must lose nothing.");
    }
}
