/*
 * Builds the object tree of the window and hands the pieces that change later to the fields that
 * the other methods switch on and off. The tap area comes last in the panel and fills it; once it
 * is off, the Ok button takes over.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public partial class UIOpenItemWindow
{
    [Template("UI/Prefab/UIOpenItemWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UIOpenItemWindow { m_cardParent = Ui.group("Card", new RectTransform { SizeDelta = new(10f), AnchoredPosition = new(0f, 30f) }) };
        window.m_openItemCountObject = Ui.group("OpenCount", new RectTransform { SizeDelta = new(160f, 70f), AnchoredPosition = new(230f, 30f) },
            window.m_openItemCount = Ui.bold("Value", RectTransform.Fill(), "", 56f, align: Anchor.Left));
        window.m_okObject = Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 48f, 280f, 72f), StringHelper.get("common_ok"), window.onClose)).Owner;
        window.m_tapObject = Ui.byEnter(Ui.tapArea("Tap", RectTransform.Fill(), window.onTap)).Owner;
        // The hint hangs under the tap area, so switching that off hides both.
        Ui.toast("Hint", RectTransform.At(Anchor.Bottom, 0f, 60f, 320f, 50f), StringHelper.get("label_tap_to_continue"), out _).Owner.SetParent(window.m_tapObject, keepWorld: false);
        return Ui.asWindow(window, Ui.group("UIOpenItemWindow", RectTransform.Fill(),
            Ui.box("Veil", RectTransform.Fill(), Theme.Stage),
            Ui.group("Panel", RectTransform.Fill(), window.m_cardParent, window.m_openItemCountObject, window.m_okObject, window.m_tapObject)));
    }
}
