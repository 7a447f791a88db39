namespace Fernhoof.Farm;

/// <summary>What one opening of a chest gives. The row id is the item id of the chest.</summary>
public class ItemBoxRow : TableRow
{
    public int kind { get; private set; }

    /// <summary>How many grades an opening draws.</summary>
    public int getItem { get; private set; }

    /// <summary>1: the chest holds gold too.</summary>
    public int getGold { get; private set; }

    /// <summary>How many items the opening shares out over the drawn grades.</summary>
    public int itemTotal { get; private set; }

    /// <summary>Seconds.</summary>
    public int openTime { get; private set; }

    public int goldCountMin { get; private set; }

    /// <summary>Never reached.</summary>
    public int goldCountMax { get; private set; }

    public int materialId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        kind = toInt(cells, ref column);
        getItem = toInt(cells, ref column);
        getGold = toInt(cells, ref column);
        itemTotal = toInt(cells, ref column);
        openTime = toInt(cells, ref column);
        goldCountMin = toInt(cells, ref column);
        goldCountMax = toInt(cells, ref column);
        materialId = toInt(cells, ref column);
    }
}

public class ItemBoxTable : Table<ItemBoxRow>
{
    public ItemBoxRow? findItemBoxRow(int id) => rows.FirstOrDefault(row => row.id == id);
}
