/*
 * Loads short tab-separated texts into a Table and checks which rows and cell values come out. The
 * private load method builds the table from a string, and FeedRow turns each line's cells into
 * typed properties. Its parse passes one column index by reference from call to call, so the reads
 * must stay in the order of the header.
 */
using MurvexHelper;

namespace Fernhoof.Tests;

public class TableTests
{
    [TestCase("\n")]
    [TestCase("\r\n")]
    public void readsRowsWithEitherLineEnd(string lineEnd)
    {
        // The expected ids 1, 2 and 7 show the rules: the header gives no row, a line without a
        // tab is passed over, "7" with a tab but no name counts, and the line end at the close
        // adds nothing.
        Table<FeedRow> table = load(string.Join(lineEnd,
            "id\tname\tprice\tfresh\tsizes", "1\thay\t1.5\t1\t1,2", "2\toats\t-2\t0\t3", "no tab here", "7\t", ""));

        Assert.That(table.getIds(), Is.EqualTo(new[] { 1, 2, 7 }));
        FeedRow hay = table.getRow<FeedRow>(1)!;
        Assert.That((hay.name, hay.price, hay.isFresh), Is.EqualTo(("hay", 1.5f, true)));
        Assert.That(hay.sizes, Is.EqualTo(new[] { 1, 2 }));
        Assert.That(table.getRow<FeedRow>(2)!.name, Is.EqualTo("oats"));
    }

    [Test]
    public void badCellsReadAsNothingAndNeverShiftColumns()
    {
        // In row 1 the two characters \n become a line break, while "x1", "true" and "1,,2" read
        // as 0, false and null. In row 2, 1e99 is too large for a float and reads as 0, " 1 "
        // still counts as true, and the absent fifth cell gives null.
        Table<FeedRow> table = load("header\n1\ta\\nb\tx1\ttrue\t1,,2\n2\tb\t1e99\t 1 \t");

        FeedRow bad = table.getRow<FeedRow>(1)!;
        Assert.That((bad.name, bad.price, bad.isFresh, bad.sizes), Is.EqualTo(("a\nb", 0f, false, (List<int>?)null)));
        FeedRow odd = table.getRow<FeedRow>(2)!;
        Assert.That((odd.price, odd.isFresh, odd.sizes), Is.EqualTo((0f, true, (List<int>?)null)));
    }

    [Test]
    public void firstOfTwoRowsWithOneIdIsFound()
    {
        Table<FeedRow> table = load("header\n5\tfirst\n5\tsecond");
        Assert.That((table.rowCount, table.getRow<FeedRow>(5)!.name), Is.EqualTo((2, "first")));
        Assert.That(table.getRowList(5), Has.Count.EqualTo(2));
        Assert.That(table.getRow(6), Is.Null);
    }

    private static Table<FeedRow> load(string text)
    {
        var table = new Table<FeedRow>();
        table.loadText(text);
        return table;
    }

    private sealed class FeedRow : TableRow
    {
        public string name { get; private set; } = "";

        public float price { get; private set; }

        public bool isFresh { get; private set; }

        public List<int>? sizes { get; private set; }

        public override void parse(List<string> cells, ref int column)
        {
            // The base reads the id and moves the column on, so name starts at the second cell.
            base.parse(cells, ref column);
            name = toString(cells, ref column, checkNewLine: true);
            price = toFloat(cells, ref column);
            isFresh = toBool(cells, ref column);
            sizes = toList<int>(cells, ',', ref column);
        }
    }
}
