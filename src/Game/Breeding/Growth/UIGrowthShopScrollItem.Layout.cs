/*
 * Builds the card of one growth item in the shop and wires it to its component. The component is
 * created first, because the buttons need its handlers and the parts are stored in its fields as
 * they are made. It joins the card last, and the card's root object is returned.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIGrowthShopScrollItem
{
    internal static SceneObject build()
    {
        var item = new UIGrowthShopScrollItem();
        Color edge = Theme.letterEdge(eButtonLook.Go);
        // The button has no text of its own; the currency icon and the price are put inside it
        // below.
        Button buy = Ui.button("Buy", RectTransform.At(Anchor.Bottom, 0f, 12f, 196f, 56f), "", item.onBuy);
        item.m_currencyIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 3f, 36f, 36f), null);
        item.m_currencyValue = Ui.bold("Price", RectTransform.Fill(50f, 4f, 14f, 10f), "", 24f, edge);
        item.m_currencyIcon.Owner.SetParent(buy.Owner, keepWorld: false);
        item.m_currencyValue.Owner.SetParent(buy.Owner, keepWorld: false);
        FaceButton use = Ui.button("Use", RectTransform.At(Anchor.Bottom, 0f, 74f, 196f, 56f), "", item.onUse, eButtonLook.Warm);
        // Kept apart from the button, because the text changes with the number of uses.
        item.m_useText = use.text;
        item.m_useButton = Ui.interactable(use);
        Box card = Ui.card("Item", new RectTransform { SizeDelta = new(224f, 310f) },
            item.m_itemName = Ui.label("Name", RectTransform.TopBar(32f, 10f, 10f, 12f), "", 20f, Theme.Ink, Anchor.Center, FontWeight.Black),
            item.m_itemIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -42f, 88f, 88f), null),
            item.m_growthTrackIcon = Ui.icon("Track", RectTransform.At(Anchor.TopLeft, 14f, -44f, 36f, 36f), null),
            Ui.count("Owned", RectTransform.At(Anchor.Top, 58f, -100f, 46f, 32f), "", out item.m_haveCount),
            item.m_itemEffect = Ui.label("Effect", RectTransform.TopBar(30f, 8f, 8f, 134f), "", 18f, s_helps),
            use, buy);
        card.Owner.Add(item);
        return card.Owner;
    }
}
