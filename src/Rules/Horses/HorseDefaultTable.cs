namespace Fernhoof.Horses;

/// <summary>What all horses have in common; the game reads row 1.</summary>
public class HorseDefaultRow : TableRow
{
    /// <summary>Share of male births.</summary>
    public float male { get; private set; }

    /// <summary>Condition of a new horse.</summary>
    public int naturalCondition { get; private set; }

    public int speed_Max { get; private set; }
    public int accel_Max { get; private set; }
    public int gallop_Max { get; private set; }
    public int endurance_Max { get; private set; }
    public int balance_Max { get; private set; }

    /// <summary>1: the bonus of a track that the horse likes goes to its speed.</summary>
    public int trackBonus_StatusType { get; private set; }

    public int trackBonus_Value { get; private set; }
    public int race_Potential1 { get; private set; }
    public int race_Potential2 { get; private set; }
    public int race_Potential3 { get; private set; }
    public int race_Potential4 { get; private set; }

    /// <summary>Share of the price that a failed mating gives back.</summary>
    public float mateRefund_Gold { get; private set; }

    /// <summary>The full scale of the stat displays.</summary>
    public RaceHorseStat stat =>
        new(speed_Max, gallop_Max, accel_Max, endurance_Max, balance_Max, 0, ePreferencePosition.One);

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        male = toFloat(cells, ref column);
        naturalCondition = toInt(cells, ref column);
        speed_Max = toInt(cells, ref column);
        accel_Max = toInt(cells, ref column);
        gallop_Max = toInt(cells, ref column);
        endurance_Max = toInt(cells, ref column);
        balance_Max = toInt(cells, ref column);
        trackBonus_StatusType = toInt(cells, ref column);
        trackBonus_Value = toInt(cells, ref column);
        race_Potential1 = toInt(cells, ref column);
        race_Potential2 = toInt(cells, ref column);
        race_Potential3 = toInt(cells, ref column);
        race_Potential4 = toInt(cells, ref column);
        mateRefund_Gold = toFloat(cells, ref column);
    }
}

public class HorseDefaultTable : Table<HorseDefaultRow>
{
    public IReadOnlyList<HorseDefaultRow> findDefaultRows() => rows;
}
