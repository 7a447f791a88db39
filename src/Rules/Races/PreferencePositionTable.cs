namespace Fernhoof.Races;

/// <summary>Where the field of a position lies and how wide its tap bar is. The row id is the position.</summary>
public class PreferencePositionRow : TableRow
{
    public float frontFieldRange { get; private set; }
    public float backFieldRange { get; private set; }
    public float perfectPercent { get; private set; }
    public float nicePercent { get; private set; }
    public int chargeCount { get; private set; }

    /// <summary>Gap between the first and the last runner from which the position counts; 0: no such test.</summary>
    public float condition1 { get; private set; }

    /// <summary>The same between the first runner and the middle of the field.</summary>
    public float condition2 { get; private set; }

    /// <summary>The same between the last runner and the middle of the field.</summary>
    public float condition3 { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        frontFieldRange = toFloat(cells, ref column);
        backFieldRange = toFloat(cells, ref column);
        perfectPercent = toFloat(cells, ref column) * 0.01f;
        nicePercent = toFloat(cells, ref column) * 0.01f;
        chargeCount = toInt(cells, ref column);
        condition1 = toFloat(cells, ref column);
        condition2 = toFloat(cells, ref column);
        condition3 = toFloat(cells, ref column);
    }
}

public class PreferencePositionTable : Table<PreferencePositionRow>;
