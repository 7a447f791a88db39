namespace Fernhoof.Shop;

/// <summary>An offer of the premium pass.</summary>
public class PassInAppRow : TableRow
{
    /// <summary>The level that it lifts the player to; 0: none.</summary>
    public int passLevel { get; private set; }

    public int bonusItemId { get; private set; }
    public int bonusItemCount { get; private set; }
    public int salePercent { get; private set; }
    public int nameId { get; private set; }

    /// <summary>Row of the store product table.</summary>
    public int inAppId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        passLevel = toInt(cells, ref column);
        bonusItemId = toInt(cells, ref column);
        bonusItemCount = toInt(cells, ref column);
        salePercent = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        inAppId = toInt(cells, ref column);
    }
}

public class PassInAppTable : Table<PassInAppRow>;
