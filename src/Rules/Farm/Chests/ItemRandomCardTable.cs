namespace Fernhoof.Farm;

/// <summary>A card that turns into an item of a pool. The row id is the item id of the card.</summary>
public class ItemRandomCardRow : TableRow
{
    public eRandomCard kind { get; private set; }
    public int itemGrade { get; private set; }
    public int itemRandGroup { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        kind = toEnum<eRandomCard>(cells, ref column);
        itemGrade = toInt(cells, ref column);
        itemRandGroup = toInt(cells, ref column);
    }
}

public class ItemRandomCardTable : Table<ItemRandomCardRow>;
