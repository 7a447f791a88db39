namespace Fernhoof.Breeding;

/// <summary>How often a growth item may be used on one foal.</summary>
public class GrowItemRow : TableRow
{
    public int itemId { get; private set; }

    /// <summary>The highest grade the foal can reach; 0: any.</summary>
    public int mateResultHorseGrade { get; private set; }

    public int useLimitCount { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        itemId = toInt(cells, ref column);
        mateResultHorseGrade = toInt(cells, ref column);
        useLimitCount = toInt(cells, ref column);
    }
}

public class GrowItemTable : Table<GrowItemRow>
{
    /// <summary>The first row that fits counts, so a row for one grade stands before the one for all.</summary>
    public int findUseLimitCount(eHorseGrade horseGrade, int itemId) =>
        rows.FirstOrDefault(row => row.itemId == itemId
            && (row.mateResultHorseGrade <= 0 || row.mateResultHorseGrade == (int)horseGrade))?.useLimitCount ?? 0;
}
