/*
 * Builds the box that asks whether to buy another place, with one button for gold and one for
 * gems. Price, picture, title and text start out empty here and are filled in when the box is
 * opened, where one of the buttons may also be taken away.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIGameMsgBoxExpansion
{
    [Template("UI/Prefab/UIMsgBoxExpansion")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxExpansion();
        // The buttons are 270 wide and their centres 288 apart, which leaves 18 between them.
        Button gold = price("OkGold", -144f, box.onOkGold, eButtonLook.Go, out box.m_expansionPriceIcon, out box.m_expansionPriceValue);
        Button gem = price("OkGem", 144f, box.onOk, eButtonLook.Magic, out box.m_directPriceIcon, out box.m_directPriceValue);
        box.m_okGold = Ui.interactable(gold);
        box.m_okGem = Ui.interactable(gem);
        return Ui.asWindow(box, Ui.window("UIMsgBoxExpansion", 640f, 410f, "", box.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            box.m_houseIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -52f, 92f, 92f), null),
            box.m_body = Ui.paragraph("Body", RectTransform.Fill(48f, 148f, 48f, 150f), "", 25f, align: Anchor.Center),
            box.m_txtLock = Ui.label("Lock", RectTransform.BottomBar(30f, 48f, 48f, 112f), "", 21f, Theme.Bad),
            gold, gem));
    }

    /// <summary>
    /// Hands out the button's own icon and text, so that the box can change a price later without
    /// searching for them.
    /// </summary>
    private static FaceButton price(string name, float x, Action clicked, eButtonLook look, out Image icon, out Label value)
    {
        FaceButton button = Ui.priceButton(name, RectTransform.At(Anchor.Bottom, x, 28f, 270f, 76f), "Gold", "", clicked, look);
        icon = button.icon;
        value = button.text;
        return button;
    }
}
