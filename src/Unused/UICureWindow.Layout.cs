/*
 * Builds the window and ties its two buttons to onShowAd and onUseItem. Their captions are left
 * empty here, because initialize fills them from the table row of the horse's event.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UICureWindow
{
    [Template("UI/Prefab/UICureWindow")]
    private static SceneObject build()
    {
        var window = new UICureWindow();
        FaceButton treat = Ui.button("Treat", RectTransform.At(Anchor.Bottom, -142f, 30f, 264f, 88f), "", window.onShowAd, eButtonLook.Warm, "icon_clock");
        // Two buttons 264 wide, set 142 to either side of the middle, leave a gap of 20 between
        // them. The Gold icon stands until initialize sets the currency of the row.
        FaceButton medicine = Ui.priceButton("Medicine", RectTransform.At(Anchor.Bottom, 142f, 30f, 264f, 88f), "Gold", "", window.onUseItem);
        window.m_showAdText = treat.text;
        window.m_useItemText = medicine.text;
        window.m_useItemIcon = medicine.icon;
        window.m_showAdButton = Ui.interactable(treat);
        return Ui.asWindow(window, Ui.window("UICureWindow", 640f, 360f, StringHelper.get("common_cure"), window.onClose,
            Ui.icon("Injury", RectTransform.At(Anchor.Top, 0f, -56f, 92f, 92f), "icon_event_injury"),
            Ui.paragraph("Text", RectTransform.TopBar(70f, 40f, 40f, 154f), StringHelper.get("system_horse_cure"), 23f, Theme.Ink, Anchor.Center),
            treat, medicine));
    }
}
