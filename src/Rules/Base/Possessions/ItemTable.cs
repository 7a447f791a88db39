namespace Fernhoof.Base;

/// <summary>One kind of thing that the player can own.</summary>
public class ItemRow : TableRow
{
    public int nameId { get; private set; }

    /// <summary>An eItem value.</summary>
    public int parentsType { get; private set; }

    /// <summary>The kind within the parents type.</summary>
    public int childType { get; private set; }

    /// <summary>The largest count that one owned record may reach.</summary>
    public int max { get; private set; }

    /// <summary>Not 0: the player holds one record and its count grows. 0: each one is a record of its own.</summary>
    public int state { get; private set; }

    /// <summary>Of horses an eHorseGrade, otherwise an eItemGrade.</summary>
    public int grade { get; private set; }

    public int iconSpriteId { get; private set; }

    /// <summary>The small icon where there is no large one.</summary>
    public int bigIconSpriteId { get; private set; }

    public int descriptionId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        toString(cells, ref column, false); // a note
        parentsType = toInt(cells, ref column);
        childType = toInt(cells, ref column);
        max = toInt(cells, ref column);
        state = toInt(cells, ref column);
        grade = toInt(cells, ref column);
        iconSpriteId = toInt(cells, ref column);
        bigIconSpriteId = toInt(cells, ref column);
        descriptionId = toInt(cells, ref column);

        if (bigIconSpriteId == 0)
            bigIconSpriteId = iconSpriteId;
    }
}

public class ItemTable : Table<ItemRow>
{
    public List<ItemRow> getItemKind(int parentsType, int childType) =>
        [.. rows.Where(row => row.parentsType == parentsType && row.childType == childType)];

    public List<ItemRow> getItemType(int parentsType) => [.. rows.Where(row => row.parentsType == parentsType)];

    /// <summary>The items of a parents type, sorted by child type in the order of the kinds; all when kinds is null.</summary>
    public List<ItemRow> getItemType(int parentsType, IReadOnlyList<int>? kinds) =>
        pickKinds(getItemType(parentsType), kinds);

    /// <summary>The same, of one grade.</summary>
    public List<ItemRow> getItemTypeByGrade(int parentsType, int grade, IReadOnlyList<int>? kinds) =>
        pickKinds([.. rows.Where(row => row.parentsType == parentsType && row.grade == grade)], kinds);

    public ItemRow? getRandomItemTypeByGrade(int parentsType, int grade) =>
        getItemTypeByGrade(parentsType, grade, null).draw();

    public int findCount(int parentsType, int childType) =>
        rows.Count(row => row.parentsType == parentsType && row.childType == childType);

    private static List<ItemRow> pickKinds(List<ItemRow> items, IReadOnlyList<int>? kinds) =>
        kinds == null ? items : [.. kinds.SelectMany(kind => items.Where(row => row.childType == kind))];
}
