namespace Fernhoof.Horses;

/// <summary>What a horse of a grade and quality is worth and how long things take it. Times are minutes.</summary>
public class HorseGradeRow : TableRow
{
    public eHorseQuality quality { get; private set; }

    /// <summary>Fewest and most mate chances of a new horse.</summary>
    public IReadOnlyList<int> mateCounts { get; private set; } = [];

    /// <summary>Sum of the five stats at birth.</summary>
    public int statusMin { get; private set; }

    /// <summary>Sum of what training can add.</summary>
    public int trainingMax { get; private set; }

    public int mateScore { get; private set; }
    public int sellPrice { get; private set; }
    public int rentPrice { get; private set; }
    public int trainingPrice { get; private set; }
    public int curePrice { get; private set; }
    public int conditionTime { get; private set; }
    public int mateTime { get; private set; }
    public int trainingTime { get; private set; }
    public int rentTime { get; private set; }

    /// <summary>Potential slots that the horse can open.</summary>
    public int potentialCount { get; private set; }

    /// <summary>The group of potentials that it draws from.</summary>
    public int potentialType { get; private set; }

    public eCurrency potential_GenerateCostType { get; private set; }
    public int potential_GenerateCost { get; private set; }

    /// <summary>An eHorseGrade value.</summary>
    public int grade { get; private set; }

    /// <summary>Drawn anew at every read.</summary>
    public int randMateCount => RandomSource.Current.Range(getMateCount(0), getMateCount(1) + 1);

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        grade = toInt(cells, ref column);
        quality = toEnum<eHorseQuality>(cells, ref column);
        mateCounts = toList<int>(cells, ',', ref column) ?? [];
        statusMin = toInt(cells, ref column);
        trainingMax = toInt(cells, ref column);
        mateScore = toInt(cells, ref column);
        sellPrice = toInt(cells, ref column);
        rentPrice = toInt(cells, ref column);
        trainingPrice = toInt(cells, ref column);
        curePrice = toInt(cells, ref column);
        conditionTime = toInt(cells, ref column);
        mateTime = toInt(cells, ref column);
        trainingTime = toInt(cells, ref column);
        rentTime = toInt(cells, ref column);
        potentialCount = toInt(cells, ref column);
        potentialType = toInt(cells, ref column);
        potential_GenerateCostType = toEnum<eCurrency>(cells, ref column);
        potential_GenerateCost = toInt(cells, ref column);
    }

    public int getMateCount(int index)
    {
        if (Logx.isActive)
            Logx.assert(index >= 0 && index < mateCounts.Count, "Invalid getMateCount index {0}", index);

        return mateCounts.ElementAtOrDefault(index);
    }
}

public class HorseGradeTable : Table<HorseGradeRow>
{
    public HorseGradeRow? findRow(eHorseGrade grade, eHorseQuality quality)
    {
        HorseGradeRow? row = rows.FirstOrDefault(row => row.grade == (int)grade && row.quality == quality);
        if (row == null && Logx.isActive)
            Logx.error("Failed findStatusMin, horse grade {0}, quality {1}", grade, quality);

        return row;
    }

    public HorseGradeRow? findRow(LocalMyHorse horse) => findRow(horse.grade, horse.quality);

    public IReadOnlyList<HorseGradeRow> findGradeRows() => rows;
}
