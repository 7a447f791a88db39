/*
 * Builds the wheel and fills it with fields. build() makes the fixed parts: rim, wheel, hub and
 * pointer, with the pan as a component on the wheel itself. setFields() then adds one field per
 * runner as a child of the wheel and lists it in m_items. It needs the wheel's size, so build()
 * comes first, and the wheel is initialised only after both.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRoulettePan
{
    /// <summary>
    /// Taken in turn and repeated: the fifth field has the colour of the first.
    /// </summary>
    private static readonly Color[] s_fields = [Color.Hex(0xFF8A3D), Color.Hex(0x4E9DF5), Color.Hex(0xF0587A), Color.Hex(0x3FBF8B)];

    private static readonly BoxStyle s_rim = new()
    {
        Radius = 1000f, Top = Color.Hex(0xFFD873), Bottom = Color.Hex(0xF08A1E), Border = Color.Hex(0xA85410), BorderWidth = 4f,
        Shadow = Color.Hex(0x1A2350, 0.4f), ShadowSize = 18f, ShadowDrop = 7f,
    };

    private static readonly BoxStyle s_hub = new() { Radius = 1000f, Top = Color.White, Bottom = Color.Hex(0xDCE4FA), Border = Color.Hex(0xF08A1E), BorderWidth = 6f };

    /// <summary>The wheel in its rim, with the pointer on top.</summary>
    internal static UIRoulettePan build(Vector2 place, float side, out SceneObject tree)
    {
        // Sets only these options and leaves the others at their defaults, among them the scatter
        // rate that field() reads. The stop curve ends at 0.015, a little above zero.
        var pan = new UIRoulettePan
        {
            m_arrow = pointer(side * 0.5f),
            m_readyAnimationCurve = Curve.Smooth(0f, 0.08f, 0.06f, 1f),
            m_stopAnimationCurve = new Curve(new CurveKey(0f, 1f, 0f, -0.4f), new CurveKey(0.6f, 0.62f, -0.9f, -0.9f), new CurveKey(1f, 0.015f, -1.2f)),
            m_options = { spinV = 1700f, startWaitTime = 0.15f, stopWaitTime = 0.7f },
        };
        // Smaller than the rim by 18 on each side. Hub and pointer are its siblings, not its
        // children, so they stay upright while the wheel turns.
        SceneObject wheel = new("Wheel", new RectTransform { SizeDelta = new(side - 36f) }) { Components = [pan] };
        tree = Ui.box("Pan", new RectTransform { SizeDelta = new(side), AnchoredPosition = place }, s_rim,
            wheel,
            Ui.box("Hub", new RectTransform { SizeDelta = new(side * 0.2f) }, s_hub, Ui.icon("Icon", RectTransform.Fill(12f, 12f, 12f, 12f), "horseshoe")),
            pan.m_arrow);
        return pan;
    }

    /// <summary>Makes a field for each runner. Before the wheel is initialised.</summary>
    public void setFields(int count)
    {
        // Destroys the fields of an earlier call, so that a new count replaces them and does not
        // pile up on them. A count of zero leaves the wheel empty.
        foreach (UIRoulettePanItem old in m_items)
            old.Owner.Destroy();
        m_items.Clear();
        float side = this.Rect().SizeDelta.X;
        for (int i = 0; i < count; i++)
        {
            var item = field(side, 360f / count, s_fields[i % s_fields.Length]);
            item.Owner.SetParent(Owner, keepWorld: false);
            // Shares the circle evenly: with 8 runners a field spans 45 degrees, and the one at
            // index 3 lies at 135.
            item.Transform.LocalEuler = new(0f, 0f, i * 360f / count);
            m_items.Add(item);
        }
    }

    private UIRoulettePanItem field(float side, float angle, Color color)
    {
        // Picture and number start empty; the item keeps hold of both so that they can be filled
        // in later. Sizes are shares of the wheel's side and grow with it.
        var item = new UIRoulettePanItem();
        var slice = new SceneObject("Slice", RectTransform.Fill()).Add(new WheelField { angle = angle, Color = color });
        // Stops are scattered to one side of a field's own angle: its picture lies around the middle of them.
        SceneObject face = Ui.group("Face", new RectTransform { SizeDelta = new(side) },
            slice,
            item.m_icon = Ui.icon("Cap", RectTransform.At(Anchor.Top, 0f, side * -0.045f, side * 0.13f, side * 0.13f), null),
            item.m_name = Ui.bold("Number", RectTransform.At(Anchor.Top, 0f, side * -0.17f, 70f, side * 0.1f), "", side * 0.085f));
        // Only the face is turned, so the field itself keeps its plain angle. At a scatter rate of
        // 0.8, a field of 45 degrees would turn its face by -18.
        face.Transform.LocalEuler = new(0f, 0f, angle * m_options.randAddRotationZRate * -0.5f);
        return Ui.group("Field", new RectTransform { SizeDelta = new(side) }, face).Add(item);
    }

    /// <summary>
    /// Sits at the top edge of the rim, 8 further in: a side of 500 gives a radius of 250 and a
    /// height of 242.
    /// </summary>
    private static SceneObject pointer(float radius) => Ui.group("Pointer", new RectTransform { SizeDelta = new(44f, 58f), AnchoredPosition = new(0f, radius - 8f) },
        Ui.icon("Icon", RectTransform.Fill(), "wheel_pointer"));
}
