/*
 * Shows a ticket maker's package, price and timer, and buys one package on demand. The uuid from
 * the window data is kept in itemUuid, and setCurrentItem looks the maker up by it on opening, on
 * refresh and on a status message. The maker's event leads to one of two displays: a running
 * countdown, or the full time that a ticket takes. A purchase calls the opener's callback and
 * closes the window.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>Sells a ticket of a league to a player who does not want to wait for the next one.</summary>
public partial class UIItemBuyWindow : UIGameWindow
{
    private const int SecondsPerMinute = 60;

    private readonly ItemCountdown m_countdown;
    private Label m_txtName = null!;

    /// <summary>The tickets that the player holds, of those that are made for him.</summary>
    private Label m_txtCount = null!;

    private Label m_txtTimer = null!;

    /// <summary>How many tickets the package has.</summary>
    private Label m_txtLimit = null!;

    private Label m_txtCash = null!;
    private Image m_imgItem1 = null!;
    private Image m_imgItem2 = null!;
    private Image m_imgPrice = null!;
    private Action<eItemEvent, object?>? cbReturn;

    /// <summary>
    /// The countdown writes its time through the same method that eventOpenDone uses for a fixed
    /// time, so only one of them may be at work.
    /// </summary>
    public UIItemBuyWindow() => m_countdown = new ItemCountdown(updateItemEventCoolTime);

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIItemBuyWindowWindowData ticket)
            return;

        cbReturn = ticket.cbReturn;
        // Set before setCurrentItem, because the event handlers read this field and not the
        // parameter.
        itemUuid = ticket.uuid;
        setCurrentItem(ticket.uuid);
    }

    public override void refresh()
    {
        base.refresh();
        setCurrentItem(itemUuid);
    }

    public void setCurrentItem(string uuid)
    {
        // An unknown maker, or one without an item row, leaves the window as it was.
        if (ItemHelper.instance.findItemByUuid(uuid) is not { } maker || tables.getRow<ItemRow>(eTable.Item, maker.id) is not { } row)
            return;

        // A ticket may be made right now.
        setItemEvent(maker.itemEvent, uuid);
        setInfo(row);
    }

    /// <summary>The buy button.</summary>
    public void onClickCash()
    {
        if (ItemHelper.instance.findItemByUuid(itemUuid) is not { } maker || findLeague(maker.id) is not { } league
            || tables.getRow<ShopRow>(eTable.Shop, league.makingTicket_Id) is not { } package)
        {
            return;
        }

        // A currency that the player has no item for counts as too little money. The window stays
        // open, so he can try again.
        if (ItemHelper.instance.getItem((int)eItem.Currency, (int)package.priceType) is not { } money || !money.enough(package.priceValue))
        {
            GameUIHelper.getInstance().openCurrencyMsgBox((int)eProtocolError.NotEnoughGem);
            return;
        }

        // No answer and a failed one are treated alike: the callback is not run and the window
        // stays.
        if (FarmHorseController.getInstance().requestBuyItem(league.makingTicket_Id, 1) is not { isSuccess: true })
            return;

        // Runs before the window closes. The ticket profile compares the uuid passed here with its
        // own to tell whether the purchase concerns it.
        cbReturn?.Invoke(maker.itemEvent, maker.uuid);
        onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>A ticket was made, and the next one begun.</summary>
    protected override void messageHorseStatus(object? data)
    {
        // Status messages about other items are passed over.
        if (data as string == itemUuid)
            setCurrentItem(itemUuid);
    }

    protected override void eventOpening(object? obj)
    {
        // A full pile has nothing to wait for, even if the maker's event is still Opening: with 5
        // tickets held of at most 5, the fixed time is shown instead of a countdown.
        if (UIItemTicketMakerProfile.isFull(itemUuid))
            eventOpenDone(obj);
        else
            m_countdown.start(itemUuid, eItemEvent.Opening);
    }

    /// <summary>Nothing is being made: shows how long a ticket takes.</summary>
    protected override void eventOpenDone(object? obj)
    {
        // Stopped first, or its next tick would write over the fixed time below.
        m_countdown.stop();
        if (ItemHelper.instance.findItemByUuid(itemUuid) is not { } maker || findLeague(maker.id) is not { } league)
            return;

        // The charge time is in minutes: 90 becomes 5400 seconds, shown as 1 hour, 30 minutes and
        // 0 seconds.
        TimeHelper.secondToTime(league.default_ChargeTime * SecondsPerMinute, out int h, out int m, out int s);
        updateItemEventCoolTime(eItemEvent.OpenDone, h, m, s);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    private static LeagueTicketRow? findLeague(int makerId) => tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByGenerator(makerId);

    private void setInfo(ItemRow row)
    {
        // Every row is looked up before the first label is written, so the window never shows half
        // of one package and half of another.
        if (findLeague(row.id) is not { } league || ItemHelper.instance.getItem(league.makingTicket_Id) is not { } ticket
            || tables.getRow<ItemRow>(eTable.Item, ticket.id) is null || tables.getRow<ShopRow>(eTable.Shop, ticket.id) is not { } package)
        {
            return;
        }

        var resources = GameResourceHelper.getInstance();
        m_txtName.Text = StringHelper.get(package.nameId);
        m_txtLimit.Text = StringHelper.toCount(package.itemCount, isDigit: true);
        m_txtCash.Text = StringHelper.getCommaInt(package.priceValue);
        m_imgItem1.Sprite = m_imgItem2.Sprite = resources.getItemSprite(ticket.id);
        // A price type without a sprite keeps the icon that is already there.
        m_imgPrice.Sprite = resources.getSprite((eShopPrice)package.priceType) ?? m_imgPrice.Sprite;
        m_txtCount.Text = string.Create(CultureInfo.InvariantCulture, $"{ticket.count}/{league.default_CountMax}");
    }

    private void updateItemEventCoolTime(eItemEvent type, int h, int m, int s) => m_txtTimer.Text = StringHelper.toCoolTime(h, m, s);
}
