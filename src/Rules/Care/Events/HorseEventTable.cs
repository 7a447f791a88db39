namespace Fernhoof.Care;

/// <summary>When horse events come; the game reads row 1.</summary>
public class HorseEventRow : TableRow
{
    /// <summary>Seconds that the player has to answer.</summary>
    public int userRespondWaitTime { get; private set; }

    /// <summary>Seconds.</summary>
    public int nextEventWaitTime { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        userRespondWaitTime = toInt(cells, ref column);
        nextEventWaitTime = toInt(cells, ref column);
    }
}

public class HorseEventTable : Table<HorseEventRow>;
