using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceGallop
{
    [Template("UI/Prefab/UIRaceGallop")]
    private static SceneObject build()
    {
        var gallop = new UIRaceGallop { m_clickHandDummy = Ui.group("ClickHand", new RectTransform { SizeDelta = default, AnchoredPosition = new(52f, 34f) }) };
        Box face = Ui.box("Face", new RectTransform { SizeDelta = new(156f) }, Theme.button(eButtonLook.Magic, isRound: true) with { LipHeight = 9f },
            Ui.bold("Text", RectTransform.BottomBar(34f, 18f, 18f, 17f), StringHelper.get("label_gallop"), 23f, Theme.letterEdge(eButtonLook.Magic)));
        face.IsTarget = false;
        face.Owner.Add(new PressMotion { m_pressedScale = 0.9f });
        return new("UIRaceGallop", new RectTransform { SizeDelta = new(196f) })
        {
            // The whole disc inside the gauge answers, so that a hurried thumb or pointer does not miss it.
            Components = [new Image { Color = Color.Clear }, gallop, new ForwardsPress { m_face = face.GetComponent<PressMotion>()! }],
            // The gauge round the button is drawn over it: the cap stands outside.
            Children = [face, RaceKeys.cap(RaceKeys.Gallop, RectTransform.At(Anchor.TopLeft, -58f, 18f, 80f, 26f)), gallop.m_clickHandDummy],
        };
    }

    /// <summary>The face gives way wherever the button is pressed.</summary>
    private sealed class ForwardsPress : Component, IPointerDown, IPointerUp
    {
        public PressMotion m_face = null!;

        public void OnPointerDown(PointerEvent pointer) => m_face.OnPointerDown(pointer);

        public void OnPointerUp(PointerEvent pointer) => m_face.OnPointerUp(pointer);
    }
}
