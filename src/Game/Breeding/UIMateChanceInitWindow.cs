/*
 * Lets the player spend a ribbon to renew a horse's chances to breed. initialize notes the horse
 * and the callback, shows the range of new chances and counts the ribbons. onUse then either
 * offers the way to the shop or asks the farm controller to use the item, and endUse spreads the
 * news and closes the window. onUse relies on the count held in a field, so a refresh message has
 * it read again.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A ribbon gives a horse new chances to breed, once in its life.</summary>
public partial class UIMateChanceInitWindow : UIGameWindow
{
    private const int NeededTickets = 1;

    private UIHorseProfile m_horseProfile = null!;
    private Label m_newMateChance = null!;
    private Label m_curMateChanceItemCount = null!;
    private string m_horseUuid = "";
    private int m_initMateChanceItemCount;
    private Action? m_useItemCallback;

    private static GameUIHelper windows => GameUIHelper.getInstance();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var renewal = (UIMateChanceInitWindowData)data;
        (m_horseUuid, m_useItemCallback) = (renewal.horseUuid, renewal.useItemCallback);
        // If the horse can't be found, the card and the range stay as they were built, but the
        // ribbons are still counted.
        if (ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) is { } horse)
        {
            m_horseProfile.setInfo(horse);
            if (GameTableHelper.instance.findHorseGradeRow(horse) is { } row)
                m_newMateChance.Text = StringHelper.toRange(row.getMateCount(0), row.getMateCount(1));
        }

        countTickets();
    }

    public void onUse()
    {
        if (m_initMateChanceItemCount == 0)
        {
            windows.openOkCancelMsgBox(StringHelper.get("common_info"), StringHelper.get("system_item_exhaust03", StringHelper.get("ticket_mate")), eResource.UIMsgBoxCommon, onOpenShop, null);
            return;
        }

        // The request needs the id from the item table, not the kind of item; without a row
        // nothing is sent.
        if (GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.InitMateChanceTicket, 1).FirstOrDefault() is { } ticket)
            FarmHorseController.getInstance().requestUseItem(ticket.id, m_horseUuid, 1, (_, _) => endUse());
    }

    public void onOpenShop() => GameMsgHelper.post(new GotoShop(eShopCategory.Ticket, eItemShopTab.Ticket));

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void messageRefresh(object? data) => countTickets();

    /// <summary>The way to the shop also leads to where the horse is sold.</summary>
    protected override void messageHorseStatus(object? data)
    {
        // A message about another horse, or about this one while it can still be found, leaves the
        // window open.
        if (data as string == m_horseUuid && ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) is null)
            onClose();
    }

    private void endUse()
    {
        // The callback and the message come before the check below, as the answer may arrive when
        // this window is gone and the mating window must still show the new chances.
        m_useItemCallback?.Invoke();
        windows.sendMessageUI(eResource.UIMatingWindow, eMessageUI.RefreshEnableMating);
        if (ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) is { } horse)
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_reset_mate03", horse.mateChance), true));
        if (this.IsAlive())
            onClose();
    }

    private void countTickets()
    {
        m_initMateChanceItemCount = ItemHelper.instance.findFirstItemCount(eItem.InitMateChanceTicket);
        m_curMateChanceItemCount.Text = FormattableString.Invariant($"{m_initMateChanceItemCount}/{NeededTickets}");
        // With 2 ribbons the text is 2/1 in ink; with none it is 0/1 in the warning colour.
        m_curMateChanceItemCount.Color = m_initMateChanceItemCount == 0 ? Theme.Bad : Theme.Ink;
    }
}
