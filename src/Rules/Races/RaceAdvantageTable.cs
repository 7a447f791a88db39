namespace Fernhoof.Races;

/// <summary>How the other runners are eased after the player has lost a race often. The row id is the race id.</summary>
public class RaceAdvantageRow : TableRow
{
    /// <summary>Races after which it begins.</summary>
    public int userPlayCount { get; private set; }

    /// <summary>Added to the speed of the other runners for each race more, so it is negative.</summary>
    public int penaltySpeed { get; private set; }

    /// <summary>How often it is added at most.</summary>
    public int userMaxPlayCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        userPlayCount = toInt(cells, ref column);
        penaltySpeed = toInt(cells, ref column);
        userMaxPlayCount = toInt(cells, ref column);
    }
}

public class RaceAdvantageTable : Table<RaceAdvantageRow>;
