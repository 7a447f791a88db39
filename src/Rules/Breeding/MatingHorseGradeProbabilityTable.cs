/*
 * Works out which grades a foal of two given grades can get, and how likely each is.
 * getProbabilities picks the rows within reach of the parents and scales their weights to a sum of
 * 1. Matings with a hired stud use these odds for the foal, and draw picks one grade by them.
 */
namespace Fernhoof.Breeding;

public class MatingHorseGradeProbabilityRow : TableRow
{
    public eHorseGrade grade { get; private set; }

    /// <summary>Weight; in percent in the file.</summary>
    public float probability { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        grade = toEnum<eHorseGrade>(cells, ref column);
        // A cell of 25 becomes 0.25.
        probability = toInt(cells, ref column) / 100f;
    }
}

public class MatingHorseGradeProbabilityTable : Table<MatingHorseGradeProbabilityRow>
{
    /// <summary>The chances of the foal's grade: from one below the lower parent to one above the higher one.</summary>
    public Dictionary<eHorseGrade, float> getProbabilities(eHorseGrade grade1, eHorseGrade grade2)
    {
        // Both ends are held within C and SSS: two parents of grade C reach from C to the grade
        // above it.
        eHorseGrade low = (eHorseGrade)Math.Max(Math.Min((int)grade1, (int)grade2) - 1, (int)eHorseGrade.C);
        eHorseGrade high = (eHorseGrade)Math.Min(Math.Max((int)grade1, (int)grade2) + 1, (int)eHorseGrade.SSS);

        List<MatingHorseGradeProbabilityRow> grades = [.. rows.Where(row => low <= row.grade && row.grade <= high)];
        // Dividing by the total makes up for grades out of reach: weights of 0.3 and 0.1 become
        // 0.75 and 0.25. If nothing has weight, the result is empty, which avoids a division by
        // zero.
        float total = grades.Sum(row => row.probability);
        return total <= 0
            ? []
            : grades.GroupBy(row => row.grade).ToDictionary(grade => grade.Key, grade => grade.Sum(row => row.probability) / total);
    }

    public eHorseGrade draw(eHorseGrade grade1, eHorseGrade grade2)
    {
        ProbabilityHelper.Selector selector = new();
        foreach ((eHorseGrade grade, float probability) in getProbabilities(grade1, grade2))
            selector.add((int)grade, probability);

        return (eHorseGrade)selector.selectId();
    }
}
