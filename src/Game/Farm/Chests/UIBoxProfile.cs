/*
 * Shows one chest by its uuid and switches its parts with the chest's state. initialize and
 * OnEnabled hand the current state to setItemEvent, which leads to the event methods; each of
 * these calls show() and, for an opening chest, then starts the countdown. A tap goes through
 * m_ItemSkipEvent instead: a locked or opening chest brings up the status window, a ready one is
 * opened.
 */
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A chest where it waits on the farm: locked, opening against the clock, or ready.</summary>
public partial class UIBoxProfile : UIItemStatus
{
    public Label? m_time;

    /// <summary>Gems to have it open now.</summary>
    public Label? m_cost;

    /// <summary>Stands for the chest where no model can be shown.</summary>
    public Image? m_icon;

    public UIChestPicture? m_model;

    /// <summary>Shown while the time runs.</summary>
    public SceneObject? m_going;

    /// <summary>Shown while it is locked.</summary>
    public SceneObject? m_start;

    public SceneObject? m_gem;

    /// <summary>Shown when it is ready.</summary>
    public SceneObject? m_end;

    /// <summary>For the chest that comes for a break: shown when it is ready.</summary>
    public SceneObject? m_ads;

    public Button m_openButton = null!;

    private readonly ItemCountdown m_countdown;
    /// <summary>
    /// Item id last handed to the picture, 0 before the first, so a refresh does not spawn the same
    /// model again.
    /// </summary>
    private int m_shownId;

    public UIBoxProfile() => m_countdown = new(showTime);

    /// <summary>
    /// Looked up anew at each use, so a chest that was removed meanwhile gives null and the callers
    /// do nothing.
    /// </summary>
    private LocalBaseItem? chest => ItemHelper.instance.findItemByUuid(itemUuid);

    public void initialize(string uuid)
    {
        // Must be set before chest is read, since the lookup goes by it.
        itemUuid = uuid;
        if (chest is not { } item)
            return;

        // eventDelete may have hidden this place for an earlier chest.
        Owner.SetActive(true);
        if (m_icon is not null)
            m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(item.id);
        showModel(item.id);
        setInfo(item);
    }

    public void setInfo(LocalBaseItem item) => setItemEvent(item.itemEvent, item.uuid);

    public void OnClickBox()
    {
        if (chest is { } item)
            m_ItemSkipEvent.Advance(item.itemEvent, item.uuid);
    }

    public void OnClickAds()
    {
        if (chest is not { } item)
            return;

        // The callback opens the chest that was found at the tap, and only when the reward was
        // earned.
        GameAdHelper.getInstance().showReward(isSuccess =>
        {
            if (!isSuccess)
                return;

            openChest(item);
            FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_chest);
        });
    }

    protected override void eventWaiting(object? obj) => show(isWaiting: true);

    protected override void eventOpening(object? obj)
    {
        // show() stops the countdown, so start has to come after it.
        show(isOpening: true);
        if (chest is { } item)
            m_countdown.start(item.uuid, item.itemEvent);
    }

    /// <summary>
    /// The badge is refreshed here because a chest that becomes ready can light it.
    /// </summary>
    protected override void eventOpenDone(object? obj)
    {
        show(isReady: true);
        if (!UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.Box);
    }

    protected override void eventDelete(object? obj)
    {
        m_countdown.stop();
        Owner.SetActive(false);
    }

    /// <summary>
    /// Leaves the current window active and passes only the uuid; the status window looks the chest
    /// up itself.
    /// </summary>
    protected override void eventSkipWaiting(object? obj) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIBoxStatusWindowData
    {
        resourceId = eResource.UIBoxStatusWindow,
        isInactiveCurrent = false,
        itemUuid = itemUuid,
    });

    protected override void eventSkipOpening(object? obj) => eventSkipWaiting(obj);

    protected override void eventSkipOpenDone(object? obj)
    {
        if (chest is { } item)
            openChest(item);
    }

    /// <summary>It may have changed while other windows hid it.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (chest is { } item)
            setInfo(item);
    }

    /// <summary>
    /// OnEnabled starts the countdown again through setInfo if the chest is still opening.
    /// </summary>
    protected override void OnDisabled() => m_countdown.stop();

    /// <summary>The same chest stays as it is.</summary>
    private void showModel(int itemId)
    {
        if (m_model is null || m_shownId == itemId)
            return;

        m_shownId = itemId;
        // Null means that no model can be seen, and then the flat icon takes its place.
        BoxModel? box = m_model.showBox(itemId);
        box?.SetIdle();
        if (m_icon is not null)
            m_icon.Enabled = box is null;
    }

    private void openChest(LocalBaseItem item)
    {
        // Until it is ready again, or this is shown again.
        m_openButton.Interactable = false;
        GameUIHelper.getInstance().openChestWindow(item.uuid, item.id, eBoxOpenType.None);
    }

    /// <summary>
    /// Parts not asked for are hidden, so one call moves the chest from any state to another. It
    /// also unlocks the button that openChest locked.
    /// </summary>
    private void show(bool isWaiting = false, bool isOpening = false, bool isReady = false)
    {
        m_countdown.stop();
        m_openButton.Interactable = true;
        m_going?.SetActive(isOpening);
        m_gem?.SetActive(isOpening);
        m_start?.SetActive(isWaiting);
        m_end?.SetActive(isReady);
        m_ads?.SetActive(isReady);
    }

    private void showTime(eItemEvent type, int hours, int minutes, int seconds)
    {
        if (m_time is not null)
            m_time.Text = StringHelper.toCoolTime(hours, minutes, seconds);
        // The price depends on the running timer, so it is worked out again with each tick.
        if (m_cost is not null)
            m_cost.Text = StringHelper.getCommaInt(GameHelper.getOpenBoxCash(itemUuid));
    }
}
