/*
 * Reads the promotion's link and screenshot ids from a table row.
 */
namespace Fernhoof.Shop;

/// <summary>What the promotion of the desktop edition shows.</summary>
public class CorvantaSteamRow : TableRow
{
    private readonly List<int> m_screenShotIds = [];

    public string steamUrl { get; private set; } = "";
    public IReadOnlyList<int> screenShotIds => m_screenShotIds;

    public int screenShotIdCount => screenShotIds.Count;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        steamUrl = toString(cells, ref column, false);
        // Five cells are read whatever they hold, so the list has five entries after parsing.
        for (int i = 0; i < 5; i++)
            m_screenShotIds.Add(toInt(cells, ref column));
    }

    /// <summary>
    /// An index outside the list gives 0 instead of throwing.
    /// </summary>
    public int getScreenShotId(int index) => screenShotIds.ElementAtOrDefault(index);
}

public class CorvantaSteamTable : Table<CorvantaSteamRow>;
