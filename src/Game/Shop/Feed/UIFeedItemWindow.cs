/*
 * Lets the player feed one horse, with its profile above a list of feeds. A card reports the
 * chosen feed to SetItemEvent, which sends the request to FarmHorseController and passes itself
 * along as the callback. The outcome therefore comes back to the same method under another event,
 * and there updates the profile, the cards and the feeding event.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Feeds a horse, and sells what it may be given.</summary>
public partial class UIFeedItemWindow : UIGameWindow
{
    private UIFeedShopScrollViewMini m_feedScrollView = null!;
    private UIHorseProfile m_horseProfile = null!;
    /// <summary>
    /// The feed last asked for, kept until the answer comes; 0 while none has been chosen.
    /// </summary>
    private int m_itemId;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The cast throws if the window is opened with any other kind of data.
        string horseUuid = ((UIFeedItemWindowData)data).horseUuid;
        m_horseProfile.initializeOne(horseUuid, isActiveHelpButton: false, isActiveNamingButton: false, eProfileMode.Shop, "", []);
        m_feedScrollView.initialize(new UIFeedShopScrollViewMini.Data { horseUuid = horseUuid, cbReturnHorseEvent = SetItemEvent });
    }

    public override void refresh()
    {
        base.refresh();
        m_horseProfile.setCurrentHorseOne(m_horseProfile.itemUuid);
        m_feedScrollView.refresh();
    }

    /// <summary>A feed was chosen, or the horse is better for it.</summary>
    public void SetItemEvent(eItemEvent itemEvent, object? payload)
    {
        // The answer to a request may arrive after the window has been closed.
        if (!this.IsAlive())
            return;

        if (itemEvent == eItemEvent.Use && payload is int itemId)
        {
            m_itemId = itemId;
            FarmHorseController.getInstance().requestUseItem(itemId, m_horseProfile.itemUuid, 1, SetItemEvent);
            return;
        }

        m_horseProfile.setItemEvent(itemEvent, payload);
        m_feedScrollView.refreshItem(m_itemId);
        // An event that comes before any feed was chosen here does not count as feeding.
        if (m_itemId != 0 && !HorseEventHandler.isNullInstance())
            HorseEventHandler.instance.fulfil(eItemEvent.Feed, m_horseProfile.itemUuid);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void Dispose(bool disposing)
    {
        if (disposing)
        {
            m_feedScrollView.Dispose(true);
            m_horseProfile.Dispose();
        }

        base.Dispose(disposing);
    }

    protected override void messageHorseStatus(object? data)
    {
        // A horse that can no longer be found closes the window if it is the one shown; news of
        // other missing horses is ignored.
        if (ItemHelper.instance.findSelectHorseByUuid(data as string) is { } horse)
            m_horseProfile.setItemEvent(horse.itemEvent, horse.uuid);
        else if (data as string == m_horseProfile.itemUuid)
            onClose();
    }
}
