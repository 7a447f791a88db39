using System.Globalization;

namespace Fernhoof.Content.Tables;

/// <summary>
/// The ids that players' saved farms hold. A row whose id changes takes from them what they own, and no table can tell: so a
/// list beside the tables remembers each id that was ever given out.
/// </summary>
public static class SavedIds
{
    public const string FileName = "saved-ids.tsv";

    public static void Check(IReadOnlyCollection<TableSource> tables, AssetBuild build)
    {
        TsvFile list = TsvFile.Read(build.ContentPath(FileName), build);
        foreach (TsvLine line in list.Lines)
        {
            (string name, string column) = (line.Cells[0], line.Cells[1]);
            if (tables.FirstOrDefault(table => table.Name == name) is not { } table || table.Header.ToList().IndexOf(column) is var cell && cell < 0)
                build.Fault(list.Fault(line, 0, $"There is no column '{column}' in a table '{name}'."));
            else if (Read(line.Cells[2]) is not { } saved)
                build.Fault(list.Fault(line, 2, $"'{line.Cells[2]}' is no list of ids such as 1-3,7."));
            else
                Compare(list, line, saved, table, cell, build);
        }
    }

    private static void Compare(TsvFile list, TsvLine line, HashSet<int> saved, TableSource table, int cell, AssetBuild build)
    {
        ILookup<int, SourceRow> rows = table.Rows.ToLookup(row => int.Parse(row.Cells[cell], CultureInfo.InvariantCulture));
        int[] gone = [.. saved.Where(id => !rows.Contains(id))];
        IGrouping<int, SourceRow>[] added = [.. rows.Where(row => !saved.Contains(row.Key))];
        string column = table.Header[cell];
        foreach (IGrouping<int, SourceRow> row in added)
        {
            build.Fault(row.First().Fault(cell, gone.Length == 0
                ? $"The {column} {row.Key} is new: write ,{row.Key} at the end of line {line.Number} of {FileName}, too."
                : $"The {column} {row.Key} is new, and {string.Join(", ", gone)} is gone, which saved farms hold. Give the row its old {column} back."));
        }

        // Of a row that was renumbered the new id is enough.
        foreach (int id in added.Length == 0 ? gone : [])
            build.Fault(list.Fault(line, 2, $"{table.Name} has no {column} {id} any more, but saved farms hold it. Put the row back."));
    }

    /// <summary>"1-3,7" stands for 1, 2, 3 and 7. Null when it is written in another way.</summary>
    private static HashSet<int>? Read(string ids)
    {
        HashSet<int> read = [];
        foreach (string part in ids.Split(','))
        {
            string[] ends = part.Split('-');
            if (!int.TryParse(ends[0], CultureInfo.InvariantCulture, out int first) || !int.TryParse(ends[^1], CultureInfo.InvariantCulture, out int last) || last < first)
                return null;

            read.UnionWith(Enumerable.Range(first, last - first + 1));
        }

        return read;
    }
}
