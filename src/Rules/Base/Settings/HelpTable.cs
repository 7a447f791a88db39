/*
 * Reads help entries from a table, each a title id with the text ids of its pages.
 */
namespace Fernhoof.Base;

public class HelpRow : TableRow
{
    public int titleId { get; private set; }

    /// <summary>Texts of the pages.</summary>
    public IReadOnlyList<int> contentIds { get; private set; } = [];

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        titleId = toInt(cells, ref column);
        // A cell "11,12" gives two pages in that order; a null result becomes an empty list.
        contentIds = toList<int>(cells, ',', ref column) ?? [];
    }

    public IEnumerator<int> getContentEnumerator() => contentIds.GetEnumerator();
}

public class HelpTable : Table<HelpRow>;
