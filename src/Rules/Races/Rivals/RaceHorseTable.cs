namespace Fernhoof.Races;

/// <summary>The runners of a race, one after the other.</summary>
public class RaceHorseRow : TableRow
{
    private readonly List<int> m_horses = [];

    /// <summary>Rows of the race bot table; 0: nobody.</summary>
    public IReadOnlyList<int> horses => m_horses;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        for (int i = 0; i < 12; i++)
            m_horses.Add(toInt(cells, ref column));
    }
}

public class RaceHorseTable : Table<RaceHorseRow>;
