/*
 * Builds the widgets of the buy window and hands those that change to the window's fields. Their
 * texts start empty; setInfo and the countdown fill them once the window has been given a ticket
 * maker.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UIItemBuyWindow
{
    [Template("UI/Prefab/UIItemBuyWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIItemBuyWindow();
        // Made ahead of the rest because the price label and its icon are taken from the finished
        // button, which then goes in as the last child.
        FaceButton buy = Ui.priceButton("Buy", RectTransform.At(Anchor.Bottom, 0f, 30f, 250f, 76f), "Cash", "", window.onClickCash);
        window.m_txtCash = buy.text;
        window.m_imgPrice = buy.icon;
        // The assignments among the arguments run while the tree is put together. The fields are
        // declared non-null and written to without a check, so a widget dropped here would make
        // setInfo or the countdown throw.
        return Ui.asWindow(window, Ui.window("UIItemBuyWindow", 560f, 440f, StringHelper.get("common_item_etc"), window.onClose,
            window.m_txtName = Ui.label("Name", RectTransform.TopBar(44f, 40f, 40f, 52f), "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.box("Well", RectTransform.At(Anchor.Top, 0f, -104f, 200f, 128f), Theme.well(Theme.Calm),
                window.m_imgItem1 = Ui.icon("Ticket", RectTransform.Fill(30f, 8f, 30f, 8f), null),
                window.m_txtLimit = Ui.bold("Package", RectTransform.At(Anchor.BottomRight, -10f, 4f, 84f, 40f), "", 32f, align: Anchor.Right)),
            Ui.row("Held", RectTransform.TopBar(42f, 40f, 40f, 250f), 8f, Anchor.Center,
                window.m_imgItem2 = Ui.icon("HeldIcon", new RectTransform { SizeDelta = new(40f) }, null),
                Ui.fitWidth(window.m_txtCount = Ui.label("Count", new RectTransform { SizeDelta = new(50f, 36f) }, "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black)),
                Ui.group("Gap", new RectTransform { SizeDelta = new(16f, 10f) }),
                Ui.icon("Clock", new RectTransform { SizeDelta = new(34f) }, "icon_clock"),
                Ui.fitWidth(window.m_txtTimer = Ui.label("Timer", new RectTransform { SizeDelta = new(100f, 36f) }, "", 24f, Theme.InkSoft, Anchor.Left))),
            buy));
    }
}
