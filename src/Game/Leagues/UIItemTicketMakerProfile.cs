using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The player's tickets of a league, and when the next one is ready.</summary>
public partial class UIItemTicketMakerProfile : UIItemStatus
{
    private readonly ItemCountdown m_countdown;
    private Label m_txtCount = null!;
    private Label m_txtTime = null!;
    private Image m_imgTicket = null!;

    /// <summary>Shown while a ticket is being made.</summary>
    private SceneObject m_objTicketTime = null!;

    public UIItemTicketMakerProfile() => m_countdown = new ItemCountdown(updateItemEventCoolTime, endHorseEventCoolTime);

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <param name="uuid">What makes the tickets.</param>
    public void initialize(string uuid)
    {
        if (Logx.isActive)
            Logx.assert(uuid.Length > 0, "itemUUID is null");
        itemUuid = uuid;
        setCurrentItem(uuid);
    }

    public void setCurrentItem(string uuid)
    {
        if (ItemHelper.instance.findItemByUuid(uuid) is not { } maker || tables.getRow<ItemRow>(eTable.Item, maker.id) is not { } row)
            return;

        // A ticket may be made right now.
        setItemEvent(maker.itemEvent, uuid);
        setInfo(row);
    }

    /// <summary>The buy button.</summary>
    public void OnClickBuy()
    {
        if (ItemHelper.instance.findItemByUuid(itemUuid) is not { } maker)
            return;

        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIItemBuyWindowWindowData
        {
            resourceId = eResource.UIItemBuyWindow,
            isInactiveCurrent = false,
            uuid = maker.uuid,
            cbReturn = cbBuyItem,
        });
    }

    /// <summary>A ticket was bought: if that made the pile full, nothing is left to wait for.</summary>
    public void cbBuyItem(eItemEvent itemEvent, object? uuid)
    {
        if (!this.IsAlive() || uuid as string != itemUuid || ItemHelper.instance.findItemByUuid(itemUuid) is not { } maker
            || tables.getRow<ItemRow>(eTable.Item, maker.id) is not { } row)
        {
            return;
        }

        setInfo(row);
        if (maker.itemEvent == eItemEvent.Opening && isFull(itemUuid))
            FarmHorseController.getInstance().requestEndHorseEvent(itemUuid, eItemEvent.Opening);
        logFirebaseBuyEvent(maker.id);
    }

    /// <summary>Tickets that were bought elsewhere may have filled the pile: the one that is being made is not added then.</summary>
    protected override void eventOpening(object? obj)
    {
        if (isFull(itemUuid))
            endHorseEventCoolTime();
        else
            m_objTicketTime.SetActive(m_countdown.start(itemUuid, eItemEvent.Opening));
    }

    protected override void eventOpenDone(object? obj) => endHorseEventCoolTime();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    private static void logFirebaseBuyEvent(int itemId) => FirebaseAnalytics.logIdEvent(eAnalystics.Buy_LeagueTicekt_Id, itemId);

    /// <summary>The player holds as many tickets as are made for him.</summary>
    internal static bool isFull(string makerUuid) =>
        ItemHelper.instance.findItemByUuid(makerUuid) is { } maker
        && tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(maker.id) is { } league
        && ItemHelper.instance.getItemCount(league.makingTicket_Id) >= league.default_CountMax;

    private void setInfo(ItemRow row)
    {
        if (tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(row.id) is not { } league
            || ItemHelper.instance.getItem(league.makingTicket_Id) is not { } ticket
            || tables.getRow<ItemRow>(eTable.Item, ticket.id) is null)
        {
            return;
        }

        m_imgTicket.Sprite = GameResourceHelper.getInstance().getItemSprite(ticket.id);
        m_txtCount.Text = string.Create(CultureInfo.InvariantCulture, $"{ticket.count}/{league.default_CountMax}");
    }

    private void updateItemEventCoolTime(eItemEvent type, int h, int m, int s) => m_txtTime.Text = StringHelper.toCoolTime(h, m, s);

    private void endHorseEventCoolTime()
    {
        m_countdown.stop();
        m_objTicketTime.SetActive(false);
    }
}
