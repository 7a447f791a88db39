/*
 * Builds the controls that a player types in, switches or drags: a text line, a tab, a toggle and
 * a slider. The methods put the look together from boxes, labels and icons, then hand those parts
 * and the caller's callback to the component that does the work, and return it. In the toggle and
 * the slider the visible parts ignore the pointer, and one clear image over the whole area catches
 * it.
 */
namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>A line to type in.</summary>
    public static InputField input(string name, RectTransform rect, string placeholder, int maxLength, Action<string>? changed = null)
    {
        // Text, caret and selection are scaled from the height, which must be fixed: 60 gives
        // letters of 27.6 and a caret of about 33.
        float size = rect.SizeDelta.Y * 0.46f;
        var text = label("Text", RectTransform.Fill(20f, 4f, 20f, 4f), "", size, Theme.Ink, Anchor.Left);
        // Has the same rectangle as the text, so the hint stands where the typing will begin.
        var hint = label("Placeholder", RectTransform.Fill(20f, 4f, 20f, 4f), placeholder, size, Theme.InkSoft, Anchor.Left, FontWeight.Medium);
        var caret = new SceneObject("Caret", new RectTransform { SizeDelta = new(3f, size * 1.2f) });
        caret.Add(new Image { Color = Theme.Calm, IsTarget = false });
        // A child of the text, so its position counts from the text's own rectangle and not from
        // the frame.
        caret.SetParent(text.Owner, keepWorld: false);
        // Starts with no width at 20, the left margin of the text, and comes first among the
        // children to lie behind the letters.
        Box selection = box("Selection", RectTransform.At(Anchor.Left, 20f, 0f, 0f, size * 1.3f), new BoxStyle { Radius = 5f, Top = Theme.Calm.WithAlpha(0.3f) });
        selection.IsTarget = false;
        return box(name, rect, Theme.Hollow with { Border = Theme.Line, BorderWidth = 2f }, selection, text, hint)
            .Owner.Add(new InputField { Label = text, Placeholder = hint, Caret = caret, Selection = selection.Owner, MaxLength = maxLength, Changed = changed });
    }

    /// <summary>One tab of a bar: a plain face that the bar tints, and a caption.</summary>
    public static Button tab(string name, RectTransform rect, string caption, Action? clicked, string? icon = null)
    {
        var face = box(name, rect, Theme.Plain);
        if (icon is not null)
            add(face, Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 34f, 34f), icon));
        // With an icon, which ends at 46, the caption starts at 50.
        add(face, label("Text", RectTransform.Fill(icon is null ? 10f : 50f, 4f, 10f, 4f), caption, 22f, Color.White, Anchor.Center, FontWeight.Black));
        return pressable(face, clicked);
    }

    /// <summary>A switch that slides between off and on.</summary>
    public static UIToggleButton toggle(string name, RectTransform rect, Action<bool> changed)
    {
        // Leaves 4 above and below the knob, the same as the gap at its side.
        float knob = rect.SizeDelta.Y - 8f;
        Box on = toggleFace("On", Theme.bar(Theme.Go), RectTransform.At(Anchor.Right, -4f, 0f, knob, knob));
        Box off = toggleFace("Off", Theme.Track, RectTransform.At(Anchor.Left, 4f, 0f, knob, knob));
        // Both faces fill the same area; m_on and m_off tell the component which belongs to which
        // state.
        SceneObject area = group(name, rect, off, on);
        // The faces and knobs are no targets, so this unseen image is what the pointer finds.
        area.Add(new Image { Color = Color.Clear });
        var toggle = area.Add(new UIToggleButton { m_onClick1 = changed, m_onClick2 = static () => GameSoundHelper.post(eSfxId.Click_01) });
        toggle.m_on.add(on);
        toggle.m_off.add(off);
        return toggle;
    }

    /// <summary>A track with a knob, for a value from 0 to 1. Each new value is heard as it will be.</summary>
    public static UISlider slider(string name, RectTransform rect, Action<float> changed)
    {
        float knob = rect.SizeDelta.Y - 8f;
        Box fill = box("Fill", RectTransform.Fill(), Theme.bar(Theme.Go));
        fill.IsTarget = false;
        Box handle = box("Knob", RectTransform.At(Anchor.Left, 0f, 0f, knob, knob), Theme.Card with { Radius = 100f, BorderWidth = 0f, ShadowSize = 6f, ShadowDrop = 2f });
        handle.IsTarget = false;
        // Centred, so that the knob's position means its middle.
        handle.Rect().Pivot = new(0.5f);
        // Narrower than the area by one knob, half at each end, so the knob stays inside at 0 and
        // at 1. In an area of 300 by 40 the knob is 32 and the track 268: the middle runs from 16
        // to 284.
        Box track = box("Track", new RectTransform { AnchorMin = new(0f, 0.5f), AnchorMax = new(1f, 0.5f), SizeDelta = new(-knob, 16f) }, Theme.Track, fill, handle);
        track.IsTarget = false;
        SceneObject area = group(name, rect, track);
        // Takes the pointer over the full height, not just on the track of 16.
        area.Add(new Image { Color = Color.Clear });
        return area.Add(new UISlider
        {
            m_fill = fill.Rect(),
            m_knob = handle.Rect(),
            m_changed = changed,
            m_set = static _ => GameSoundHelper.post(eSfxId.Click_03),
        });
    }

    /// <summary>
    /// The knob is a child of its face, so the two are shown and hidden together.
    /// </summary>
    private static Box toggleFace(string name, BoxStyle track, RectTransform knob)
    {
        Box handle = box("Knob", knob, Theme.Card with { Radius = 100f, BorderWidth = 0f, ShadowSize = 6f, ShadowDrop = 2f });
        handle.IsTarget = false;
        Box face = box(name, RectTransform.Fill(), track, handle);
        face.IsTarget = false;
        return face;
    }
}
