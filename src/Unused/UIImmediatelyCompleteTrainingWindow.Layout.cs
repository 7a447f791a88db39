/*
 * Builds the window's objects and ties them to the fields that the logic half of the class works
 * with. The title starts with the text for a running course, which endCoolTime later replaces. The
 * ad button also serves as the place from which the money flies.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIImmediatelyCompleteTrainingWindow
{
    [Template("UI/Prefab/UIImmediatelyCompleteTrainingWindow")]
    private static SceneObject build()
    {
        var window = new UIImmediatelyCompleteTrainingWindow();
        Button free = Ui.button("Ads", RectTransform.At(Anchor.Bottom, 0f, 30f, 264f, 88f), StringHelper.get("reduce_break"), window.onShowAd, eButtonLook.Warm, "icon_ads");
        // Wrapped so that endCoolTime can lock the button.
        window.m_showAdButton = Ui.interactable(free);
        return Ui.asWindow(window, Ui.window("UIImmediatelyCompleteTrainingWindow", 640f, 340f, "", window.onClose,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 400f, 70f), StringHelper.get("horse_state_training"), out window.m_title),
            window.m_coolTimeText = Ui.label("Left", RectTransform.TopBar(90f, 30f, 30f, 76f), "", 48f, Theme.Warm, Anchor.Center, FontWeight.Black),
            window.m_currencyEventStartObject = free.Owner));
    }
}
