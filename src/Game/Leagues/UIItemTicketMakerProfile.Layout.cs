/*
 * Builds the card with the ticket count, the waiting time and the buy button, and returns the
 * profile component that drives it. The caller still has to call initialize with the maker's uuid,
 * as count, time and picture start out empty.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UIItemTicketMakerProfile
{
    internal static UIItemTicketMakerProfile build(string name, RectTransform rect)
    {
        var maker = new UIItemTicketMakerProfile();
        // The arguments are evaluated before Add runs, so the profile already has its widgets when
        // it joins the card's object.
        return Ui.card(name, rect,
            maker.m_imgTicket = Ui.icon("Ticket", RectTransform.At(Anchor.TopLeft, 18f, -12f, 84f, 84f), null),
            Ui.label("Title", RectTransform.TopBar(28f, 114f, 16f, 14f), StringHelper.get("common_item_etc"), 19f, Theme.InkSoft, Anchor.Left),
            maker.m_txtCount = Ui.label("Count", RectTransform.TopBar(46f, 114f, 16f, 40f), "", 38f, Theme.Ink, Anchor.Left, FontWeight.Black),
            maker.m_objTicketTime = Ui.row("Wait", RectTransform.At(Anchor.BottomLeft, 18f, 22f, 130f, 34f), 6f, Anchor.Left,
                Ui.icon("Clock", new RectTransform { SizeDelta = new(30f) }, "icon_clock"),
                maker.m_txtTime = Ui.label("Time", new RectTransform { SizeDelta = new(92f, 30f) }, "", 21f, Theme.Ink, Anchor.Left)),
            Ui.button("BuyTicket", RectTransform.At(Anchor.BottomRight, -16f, 14f, 132f, 56f), StringHelper.get("label_buy"), maker.OnClickBuy, eButtonLook.Warm))
            .Owner.Add(maker);
    }
}
