namespace Fernhoof.Care;

/// <summary>How often horses can be called; the game reads row 1.</summary>
public class CallRow : TableRow
{
    public int dailyCount { get; private set; }

    /// <summary>Further calls a day after an advert.</summary>
    public int onceMoreAdCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        dailyCount = toInt(cells, ref column);
        onceMoreAdCount = toInt(cells, ref column);
    }
}

public class CallTable : Table<CallRow>;
