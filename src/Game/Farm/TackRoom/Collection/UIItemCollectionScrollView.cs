/*
 * Lists the sets of one category, one item for each first-step row of the bonus table. It is
 * filled anew on each refresh of the window.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The sets of one kind of gear.</summary>
public class UIItemCollectionScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        List<CollectionBonusRow> rows = GameTableHelper.instance.getTable<CollectionBonusTable>(eTable.CollectionBonus).findFirstItemGradeRows(data.collectionCategory);
        // Capacity comes first, so that getItem finds an item for each index below.
        setCapacity<UIItemCollectionScrollItem>(rows.Count, 0);
        for (int i = 0; i < rows.Count; i++)
        {
            // Null when the player has nothing of this set; the item then shows the first step
            // with locked pieces, and no stat is looked up.
            LocalItemCollectionGrade? grade = data.itemCollection.findGrade(rows[i].collectionCategory, rows[i].itemGrade);
            getItem<UIItemCollectionScrollItem>(i)!.initialize(this, new UIItemCollectionScrollItem.Data
            {
                firstRow = rows[i],
                grade = grade,
                stat = grade is null ? null : data.itemCollection.stat.findStat(rows[i].buffId),
            }, i);
        }
    }

    public sealed class Data : BaseData
    {
        public eCollectionCategory collectionCategory;
        public LocalItemCollection itemCollection = null!;
    }
}
