namespace Fernhoof.Races;

/// <summary>A recipe for runners that the game plays.</summary>
public class RaceBotRow : TableRow
{
    private readonly List<float> m_point_Perfect = [];

    /// <summary>An eHorseGrade value.</summary>
    public int horseGrade { get; private set; }

    public int training_Min { get; private set; }
    public int training_Max { get; private set; }
    public int itemGrade { get; private set; }
    public int itemLevel_Min { get; private set; }
    public int itemLevel_Max { get; private set; }
    public int jockeyGrade { get; private set; }
    public int jockeyLevel_Min { get; private set; }
    public int jockeyLevel_Max { get; private set; }
    public float speedUp { get; private set; }

    /// <summary>1: the horse likes the track.</summary>
    public int isTrackType { get; private set; }

    /// <summary>Weights of its taps: perfect, good, miss, real miss.</summary>
    public IReadOnlyList<float> point_Perfect => m_point_Perfect;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        horseGrade = toInt(cells, ref column);
        training_Min = toInt(cells, ref column);
        training_Max = toInt(cells, ref column);
        itemGrade = toInt(cells, ref column);
        itemLevel_Min = toInt(cells, ref column);
        itemLevel_Max = toInt(cells, ref column);
        jockeyGrade = toInt(cells, ref column);
        jockeyLevel_Min = toInt(cells, ref column);
        jockeyLevel_Max = toInt(cells, ref column);
        speedUp = toFloat(cells, ref column);
        isTrackType = toInt(cells, ref column);
        for (int i = 0; i < 4; i++)
            m_point_Perfect.Add(toFloat(cells, ref column));
    }
}

public class RaceBotTable : Table<RaceBotRow>
{
    /// <summary>The first row of the table when no row has the grade.</summary>
    public RaceBotRow? findRowByUserHorseGrade(int grade) => findRowByGrade([grade]);

    /// <summary>A grade that is listed twice counts twice. The first row of the table when no row has a listed grade.</summary>
    public RaceBotRow? findRowByGrade(IReadOnlyList<int> gradeList)
    {
        List<RaceBotRow> candidates = [.. gradeList.SelectMany(grade => rows.Where(row => row.horseGrade == grade))];
        return candidates.draw() ?? rows.FirstOrDefault();
    }
}
