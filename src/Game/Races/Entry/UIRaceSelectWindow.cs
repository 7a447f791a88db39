/*
 * Asks whether the player rides or watches, and reports the answer through the callback in the
 * window data. initialize shows the race, the expected place and the ticket count. Riding is
 * reported at once; watching needs a ticket, and without one the player is offered the shop. The
 * ticket is only counted here: taking it is a separate static call, for use once the race may
 * start.
 */
using System.Globalization;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The last question before a race: ride, or look on from the stand. Looking on takes a ticket.</summary>
public partial class UIRaceSelectWindow : UIGameWindow
{
    private readonly RaceInfo m_raceInfo = new();
    private Label m_rank = null!;
    private Label m_curRaceViewItemCount = null!;
    private Label m_needRaceViewItemCount = null!;
    /// <summary>
    /// Null until initialize has run with the right data; a choice made before that does nothing.
    /// </summary>
    private Action<eGameWatchType>? m_returnEvent;

    /// <summary>Takes the ticket of a race that has been let start. A race that was refused costs none.</summary>
    public static void useRaceViewTicket()
    {
        // The first row of the ticket's kind gives the item id. If there is none, nothing is
        // requested.
        if (GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.RaceViewTicket, 1) is [var ticket, ..])
            FarmHorseController.getInstance().requestUseItem(ticket.id, "", 1, null);
    }

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIRaceSelectWindowData race)
            return;

        m_returnEvent = race.cbReturnEvent;
        // An unknown race leaves its facts unfilled, but rank and tickets are still shown.
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId) is { } row)
            m_raceInfo.set(row);
        setRank(race.myRank, race.totalRank);
        setRaceViewItemCount();
    }

    public void onManual() => m_returnEvent?.Invoke(eGameWatchType.Manual);

    public void onAuto()
    {
        // One ticket is enough. The count is read afresh, so the label's older number does not
        // decide.
        if (getTicketCount() > 0)
            m_returnEvent?.Invoke(eGameWatchType.Auto);
        else
            GameUIHelper.getInstance().openOkCancelMsgBox(
                StringHelper.get("common_info"), StringHelper.get("system_item_exhaust03", StringHelper.get("ticket_view")), eResource.UIMsgBoxCommon, onOpenShop, null);
    }

    public void onOpenShop() => GameMsgHelper.post(new GotoShop(eShopCategory.Ticket, eItemShopTab.Ticket));

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>
    /// Only the ticket count is redrawn; the race and the rank stay as initialize set them.
    /// </summary>
    protected override void messageRefresh(object? data) => setRaceViewItemCount();

    private static int getTicketCount() => ItemHelper.instance.findFirstItemCount(eItem.RaceViewTicket);

    private void setRank(int myRank, int totalRank)
    {
        // Place 3 of 12 gives a large "3" and a small "/12"; 0 or -1 gives "?/12".
        string place = myRank > 0 ? myRank.ToString(CultureInfo.InvariantCulture) : "?";
        m_rank.Text = string.Create(CultureInfo.InvariantCulture, $"<size=64>{place}</size><size=32>/{totalRank}</size>");
    }

    private void setRaceViewItemCount()
    {
        int count = getTicketCount();
        m_curRaceViewItemCount.Text = StringHelper.getCommaInt(count);
        // The needed amount changes colour, not the count held: white from one ticket on, a light
        // warning tone at none.
        m_needRaceViewItemCount.Color = count > 0 ? Color.White : Theme.Bad.Lighter(0.3f);
    }
}
