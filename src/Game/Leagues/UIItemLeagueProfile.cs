/*
 * Shows a league's name, icon and timer on a card whose widgets may be partly absent, which is why
 * each is checked for null before use. initialize keeps the uuid and race id, then setCurrentItem
 * fills in the name and passes on the item's event. That event starts or stops the countdown,
 * while isOpen decides between the icon and the lock.
 */
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>A league at a glance: its name, and how long its season lasts or when the next one starts.</summary>
public class UIItemLeagueProfile : UIItemStatus
{
    public Label? m_txtLeagueName;

    /// <summary>Says what the time below it counts to.</summary>
    public Label? m_txtRemain;

    public Label? m_txtTime;
    public Label? m_txtGrade;
    public Image? m_imgLeague;

    /// <summary>Stands in the icon's place while no season runs.</summary>
    public Image? m_imgLeagueLock;

    private readonly ItemCountdown m_countdown;
    private int m_raceId;

    public UIItemLeagueProfile() => m_countdown = new ItemCountdown(updateItemEventCoolTime);

    /// <summary>
    /// Looked up anew at each call, so it follows the item. An unknown uuid, an item that is no
    /// LocalLeague and an open of 0 all count as closed.
    /// </summary>
    private bool isOpen => ItemHelper.instance.findItemByUuid(itemUuid) is LocalLeague { open: not 0 };

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <param name="uuid">The player's league.</param>
    /// <param name="raceId">Its race, where the grades that may run it are shown; 0 for none.</param>
    public void initialize(string uuid, int raceId)
    {
        if (Logx.isActive)
            Logx.assert(uuid.Length > 0, "itemUUID is null");
        // Must come before setCurrentItem: isOpen and the countdown go by this field.
        itemUuid = uuid;
        m_raceId = raceId;
        setCurrentItem(uuid);
        setRaceInfo();
    }

    public void setCurrentItem(string uuid)
    {
        if (ItemHelper.instance.findItemByUuid(uuid) is not { } item || tables.getRow<ItemRow>(eTable.Item, item.id) is not { } row)
            return;

        setInfo(row);
        if (m_txtRemain is not null)
            m_txtRemain.Text = StringHelper.get(isOpen ? "common_league_time" : "eventmode_entrytime");
        setItemEvent(item.itemEvent, uuid);
    }

    protected override void eventOpening(object? obj)
    {
        // A timer runs in both cases, so the event alone does not tell whether a season is on.
        // With open at 1 the icon shows and the time counts to the season's end; with 0 the lock
        // shows and it counts to the start.
        showSeason(isOpen);
        m_countdown.start(itemUuid, eItemEvent.Opening);
    }

    protected override void eventOpenDone(object? obj)
    {
        // Stopped before the zeros are written, so that no later tick replaces them.
        m_countdown.stop();
        showSeason(isRunning: false);
        updateItemEventCoolTime(eItemEvent.OpenDone, 0, 0, 0);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    private void setInfo(ItemRow row)
    {
        // The league is found by the item's child type. Without its ticket row or the ticket's
        // item row, name and icon stay as they are.
        if (tables.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind((eLeague)row.childType) is not { } ticket
            || tables.getRow<ItemRow>(eTable.Item, ticket.makingTicket_Id) is null)
        {
            return;
        }

        if (m_txtLeagueName is not null)
            m_txtLeagueName.Text = StringHelper.get(row.nameId);
        if (m_imgLeague is not null)
            m_imgLeague.Sprite = GameResourceHelper.getInstance().getSprite(ticket.iconId);
    }

    private void setRaceInfo()
    {
        // A race id of 0, or one without a row, leaves the grade label untouched.
        if (m_txtGrade is not null && m_raceId != 0 && tables.getRow<RaceRow>(eTable.Race, m_raceId) is { } race)
            m_txtGrade.Text = StringHelper.toRange(race.needHorseGrades);
    }

    private void showSeason(bool isRunning)
    {
        // Where both images exist, exactly one of them is active afterwards.
        m_imgLeague?.Owner.SetActive(isRunning);
        m_imgLeagueLock?.Owner.SetActive(!isRunning);
    }

    private void updateItemEventCoolTime(eItemEvent type, int h, int m, int s)
    {
        if (m_txtTime is not null)
            m_txtTime.Text = StringHelper.toCoolTime(h, m, s);
    }
}
