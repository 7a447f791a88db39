using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>All gear for one place: what the player owns, or also what there is to find.</summary>
public class UIEquipItemScrollView : UIScrollView
{
    /// <summary>An eItem value.</summary>
    public int m_parentsType;

    public int m_childType;

    private eProfileMode m_profileMode;
    private int m_curId;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        m_profileMode = (baseData as Data)?.profileMode ?? default;
        refresh();
    }

    /// <summary>Shows what there is now, in its order. The mark stays.</summary>
    public override void refresh()
    {
        int[] rows = [.. m_profileMode switch
        {
            eProfileMode.Race => ItemHelper.instance.getItems(m_parentsType, m_childType).Select(static item => item.id),
            eProfileMode.Box => getAllRows(),
            _ => [],
        }];
        setCapacity<UIEquipItemScrollItem>(rows.Length, itemPrefabIndex: 0);
        for (int i = 0; i < rows.Length; i++)
            getItem(i)!.initialize(this, new UIEquipItemScrollItem.Data { rowId = rows[i] }, i);
        select(m_curId);
    }

    /// <summary>Marks an item; one that is not in the list changes nothing.</summary>
    public void select(int rowId)
    {
        find<UIEquipItemScrollItem>(item => item.rowId == m_curId)?.setSelect(false);
        if (find<UIEquipItemScrollItem>(item => item.rowId == rowId) is { } chosen)
            m_curId = rowId;
        find<UIEquipItemScrollItem>(item => item.rowId == m_curId)?.setSelect(true);
    }

    /// <summary>Shows an item anew; 0: all of them.</summary>
    public void refresh(int rowId)
    {
        if (rowId == 0)
            refresh();
        else
            find<UIEquipItemScrollItem>(item => item.rowId == rowId)?.refresh();
    }

    /// <summary>What is worn, or the first; 0 in an empty list.</summary>
    public int getCurItemId() => find<UIEquipItemScrollItem>(static item => item.isCurItem)?.rowId ?? getDefaultId();

    public int getDefaultId() => getFirstItem<UIEquipItemScrollItem>()?.rowId ?? 0;

    private static bool checkHaveItem(int id) => ItemHelper.instance.getItem(id) is not null;

    /// <summary>What the player has comes first, then the rest, each by grade. Horseshoes keep the order of the table.</summary>
    private IEnumerable<int> getAllRows()
    {
        List<ItemRow> rows = GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemKind(m_parentsType, m_childType);
        return UIItemProfile.isShoe(m_parentsType, m_childType)
            ? rows.Select(static row => row.id)
            : rows.OrderByDescending(static row => checkHaveItem(row.id)).ThenBy(static row => row.grade).Select(static row => row.id);
    }

    public sealed class Data : BaseData
    {
        public eProfileMode profileMode;
    }
}
