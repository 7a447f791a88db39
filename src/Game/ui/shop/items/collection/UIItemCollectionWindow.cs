namespace Fernhoof;

/// <summary>Sets of gear: whoever brings all pieces of a set to a level claims a lasting bonus for that kind of gear.</summary>
public partial class UIItemCollectionWindow : UIGameWindow
{
    private UITab m_tab = null!;
    private UIItemCollectionScrollView m_scrollView = null!;
    private UIItemCollectionBonusStat m_bonusStat = null!;
    private LocalItemCollection? m_itemCollection;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_tab.initialize();
        m_itemCollection = GameServer.getInstance().requestGetItemCollection();
        if (m_itemCollection is not null)
            m_bonusStat.initialize(m_itemCollection.stat);
        m_tab.setTab((int)eCollectionCategory.Head);
    }

    /// <summary>The bonus flies from where it was claimed to the sum of its kind.</summary>
    public void receiveStat(eCollectionCategory category, LocalItemCollectionStat stat, SceneObject startObject)
    {
        if (m_bonusStat.findStatCategory(category) is not { } sum)
            return;

        int icon = GameTableHelper.instance.getTable<CollectionBonusTable>(eTable.CollectionBonus).findRow(category, eItemGrade.Grade1)?.itemCategorySpriteId ?? 0;
        CurrencyValueBroadcaster.instance.runBezierThrowItemEvent(startObject, sum.statObject, icon, 3, arrived =>
        {
            if (!this.IsAlive() || arrived != 1)
                return;

            sum.runStatScaleEffect();
            m_bonusStat.initialize(stat);
        }, null);
    }

    private void setTabEvent(int category)
    {
        if (m_itemCollection is not null)
            m_scrollView.initialize(new UIItemCollectionScrollView.Data { collectionCategory = (eCollectionCategory)category, itemCollection = m_itemCollection });
    }
}
