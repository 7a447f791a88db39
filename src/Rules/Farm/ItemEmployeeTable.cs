/*
 * Reads staff rows, each with a kind, a grade, a stat type and two values, and serves them all or
 * by kind.
 */
namespace Fernhoof.Farm;

public class ItemEmployeeRow : TableRow
{
    public int kind { get; private set; }
    public int grade { get; private set; }
    public int statType { get; private set; }
    public float value1 { get; private set; }
    public float value2 { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // Cells are read by position through the shared column index, so these lines must keep the
        // table's column order.
        kind = toInt(cells, ref column);
        grade = toInt(cells, ref column);
        statType = toInt(cells, ref column);
        value1 = toFloat(cells, ref column);
        value2 = toFloat(cells, ref column);
    }
}

public class ItemEmployeeTable : Table<ItemEmployeeRow>
{
    public IReadOnlyList<ItemEmployeeRow> findRowsList() => rows;

    /// <summary>
    /// Builds a new list on each call; an unknown kind gives an empty one.
    /// </summary>
    public List<ItemEmployeeRow> findRowsListByKind(int kind) => [.. rows.Where(row => row.kind == kind)];
}
