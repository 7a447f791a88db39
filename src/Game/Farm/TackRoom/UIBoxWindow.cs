/*
 * Sends the window's messages to one of two collections, gear or NPCs, by the tab that m_tab holds
 * as selected. Select and refresh messages carry a row id as a boxed int, and anything else is
 * read as 0. The gear side hears of more than its own tab: a refresh on the NPC tab reaches it
 * too, and so does a list of received box items, whichever tab is open.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The tack room: all gear there is, on a horse that tries it on.</summary>
public partial class UIBoxWindow : UIGameWindow
{
    private UICollectionEquip m_collectionEquip = null!;
    private UICollectionNpc m_collectionNpc = null!;
    private UIBoxTab m_tab = null!;

    /// <summary>The stable behind the horse.</summary>
    private UIHousePicture m_house = null!;

    public UICollectionEquip collectionEquip => m_collectionEquip;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_tab.initialize();
        m_collectionEquip.initializeCostume();
        m_house.show(eFarmHouse.HorseHouse);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Back to the farm.</summary>
    public override void back() => GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    public override void refresh()
    {
        base.refresh();
        m_collectionEquip.refresh();
        m_collectionNpc.refresh(0);
    }

    public void onShop() => GameUIHelper.getInstance().cbGotoShop(eShopCategory.Currency);

    public void onItemCollection() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
    {
        resourceId = eResource.UIItemCollectionWindow,
        isInactiveCurrent = false,
    });

    /// <summary>
    /// Turns the outer tab to the gear side before choosing the tab and row inside it, so that a
    /// caller need not know which side is open.
    /// </summary>
    public void selectEquipTab(UIEquipTab.eTabId tab, int selectRowId)
    {
        m_tab.setTab((int)eBoxTab.Equip);
        m_collectionEquip.selectTab(tab, selectRowId);
    }

    protected override void messageSelectItem(object? data)
    {
        int rowId = data is int id ? id : 0;
        if (m_tab.selectTabItemId == (int)eBoxTab.Npc)
            m_collectionNpc.select(rowId);
        else
            m_collectionEquip.select(rowId);
    }

    protected override void messageRefresh(object? data)
    {
        int rowId = data is int id ? id : 0;
        if (m_tab.selectTabItemId == (int)eBoxTab.Npc)
        {
            m_collectionNpc.refresh(rowId);
            // The NPC tab hands the row over as a list of one, so id 7 becomes [7], and then asks
            // for abilities and item info separately; the gear tab uses the overload for a single
            // id.
            m_collectionEquip.refresh([rowId]);
            m_collectionEquip.refreshAbilityAndItemInfo();
        }
        else
        {
            m_collectionEquip.refresh(rowId);
        }
    }

    protected override void messageGetBoxItems(object? data)
    {
        // Only this exact list type counts; null or another collection changes nothing. Ids keep
        // their order and duplicates, and an empty list still causes a refresh.
        if (data is List<ProtocolGetBoxItem.Data> items)
            m_collectionEquip.refresh([.. items.Select(static item => item.itemId)]);
    }

    /// <summary>Windows that lay over this one have hidden the way back to the farm.</summary>
    public override void resume(UIWindowData data)
    {
        base.resume(data);
        GameMsgHelper.post(new setEnableBottomUI(true));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GameMsgHelper.post(new setEnableBottomUI(true));
    }
}
