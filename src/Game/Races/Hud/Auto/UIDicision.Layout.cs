/*
 * Builds the two forms of this component from one factory, create. The checkpoint of the bar gets
 * the ring, the light, the length and the result text; the small mark of a ranking row gets the
 * icon alone. What the small form lacks stays null, and the setters of the component pass over it.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIDicision
{
    /// <summary>
    /// The order must match the indexes in setDecisionValues: 0 for Perfect, 1 for Good, 2 for the
    /// rest.
    /// </summary>
    private static readonly string[] s_icons = ["mark_star", "icon_race_good", "icon_race_bad"];

    /// <summary>A checkpoint of the bar below a race that is watched.</summary>
    internal static SceneObject checkpoint()
    {
        UIDicision decision = create("Icon", new RectTransform { SizeDelta = new(44f) });
        Box dot = Ui.box("Dot", new RectTransform { SizeDelta = new(26f) }, new BoxStyle { Radius = 100f, Top = Color.Hex(0x39407F), Border = Color.White, BorderWidth = 4f });
        RingArt ready = new SceneObject("Ready", new RectTransform { SizeDelta = new(40f) }).Add(new RingArt { width = 5f, Color = Theme.Star });
        ready.Owner.Add(new StateAnimator { DefaultState = "Beat", States = { ["Beat"] = new Clip(0.7f) { Loops = true }.Scale(ready, 0.85f, 1.15f, Ease.InOut) } });
        RingArt light = new SceneObject("EnterLight", new RectTransform { SizeDelta = new(50f) }).Add(new RingArt { width = 25f, Color = Theme.Star.WithAlpha(0.75f) });
        decision.m_ready = ready;
        decision.m_enterLight = light;
        decision.m_txtLength = Ui.bold("Length", RectTransform.BottomBar(22f), "", 16f);
        // setActiveDicisionText switches the parent of this label, so the label needs the Result
        // group below. Put directly into the checkpoint, it would hide the checkpoint as a whole.
        decision.m_txtDicision = Ui.bold("Text", RectTransform.Fill(), "", 18f, Color.Hex(0x9C4A10));
        return new("Checkpoint", new RectTransform { SizeDelta = new(86f, 100f) })
        {
            Components = [decision],
            Children =
            [
                dot, light, ready, decision.m_imgDicision, decision.m_txtLength,
                Ui.group("Result", RectTransform.TopBar(26f), decision.m_txtDicision),
            ],
        };
    }

    /// <summary>The small mark in a row of the ranking.</summary>
    internal static UIDicision small(RectTransform rect)
    {
        // The component sits on the group and not on the icon, so hiding the icon leaves the
        // component itself active.
        UIDicision decision = create("Decision", RectTransform.Fill());
        return Ui.group("Decision", rect, decision.m_imgDicision).Add(decision);
    }

    /// <summary>
    /// The component is not attached to an object yet; the caller has to add it and to place
    /// m_imgDicision among the children.
    /// </summary>
    private static UIDicision create(string name, RectTransform rect) => new()
    {
        m_imgDicision = Ui.icon(name, rect, s_icons[0]),
        m_sprite = [.. s_icons.Select(Sprites.Find)],
    };
}
