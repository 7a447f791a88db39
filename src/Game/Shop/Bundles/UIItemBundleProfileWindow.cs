/*
 * Shows the player's bundle offers one at a time, with a counter and buttons that wrap round at
 * both ends. The list is built once, in initialize, and from then on turn is the way to another
 * offer: it moves the index, hands the uuid to the profile and rewrites the counter. On the farm
 * the horses are hidden while the window is open and shown again by Dispose.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The player's special offers, one at a time.</summary>
public partial class UIItemBundleProfileWindow : UIGameWindow
{
    private const float CloseDelay = 2f;

    private readonly List<string> m_itemUuidList = [];
    private UIItemBundleProfile m_bundleProfile = null!;
    private SceneObject m_select = null!;
    private Label m_textCount = null!;
    private int m_slotCount;

    private static bool isOnFarm => !GameSceneHelper.isNullInstance() && GameSceneHelper.getInstance().subScene == eScene.Farm;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        PaidGoods.handOverOwed();
        if (data is UIItemBundleProfileWindowData bundle)
        {
            // The callback is in place before setTabCount shows the first offer.
            m_bundleProfile.cbReturnItemEvent = bundle.cbReturnItemEvent;
            setTabCount(bundle.bundleUuid);
        }

        if (!isOnFarm)
            return;

        setHorses(false);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public void onNextHorse() => turn(1);

    public void onPrevHorse() => turn(-1);

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && isOnFarm)
            setHorses(true);
    }

    /// <summary>An offer may end while it is looked at.</summary>
    protected override void messageHorseStatus(object? data)
    {
        // A message whose data is no uuid of a known item changes nothing.
        if (ItemHelper.instance.findItem(data as string) is { } item)
            m_bundleProfile.setItemEvent(item.itemEvent, item.uuid);
    }

    protected override void messageClose(object? data) => onClose(CloseDelay);

    private static void setHorses(bool isShown)
    {
        // Leaves the horses alone when there is no FarmEntityHelper to ask.
        if (!FarmEntityHelper.isNullInstance())
            FarmEntityHelper.instance.setEnableHorse(isShown);
    }

    private void setTabCount(string uuid)
    {
        m_itemUuidList.Clear();
        m_itemUuidList.AddRange(ItemHelper.instance.findItemByParentTypeWithEvent((int)eItem.Bundle, eItemEvent.Opening).Select(static item => item.uuid));
        // The requested offer may not be among the opening ones. Putting it first lets IndexOf
        // find it and keeps the list from being empty, which the remainder in turn depends on.
        if (!m_itemUuidList.Contains(uuid))
            m_itemUuidList.Insert(0, uuid);
        m_slotCount = m_itemUuidList.IndexOf(uuid);
        m_select.SetActive(m_itemUuidList.Count > 1);
        // A step of 0 shows the offer at the index just found.
        turn(0);
    }

    private void turn(int step)
    {
        // Adding the count keeps a step back from going negative: with 3 offers, (0 - 1 + 3) % 3 =
        // 2, the last one, and (2 + 1 + 3) % 3 = 0, the first.
        m_slotCount = (m_slotCount + step + m_itemUuidList.Count) % m_itemUuidList.Count;
        itemUuid = m_itemUuidList[m_slotCount];
        m_bundleProfile.setCurrentItem(itemUuid);
        // Who has seen an offer and closed it is not shown it again after the next race.
        PlayerPrefsHelper.instance.setInt(itemUuid, 1);
        m_textCount.Text = $"{m_slotCount + 1}/{m_itemUuidList.Count}";
    }
}
