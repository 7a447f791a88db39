/*
 * Runs the collection window. Opening it selects the Head tab; refresh then reads the collection
 * from GameServer and fills both the header and the list for the selected tab. After a claim, the
 * list item calls receiveStat, which lets the bonus text fly to its category's sum and updates the
 * header only when it lands.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Sets of gear: whoever brings all pieces of a set to a level claims a lasting bonus for that kind of gear.</summary>
public partial class UIItemCollectionWindow : UIGameWindow
{
    private UIItemCollectionTab m_tab = null!;
    private UIItemCollectionScrollView m_scrollView = null!;
    private UIItemCollectionBonusStat m_bonusStat = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The tab must be set up before one can be chosen.
        m_tab.initialize();
        m_tab.setTab(eCollectionCategory.Head);
    }

    public override void refresh()
    {
        base.refresh();
        // Without a collection, the header and list stay as they were.
        if (GameServer.getInstance().requestGetItemCollection() is not { } collection)
            return;

        m_bonusStat.initialize(collection.stat);
        m_scrollView.initialize(new UIItemCollectionScrollView.Data { collectionCategory = (eCollectionCategory)m_tab.selectTabItemId, itemCollection = collection });
    }

    /// <summary>The bonus flies from where it was claimed to the sum of its kind.</summary>
    public void receiveStat(eCollectionCategory category, LocalItemCollectionStat stat, SceneObject startObject, string text)
    {
        // A category with no sum in the header has no target, so nothing flies.
        if (m_bonusStat.findStatCategory(category) is not { } sum)
            return;

        CurrencyValueBroadcaster.instance.runBezierThrowItemEvent(flight =>
        {
            flight.resourceId = eResource.UIGetThrowItemEventTextObject;
            flight.text = text;
            flight.startObject = startObject;
            flight.destObject = sum.statObject;
            flight.eventCount = 1;
            flight.oneEventEndCallback = _ =>
            {
                // The window may have been closed during the flight, and its labels with it.
                if (!this.IsAlive())
                    return;

                sum.runStatScaleEffect();
                // The new totals appear only now, so the sum grows as the bonus arrives.
                m_bonusStat.initialize(stat);
            };
        });
    }

    private void setTabEvent(int category)
    {
        // The list is filled for the new tab first, then put back to its top, so that the scroll
        // position of the former tab doesn't carry over.
        refresh();
        m_scrollView.snapToVertical(0, isImmediately: true);
    }
}
