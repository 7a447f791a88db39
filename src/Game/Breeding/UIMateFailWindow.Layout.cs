/*
 * Builds the window for a failed mating: the text, the sum that comes back and the button that
 * starts the advertisement. The sum stays empty until initialize has worked it out from the price.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public partial class UIMateFailWindow
{
    [Template("UI/Prefab/UIMateFailWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // Made first, because the tree stores the icon and the sum in its fields; refund later
        // passes on the icon's object in its message.
        var window = new UIMateFailWindow();
        return Ui.asWindow(window, Ui.window("UIMateFailWindow", 600f, 400f, StringHelper.get("mating_failed"), window.onClose,
            Ui.paragraph("Text", RectTransform.TopBar(96f, 48f, 48f, 66f), StringHelper.get("mating_failed_text"), 23f, Theme.Ink, Anchor.Center),
            Ui.box("Refund", RectTransform.At(Anchor.Top, 0f, -176f, 260f, 72f), Theme.Hollow,
                window.m_iconGold = Ui.icon("Gold", RectTransform.At(Anchor.Left, 30f, 0f, 54f, 54f), "Gold"),
                window.m_cost = Ui.label("Cost", RectTransform.Fill(96f, 0f, 20f), "", 32f, Theme.Ink, Anchor.Left, FontWeight.Black)),
            Ui.button("Ads", RectTransform.At(Anchor.Bottom, 0f, 30f, 330f, 78f), StringHelper.get("mating_refund"), window.onClickAds, eButtonLook.Warm, "icon_ads")));
    }
}
