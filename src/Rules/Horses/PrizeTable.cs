namespace Fernhoof.Horses;

/// <summary>How prize money raises the worth of a horse; the game reads row 1.</summary>
public class PrizeRow : TableRow
{
    /// <summary>Prize money of one step.</summary>
    public int getPrize { get; private set; }

    public int sellPriceUp { get; private set; }
    public int rentPriceUp { get; private set; }
    public int mateScore { get; private set; }

    /// <summary>The most that one parent's prizes add.</summary>
    public int mateScoreMax { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        getPrize = toInt(cells, ref column);
        sellPriceUp = toInt(cells, ref column);
        rentPriceUp = toInt(cells, ref column);
        mateScore = toInt(cells, ref column);
        mateScoreMax = toInt(cells, ref column);
    }
}

public class PrizeTable : Table<PrizeRow>
{
    public PrizeRow? findPrizeRow(int prize) => rows.FirstOrDefault(row => row.getPrize == prize);
}
