/*
 * Builds the widget tree of the window that offers a new horseshoe for a worn one. The widgets
 * that change later are stored, while the tree is put together, in the window, in its item info
 * and in that info's profile. Texts that depend on the item start empty; initialize fills them
 * once the window has its data.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIExhaustHorseShoeWindow
{
    [Template("UI/Prefab/UIExhaustHorseShoeWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIExhaustHorseShoeWindow();
        UIItemInfo info = window.m_item;
        // The profile comes from the initializer of m_item, so it exists as soon as the window is
        // constructed.
        UIItemProfile card = info.m_proFile!;
        // Made ahead of the tree because its icon and text are also kept as fields, through which
        // initialize shows the currency and the price. It joins the tree as the last child.
        window.m_buyButton = Ui.priceButton("Buy", RectTransform.At(Anchor.BottomRight, -44f, 34f, 250f, 72f), "Gold", "", window.onBuy);
        window.m_buyCurrencyIcon = window.m_buyButton.icon;
        window.m_buyCurrencyValue = window.m_buyButton.text;
        // Change and Cancel have the same rectangle at the bottom left, so initialize must show
        // just one of them. The card ends at 56 + 146 = 202, and the texts beside it begin at 226.
        SceneObject tree = Ui.window("UIExhaustHorseShoeWindow", 660f, 450f, StringHelper.get("common_info"), window.onClose,
            window.m_description = Ui.paragraph("Text", RectTransform.TopBar(74f, 44f, 44f, 58f), "", 23f, align: Anchor.Center),
            card.m_imgCard = Ui.box("Card", RectTransform.At(Anchor.TopLeft, 56f, -146f, 146f, 146f), Theme.slot(Theme.Off),
                card.m_imgIcon = Ui.icon("Icon", RectTransform.Fill(18f, 18f, 18f, 18f), null),
                window.m_itemBuyCount = Ui.bold("BuyCount", RectTransform.BottomBar(30f, 8f, 10f, 4f), "", 22f, align: Anchor.Right)),
            info.m_name = Ui.label("Name", RectTransform.TopBar(42f, 226f, 40f, 152f), "", 28f, Theme.Ink, Anchor.Left, FontWeight.Black),
            info.m_stat1 = Ui.label("Effect", RectTransform.TopBar(34f, 226f, 40f, 196f), "", 21f, Theme.Go.Darker(0.2f), Anchor.Left),
            info.m_stat2 = Ui.label("Effect2", RectTransform.TopBar(34f, 226f, 40f, 228f), "", 21f, Theme.Go.Darker(0.2f), Anchor.Left),
            card.m_objShoeCount = Ui.group("Owned", RectTransform.TopBar(34f, 226f, 40f, 260f),
                Ui.label("Title", RectTransform.LeftBar(110f), StringHelper.get("label_owned"), 20f, Theme.InkSoft, Anchor.Left),
                card.m_txtShoeCount = Ui.label("Count", RectTransform.Fill(112f), "", 22f, Theme.Ink, Anchor.Left, FontWeight.Black)),
            window.m_changeEquipButton = Ui.button("Change", RectTransform.At(Anchor.BottomLeft, 44f, 34f, 250f, 72f), StringHelper.get("label_change"), window.onChangeEquip, eButtonLook.Calm).Owner,
            window.m_cancelButton = Ui.button("Cancel", RectTransform.At(Anchor.BottomLeft, 44f, 34f, 250f, 72f), StringHelper.get("common_cancel"), window.onClose, eButtonLook.Quiet).Owner,
            window.m_buyButton);
        // The profile and the info hold widgets of this tree, so they are added to it beside the
        // window itself.
        tree.Add(card);
        tree.Add(info);
        return Ui.asWindow(window, tree);
    }
}
