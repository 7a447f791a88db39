namespace Fernhoof.Missions;

/// <summary>A player level. The row id is the level.</summary>
public class PlayerRow : TableRow
{
    public int level { get; private set; }

    /// <summary>Experience to leave the level.</summary>
    public int needExp { get; private set; }

    /// <summary>Bundle for reaching the level.</summary>
    public int rewardId { get; private set; }

    /// <summary>Horses that walk about on the farm.</summary>
    public int horseNumber { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        level = toInt(cells, ref column);
        needExp = toInt(cells, ref column);
        rewardId = toInt(cells, ref column);
        horseNumber = toInt(cells, ref column);
    }
}

public class PlayerTable : Table<PlayerRow>;
