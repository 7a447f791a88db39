namespace Fernhoof.Races;

/// <summary>A rival player that the game plays.</summary>
public class MultiBotProfileRow : TableRow
{
    public string name { get; private set; } = "";
    public string avatarName { get; private set; } = "";
    public string country { get; private set; } = "";

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        name = toString(cells, ref column, false);
        avatarName = toString(cells, ref column, false);
        country = toString(cells, ref column, false);
    }
}

public class MultiBotProfileTable : Table<MultiBotProfileRow>
{
    /// <summary>Somebody who is not among the others yet; anybody when all are.</summary>
    public MultiBotProfileRow? findRowRandom(params IReadOnlyCollection<string> others) =>
        rows.Where(row => !others.Contains(row.name)).ToList().draw() ?? rows.draw();
}
