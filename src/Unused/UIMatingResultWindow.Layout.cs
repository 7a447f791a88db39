/*
 * Lays out the mating window: the mare's portrait and the kind names on top, the prediction below
 * them, and two groups in the same place at the bottom. setWaiting shows one of these groups at a
 * time, either the time left with the speed-up button or the button that brings the foal. The
 * handlers and fields used here are in the logic half of the class.
 */
using Fernhoof.Breeding;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public partial class UIMatingResultWindow
{
    [Template("UI/Prefab/UIMatingResultWindow")]
    private static SceneObject build()
    {
        // Made before the tree, because the calls below set its fields while they build the parts.
        var window = new UIMatingResultWindow();
        return Ui.asWindow(window, Ui.window("UIMatingResultWindow", 760f, 470f, StringHelper.get("horse_state_pregnant"), window.onClose,
            Ui.box("Mare", RectTransform.TopBar(158f, 28f, 28f, 52f), Theme.well(Color.Hex(0x7FCB7A)),
                window.m_portrait = Ui.portrait("Picture", RectTransform.LeftBar(230f, 6f, 6f, 10f)),
                window.m_kind = Ui.paragraph("Kind", RectTransform.Fill(260f, 16f, 20f, 16f), "", 26f, Theme.Ink, Anchor.Left)),
            window.m_prediction = UIMatingPredictionGrade.create(RectTransform.At(Anchor.Top, 0f, -222f, 620f, 90f)),
            window.m_coolTime = Ui.group("Wait", RectTransform.BottomBar(84f, 40f, 40f, 28f),
                window.m_lastTime = Ui.label("Left", RectTransform.Fill(0f, 0f, 300f), "", 44f, Theme.Warm, Anchor.Center, FontWeight.Black),
                Ui.button("BornNow", RectTransform.At(Anchor.Right, 0f, 0f, 280f, 78f), StringHelper.get("label_speed_up"), window.onImmediatelyBorn, eButtonLook.Magic)),
            window.m_endCoolTime = Ui.group("Ready", RectTransform.BottomBar(84f, 40f, 40f, 28f),
                Ui.button("Born", RectTransform.At(Anchor.Center, 0f, 0f, 320f, 78f), StringHelper.get("common_done"), window.onBorn))));
    }
}
