namespace Fernhoof.Items;

/// <summary>What gear and staff do and how they look. The row id is the item id.</summary>
public class ItemEquipRow : TableRow
{
    private readonly List<int> m_statusTypes = [];
    private readonly List<float> m_statusValues = [];
    private readonly List<string> m_hexcodes = [];

    /// <summary>An eItem value: gear, staff or a buff.</summary>
    public int parentsType { get; private set; }

    public int childType { get; private set; }
    public int grade { get; private set; }

    /// <summary>The model.</summary>
    public int resourceId { get; private set; }

    /// <summary>Part of what a new player wears.</summary>
    public bool isDefault { get; private set; }

    /// <summary>Texture that the jockey wears with the item.</summary>
    public int jockeyId { get; private set; }

    /// <summary>The part of the horse model that it replaces, an eHorseItemPart.</summary>
    public int shapeType { get; private set; }

    /// <summary>One or two status type ids. The entry at the same place of the values tells how much.</summary>
    public IReadOnlyList<int> statusTypes => m_statusTypes;

    /// <summary>Always two, as fractions.</summary>
    public IReadOnlyList<float> statusValues => m_statusValues;

    /// <summary>Colours of the first and second material, or none at all.</summary>
    public IReadOnlyList<string> hexcodes => m_hexcodes;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        parentsType = toInt(cells, ref column);
        childType = toInt(cells, ref column);
        grade = toInt(cells, ref column);
        resourceId = toInt(cells, ref column);
        m_statusTypes.Add(toInt(cells, ref column));
        m_statusValues.Add(toFloat(cells, ref column));

        int secondStatusType = toInt(cells, ref column);
        if (secondStatusType != 0)
            m_statusTypes.Add(secondStatusType);

        m_statusValues.Add(toFloat(cells, ref column));
        isDefault = toBool(cells, ref column);
        jockeyId = toInt(cells, ref column);
        addColours(toString(cells, ref column, false), toString(cells, ref column, false));
        shapeType = toInt(cells, ref column);
    }

    private void addColours(string first, string second)
    {
        if (first == "0")
            return;

        m_hexcodes.Add(first);
        m_hexcodes.Add(second);
    }
}

public class ItemEquipTable : Table<ItemEquipRow>
{
    public List<ItemEquipRow> findNpcList() => [.. rows.Where(row => row.parentsType == (int)eItem.Npc)];

    public List<ItemEquipRow> findRowsListByKind(int kind) =>
        [.. rows.Where(row => row.parentsType == (int)eItem.Npc && row.childType == kind)];

    public List<ItemEquipRow> findDefaultList() => [.. rows.Where(row => row.isDefault)];
}
