/*
 * Builds the view of the cards: the fan, the count of those left, the count on the turned card,
 * the tap area and the button to skip. Cards hang on a parent below the lower edge of the screen,
 * so that a small turn of a card moves it along a wide arc.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIOpenChestWindowCardBundle
{
    // The cards turn about a point below the screen.
    private const float PivotDepth = 460f;
    /// <summary>
    /// Measured from the pivot: 460 + 128 = 588, which puts a resting card 128 above the lower
    /// edge. An opened one stands 452 above it.
    /// </summary>
    private const float RestHigh = PivotDepth + 128f;
    private const float OpenHigh = PivotDepth + 452f;

    internal static UIOpenChestWindowCardBundle build()
    {
        var bundle = new UIOpenChestWindowCardBundle
        {
            m_cardParent = Ui.group("Cards", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 0f), Pivot = new(0.5f), AnchoredPosition = new(0f, -PivotDepth), SizeDelta = new(10f, 10f) }),
        };
        bundle.m_openItemCountObject = Ui.group("OpenCount", RectTransform.At(Anchor.Bottom, 220f, 420f, 160f, 70f),
            bundle.m_openItemCount = Ui.bold("Value", RectTransform.Fill(), "", 56f, align: Anchor.Left));
        bundle.m_tapObject = Ui.byEnter(Ui.tapArea("Tap", RectTransform.Fill(), bundle.onTap)).Owner;
        // The hint is a child of the tap area, so it is seen just while a tap is accepted.
        Ui.toast("Hint", RectTransform.At(Anchor.Bottom, 0f, 20f, 320f, 50f), StringHelper.get("label_tap_to_continue"), out _).Owner.SetParent(bundle.m_tapObject, keepWorld: false);
        Box left = Ui.box("Left", RectTransform.At(Anchor.BottomRight, -28f, 26f, 132f, 54f), Theme.Pill,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 4f, 46f, 58f), "card_back"),
            bundle.m_lastCardCount = Ui.bold("Value", RectTransform.Fill(58f, 2f, 12f, 2f), "", 28f));
        // The skip button comes after the tap area, which fills the whole bundle and would
        // otherwise lie over it.
        return Ui.group("CardBundle", RectTransform.Fill(), bundle.m_cardParent, left, bundle.m_openItemCountObject, bundle.m_tapObject,
            Ui.iconButton("Skip", RectTransform.At(Anchor.TopRight, -28f, -24f, 68f, 68f), "mark_skip", bundle.onSkip, eButtonLook.Quiet, tip: "label_skip")).Add(bundle);
    }
}
