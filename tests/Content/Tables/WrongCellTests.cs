/*
 * Reads all tables once, then for each case swaps one row for a wrong one and checks the whole set
 * again. A changed table has to go to two places: into the game's registry through load, and into
 * the list of sources that check hands to the rules. The sources that were read stay as they were,
 * because change works on copies, and the registry gets its table back after each case.
 */
using Fernhoof.Base;
using Fernhoof.Content;
using Fernhoof.Content.Tables;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>
/// Each rule of the tables notices a cell that breaks it. <c>WrongCells.tsv</c> has a row for each: which cell, the wrong
/// value, and what the build says, several messages with a bar between them. Columns that must all be wrong are joined by a plus.
/// </summary>
public class WrongCellTests
{
    private static readonly string s_folder = Path.Combine(SourceTree.Root, "content");

    /// <summary>
    /// Filled once and shared by all cases, which is why nothing may write to its tables or rows.
    /// </summary>
    private List<TableSource> m_sources = null!;

    [OneTimeSetUp]
    public void readTables()
    {
        ShippedTables.load();
        AssetBuild build = new(s_folder, "");
        TextSource texts = TextSource.Read(build.ContentFiles("strings", "*.tsv"), build.ContentFiles("strings/languages", "*.tsv"), build);
        m_sources = TableStep.ReadSources(build.ContentFiles("tables", "*.tsv"), texts, build);
        // The start must be free of faults. Otherwise a fault that was there before could pass for
        // the one a case expects.
        Assert.That(check(m_sources), Is.Empty, "nothing is wrong yet");
    }

    [TestCaseSource(nameof(cases))]
    public void isNoticed(string table, string row, string column, string value, string faults)
    {
        int place = m_sources.FindIndex(source => source.Name == table);
        GameTable kind = GameTables.all.First(each => each.name == table);
        TableSource wrong = change(m_sources[place], row, column.Split('+'), value);
        try
        {
            load(kind, wrong);
            string[] told = check([.. m_sources[..place], wrong, .. m_sources[(place + 1)..]]);
            // It is enough that some message contains the expected piece. Further faults are
            // allowed, since one wrong cell can break several rules.
            foreach (string fault in faults.Split(" | "))
                Assert.That(told, Has.Some.Contains(fault));
        }
        finally
        {
            // The registry outlives the case, so the unchanged table is loaded again even if an
            // assertion failed.
            load(kind, m_sources[place]);
        }
    }

    /// <summary>
    /// The first line holds the headings. The others need exactly five cells with tabs between
    /// them, one for each parameter of the test.
    /// </summary>
    private static IEnumerable<TestCaseData> cases() =>
        File.ReadLines(Path.Combine(SourceTree.Root, "tests/Content/Tables/WrongCells.tsv")).Skip(1).Select(static line => new TestCaseData([.. line.Split('\t')]));

    private static void load(GameTable kind, TableSource source)
    {
        ITable table = kind.create();
        table.loadText(source.ToText());
        GameTableHelper.instance.add((int)kind.key, table);
    }

    /// <summary>
    /// A new build for each call starts with an empty list of faults, so none is carried over from
    /// the case before.
    /// </summary>
    private static string[] check(List<TableSource> sources)
    {
        AssetBuild build = new(s_folder, "");
        TableCheck.Run(sources, build);
        return [.. build.Faults.Select(static fault => fault.Message)];
    }

    /// <summary>
    /// The row is found by its id in cell 0, and an unknown id throws. A column that is not in the
    /// header changes nothing, and the case then fails because its fault does not appear.
    /// </summary>
    private static TableSource change(TableSource source, string id, string[] columns, string value)
    {
        SourceRow[] rows = [.. source.Rows];
        int row = Array.FindIndex(rows, row => row.Cells[0] == id);
        rows[row] = rows[row] with { Cells = [.. rows[row].Cells.Select((cell, i) => columns.Contains(source.Header[i]) ? value : cell)] };
        return source with { Rows = rows };
    }
}
