namespace Fernhoof.Items;

/// <summary>The name of a bonus. Row ids equal the effect types.</summary>
public class BuffRow : TableRow
{
    public eBuff effectType { get; private set; }

    /// <summary>A text with a place for the amount.</summary>
    public int nameId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        effectType = toEnum<eBuff>(cells, ref column);
        nameId = toInt(cells, ref column);
    }
}

public class BuffTable : Table<BuffRow>
{
    public int getNameId(eBuff buffType)
    {
        BuffRow? row = rows.FirstOrDefault(row => row.effectType == buffType);
        if (row == null && Logx.isActive)
            Logx.error("Failed find buff name id, buffType {0}", buffType);

        return row?.nameId ?? 0;
    }
}
