namespace Fernhoof.Horses;

/// <summary>The run that the player can ask for; the game reads row 1.</summary>
public class PlayWithAccelerationRow : TableRow
{
    public float accelerationTime { get; private set; }
    public float accelerationValue { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        accelerationTime = toFloat(cells, ref column);
        accelerationValue = toFloat(cells, ref column);
    }
}

public class PlayWithAccelerationTable : Table<PlayWithAccelerationRow>;
