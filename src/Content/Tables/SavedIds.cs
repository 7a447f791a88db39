using System.Globalization;

namespace Fernhoof.Content.Tables;

/// <summary>
/// The ids that players' saved farms hold. A row whose id changes takes from them what they own, and no table can tell: so a
/// list beside the tables remembers each id that was ever given out.
/// </summary>
public static class SavedIds
{
    public const string FileName = "saved-ids.tsv";

    public static void Check(IEnumerable<TableSource> tables, AssetBuild build)
    {
        TsvFile list = TsvFile.Read(build.ContentPath(FileName), build);
        foreach (TsvLine line in list.Lines)
        {
            if (tables.FirstOrDefault(table => table.Name == line.Cells[0]) is not { } table || table.Header.ToList().IndexOf(line.Cells[1]) is var column && column < 0)
            {
                build.Fault(list.Fault(line, 0, $"There is no column '{line.Cells[1]}' in a table '{line.Cells[0]}'."));
                continue;
            }

            HashSet<int> missing = [.. Read(line.Cells[2])], known = [.. missing];
            int listed = known.Count;
            foreach (SourceRow row in table.Rows)
            {
                int id = int.Parse(row.Cells[column], CultureInfo.InvariantCulture);
                missing.Remove(id);
                if (known.Add(id))
                    build.Fault(row.Fault(column, $"The {line.Cells[1]} {id} is not in {FileName}. Add it there when the row is new. Saved farms hold the old number of a row that you have renumbered: give it back."));
            }

            // Of a row that was renumbered the new id is enough.
            foreach (int id in known.Count == listed ? missing : [])
                build.Fault(list.Fault(line, 2, $"{table.Name} has no {line.Cells[1]} {id} any more, but saved farms hold it."));
        }
    }

    /// <summary>"1-3,7" stands for 1, 2, 3 and 7.</summary>
    private static IEnumerable<int> Read(string ids) => ids.Split(',').SelectMany(static part =>
    {
        int[] ends = [.. part.Split('-').Select(static end => int.Parse(end, CultureInfo.InvariantCulture))];
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    });
}
