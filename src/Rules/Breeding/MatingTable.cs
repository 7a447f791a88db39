namespace Fernhoof.Breeding;

/// <summary>The terms of a mating for a range of mate scores.</summary>
public class MatingRow : TableRow
{
    private readonly List<float> m_horseGradeProbability = [];

    /// <summary>Not part of the range.</summary>
    public int mateScore_Min { get; private set; }

    /// <summary>Part of the range; negative: no upper end.</summary>
    public int mateScore_Max { get; private set; }

    /// <summary>Chance, from 0 to 1.</summary>
    public float mateFail { get; private set; }

    /// <summary>Minutes.</summary>
    public int horseGrowTime { get; private set; }

    public int matePrice { get; private set; }
    public int getExp { get; private set; }

    /// <summary>Kinds that the foal can be.</summary>
    public IReadOnlyList<int> horseKinds { get; private set; } = [];

    /// <summary>The odds of the foal's grade, from C to SSS.</summary>
    public IReadOnlyList<float> horseGradeProbability => m_horseGradeProbability;

    /// <summary>The best grade that the foal can reach.</summary>
    public eHorseGrade highestHorseGrade { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        mateScore_Min = toInt(cells, ref column);
        mateScore_Max = toInt(cells, ref column);
        mateFail = toFloat(cells, ref column);
        foreach (eHorseGrade grade in Enum.GetValues<eHorseGrade>().Where(grade => grade != eHorseGrade.NONE))
        {
            float probability = toFloat(cells, ref column);
            m_horseGradeProbability.Add(probability);
            if (probability > 0)
                highestHorseGrade = grade;
        }

        horseGrowTime = toInt(cells, ref column);
        matePrice = toInt(cells, ref column);
        getExp = toInt(cells, ref column);
        horseKinds = toList<int>(cells, ',', ref column) ?? [];
    }
}

public class MatingTable : Table<MatingRow>
{
    public MatingRow? findMatingRow(int score) => rows.FirstOrDefault(row =>
        row.mateScore_Min < score && (row.mateScore_Max < 0 || score <= row.mateScore_Max));
}
