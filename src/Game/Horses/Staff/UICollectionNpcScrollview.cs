using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The staff of one kind: those who work here first, each part by grade.</summary>
public class UICollectionNpcScrollview : UIScrollView
{
    /// <summary>An <see cref="eNpc"/>; 0 for everybody.</summary>
    public int m_npcKind;

    private int m_curId;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        initItems();
    }

    /// <summary>Marks somebody; who is not in the list changes nothing.</summary>
    public void select(int rowId)
    {
        if (findItem(rowId) is not { } chosen)
            return;

        findItem(m_curId)?.setSelect(false);
        m_curId = rowId;
        chosen.setSelect(true);
    }

    /// <summary>0: everybody, in a new order.</summary>
    public void refresh(int rowId)
    {
        if (rowId == 0)
            initItems();
        else
            findItem(rowId)?.refresh();
    }

    /// <summary>0 in an empty list.</summary>
    public int getDefaultId() => getFirstItem<UICollectionNpcScrollItem>()?.rowId ?? 0;

    private static bool checkHaveItem(int id) => ItemHelper.instance.getItem(id) is not null;

    private UICollectionNpcScrollItem? findItem(int rowId) => find<UICollectionNpcScrollItem>(item => item.rowId == rowId);

    private void initItems()
    {
        var table = GameTableHelper.instance.getTable<ItemEquipTable>(eTable.ItemEquip);
        List<ItemEquipRow> rows = m_npcKind != 0
            ? table.findRowsListByKind(m_npcKind)
            : [.. table.findNpcList().OrderByDescending(static row => checkHaveItem(row.id)).ThenBy(static row => row.grade)];
        setCapacity<UICollectionNpcScrollItem>(rows.Count, 0);
        for (int i = 0; i < rows.Count; i++)
        {
            UICollectionNpcScrollItem item = getItem<UICollectionNpcScrollItem>(i)!;
            item.initialize(this, new UICollectionNpcScrollItem.Data { rowId = rows[i].id }, i);
            item.setSelect(rows[i].id == m_curId);
        }
    }
}
