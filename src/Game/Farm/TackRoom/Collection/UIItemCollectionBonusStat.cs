/*
 * Fills the header of the collection window: a count of claimed steps against all rows of the
 * bonus table, and one percentage per category. The window calls initialize again whenever the
 * claimed stats change.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>How many sets were claimed, and what they bring altogether.</summary>
public class UIItemCollectionBonusStat : Component
{
    public Label m_progress = null!;
    public readonly List<UIItemCollectionBonusStatCategory> m_categories = [];

    public void initialize(LocalItemCollectionStat stat)
    {
        var table = GameTableHelper.instance.getTable<CollectionBonusTable>(eTable.CollectionBonus);
        m_progress.Text = FormattableString.Invariant($"{stat.addCount}/{GameTableHelper.instance.getRowList<CollectionBonusRow>(eTable.CollectionBonus).Count}");
        foreach (UIItemCollectionBonusStatCategory category in m_categories)
        {
            // The grade 1 row only lends its buffId, the key to the claimed sum; a category
            // without such a row keeps its former text.
            if (table.findRow(category.m_collectionCategory, eItemGrade.Grade1) is { } row)
                category.initialize(stat.getStatValue(row.buffId));
        }
    }

    public UIItemCollectionBonusStatCategory? findStatCategory(eCollectionCategory category) => m_categories.Find(sum => sum.m_collectionCategory == category);
}
