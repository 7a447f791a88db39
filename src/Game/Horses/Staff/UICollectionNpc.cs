using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Everybody who works for the farm, and what the next level brings them. Its window passes on what was chosen.</summary>
public partial class UICollectionNpc : Component
{
    private UINpcTab m_tab = null!;

    /// <summary>One list for each tab, in their order.</summary>
    private UICollectionNpcScrollview[] m_ScrollView = [];

    private UIItemUpgrade m_UIUpgrade = null!;
    private bool m_isInitialized;

    private UICollectionNpcScrollview? m_curList => m_ScrollView.ElementAtOrDefault(m_tab.selectTabItemId - 1);

    /// <summary>0: the first.</summary>
    public void select(int rowId)
    {
        if (m_curList is not { } list)
            return;

        if (rowId == 0)
            rowId = list.getDefaultId();
        list.select(rowId);
        m_UIUpgrade.recvMessage(eMessageUI.SelectItem, rowId);
    }

    /// <summary>Somebody has changed; 0: all may have.</summary>
    public void refresh(int rowId)
    {
        m_curList?.refresh(rowId);
        m_UIUpgrade.recvMessage(eMessageUI.Refresh, rowId);
    }

    /// <summary>Its tabs are only found once they can be seen.</summary>
    protected override void OnEnabled()
    {
        if (m_isInitialized)
        {
            refresh(0);
            return;
        }

        m_isInitialized = true;
        m_tab.initialize();
        foreach (UICollectionNpcScrollview list in m_ScrollView)
            list.initialize(new UIScrollView.BaseData());
        m_UIUpgrade.open();
        m_tab.setTab(1);
        select(0);
    }
}
