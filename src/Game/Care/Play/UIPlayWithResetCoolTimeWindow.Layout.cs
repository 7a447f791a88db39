/*
 * Builds the window that offers to end a trick's rest, with one button for the break and one for
 * the price.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public partial class UIPlayWithResetCoolTimeWindow
{
    [Template("UI/Prefab/UIPlayWithResetCoolTimeWindow")]
    private static SceneObject build()
    {
        var window = new UIPlayWithResetCoolTimeWindow();
        FaceButton ad = Ui.button("Break", RectTransform.TopBar(72f, 60f, 60f, 136f), " ", window.onShowAd, eButtonLook.Magic, "icon_ads");
        FaceButton price = Ui.paying(Ui.button("Price", RectTransform.TopBar(72f, 60f, 60f, 224f), " ", window.onUseItem, icon: "Cash"));
        // Only the break button is kept as interactable, since initialize switches it off once the
        // breaks are used up. Both captions stay blank until initialize fills them.
        window.m_adButton = Ui.interactable(ad);
        window.m_adText = ad.text;
        window.m_currencyText = price.text;
        return Ui.asWindow(window, Ui.window("UIPlayWithResetCoolTimeWindow", 560f, 336f, StringHelper.get("play_reset_title"), window.onClose,
            Ui.paragraph("Question", RectTransform.TopBar(70f, 40f, 40f, 58f), StringHelper.get("play_reset_text"), 23f, align: Anchor.Center), ad, price));
    }
}
