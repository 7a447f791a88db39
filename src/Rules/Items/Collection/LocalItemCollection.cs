/*
 * Turns held items into progress, and progress into bonuses. Items enter through addItem, which
 * raises levels in the group of their category and grade and makes that group when it is first
 * needed. receiveStat pays the group's current step into m_stat and moves the group on or marks it
 * as finished. getStat reads the paid total back. The steps stand in CollectionBonusTable; only
 * progress and totals are kept here.
 */
namespace Fernhoof.Items;

/// <summary>Sets of equipment and jockeys: once all of a set have reached a level, it pays a lasting bonus.</summary>
public class LocalItemCollection
{
    [Serialized] private List<LocalItemCollectionGrade> m_grades = [];
    [Serialized] private LocalItemCollectionStat m_stat = new();

    public LocalItemCollectionStat stat => m_stat;

    /// <summary>Notes an item that the player holds; items of no collection are ignored.</summary>
    public void addItem(int itemId, int itemLevel, CollectionBonusTable? table = null)
    {
        // Callers that loop over many items pass the table in, which saves a lookup for each.
        table ??= getTable();
        if (!table.isCollectionItem(itemId))
            return;
        table.getItemInfo(itemId, (category, itemGrade, firstRowId) =>
            (findGrade(category, itemGrade) ?? createGrade(firstRowId))?.addItem(itemId, itemLevel));
    }

    /// <summary>
    /// Callers look with findGrade first: this does not test for a group of the same category and
    /// grade, and findGrade would reach only the older one.
    /// </summary>
    public LocalItemCollectionGrade? createGrade(int collectionBonusRowId)
    {
        if (getRow(collectionBonusRowId) is not { } row)
            return null;
        var grade = new LocalItemCollectionGrade
        {
            collectionCategory = row.collectionCategory,
            itemGrade = row.itemGrade,
            needItemLevel = row.needLevel,
        };
        // Every item of the row starts as missing, at level 0. Without these entries
        // isEnableReceive would see just the items already held and could pay for an incomplete
        // set.
        foreach (int itemId in row.enumerator)
            grade.addItem(itemId, 0);
        m_grades.Add(grade);
        return grade;
    }

    public LocalItemCollectionGrade? findGrade(eCollectionCategory category, eItemGrade itemGrade) =>
        m_grades.Find(grade => grade.collectionCategory == category && grade.itemGrade == itemGrade);

    public List<LocalItemCollectionGrade> findGrades(eCollectionCategory category) =>
        m_grades.FindAll(grade => grade.collectionCategory == category);

    public bool isEnableReceive(eCollectionCategory category, eItemGrade itemGrade) =>
        findGrade(category, itemGrade)?.isEnableReceive() ?? false;

    public bool isEnableReceive(eCollectionCategory category) =>
        m_grades.Exists(grade => grade.collectionCategory == category && grade.itemGrade >= eItemGrade.Grade1 && grade.isEnableReceive());

    /// <summary>
    /// Pays the bonus of the group's current step and moves it on. The callback gets the group, the row of the next
    /// step and the raised stat; or nothing, when there is no such step.
    /// </summary>
    public void receiveStat(eCollectionCategory category, eItemGrade itemGrade,
        Action<LocalItemCollectionGrade?, int, LocalItemCollectionStat.Stat?> callback)
    {
        LocalItemCollectionGrade? grade = findGrade(category, itemGrade);
        // The needed level is the key to the current step, so the row has to be read before
        // setNextGrade overwrites it. Whether the items suffice is not tested here; the caller
        // asks isEnableReceive first.
        CollectionBonusRow? row = grade == null ? null : getTable().findRow(category, itemGrade, grade.needItemLevel);
        if (grade == null || row == null)
        {
            callback(null, 0, null);
            return;
        }

        LocalItemCollectionStat.Stat received = m_stat.addStat(row.buffId, row.value);
        setNextGrade(grade, row.nextId);
        callback(grade, row.nextId, received);
    }

    public void setNextGrade(LocalItemCollectionGrade grade, int nextCollectionBonusRowId)
    {
        // When the next row needs level 5 after one that needed 3, needItemLevel goes from 3 to 5
        // and items at 4 no longer suffice. An id of 0, or one without a row, ends the group.
        if (nextCollectionBonusRowId > 0 && getRow(nextCollectionBonusRowId) is { } row)
            grade.needItemLevel = row.needLevel;
        else
            grade.isAllReceived = true;
    }

    /// <summary>
    /// Shoes match no arm of their own and give None, for which getStat answers 0.
    /// </summary>
    public eCollectionCategory parseCollectionCategoryType(eItem itemType, int childType) => (itemType, childType) switch
    {
        (eItem.Npc, _) => eCollectionCategory.Jockey,
        (eItem.Equip, (int)eEquip.Head) => eCollectionCategory.Head,
        (eItem.Equip, (int)eEquip.Saddle) => eCollectionCategory.Saddle,
        (eItem.Equip, (int)eEquip.Knee) => eCollectionCategory.Knee,
        _ => eCollectionCategory.None,
    };

    public float getStat(eItem itemType, int childType) => getStat(parseCollectionCategoryType(itemType, childType));

    public float getStat(eCollectionCategory category) => findStat(category)?.value ?? 0f;

    /// <summary>All grades of a category raise the same stat.</summary>
    public LocalItemCollectionStat.Stat? findStat(eCollectionCategory category)
    {
        // The Grade1 row serves only to find the category's buffId. The result is also null while
        // nothing has been paid for that buff.
        if (category == eCollectionCategory.None || getTable().findRow(category, eItemGrade.Grade1) is not { } row)
            return null;
        return m_stat.findStat(row.buffId);
    }

    private static CollectionBonusTable getTable() => GameTableHelper.instance.getTable<CollectionBonusTable>(eTable.CollectionBonus);

    private static CollectionBonusRow? getRow(int id) => GameTableHelper.instance.getRow<CollectionBonusRow>(eTable.CollectionBonus, id);
}
