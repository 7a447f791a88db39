namespace Fernhoof.Farm;

/// <summary>One grade of items that a chest can hold.</summary>
public class ItemBoxGradeRow : TableRow
{
    public int boxId { get; private set; }
    public int itemGrade { get; private set; }

    /// <summary>The pool, together with the grade.</summary>
    public int itemRandGroup { get; private set; }

    /// <summary>Weight of the grade; 0 or less: never.</summary>
    public float gradeRand { get; private set; }

    /// <summary>Share of the chest's items, in percent.</summary>
    public int itemTotalRate { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        boxId = toInt(cells, ref column);
        itemGrade = toInt(cells, ref column);
        itemRandGroup = toInt(cells, ref column);
        gradeRand = toFloat(cells, ref column);
        itemTotalRate = toInt(cells, ref column);
    }
}

public class ItemBoxGradeTable : Table<ItemBoxGradeRow>
{
    public List<ItemBoxGradeRow> findItemBoxGradeRows(int id) => [.. rows.Where(row => row.boxId == id)];
}
