/*
 * Builds text fields and tabs from the simpler parts of Ui. Both methods take their measures from
 * the given rectangle or icon and return the component that the caller goes on working with.
 */
namespace Fernhoof;

public static partial class Ui
{
    /// <summary>A line to type in.</summary>
    public static InputField input(string name, RectTransform rect, string placeholder, int maxLength, Action<string>? changed = null)
    {
        // Text and caret follow the field's height: 50 units give a text size of 23 and a caret
        // 27.6 high.
        float size = rect.SizeDelta.Y * 0.46f;
        var text = label("Text", RectTransform.Fill(20f, 4f, 20f, 4f), "", size, Theme.Ink, Anchor.Left);
        var hint = label("Placeholder", RectTransform.Fill(20f, 4f, 20f, 4f), placeholder, size, Theme.InkSoft, Anchor.Left, FontWeight.Medium);
        var caret = new SceneObject("Caret", new RectTransform { SizeDelta = new(3f, size * 1.2f) });
        caret.Add(new Image { Color = Theme.Calm, IsTarget = false });
        // As a child of the text, the caret is placed relative to it and moves along with it.
        caret.SetParent(text.Owner, keepWorld: false);
        return box(name, rect, Theme.Hollow with { Border = Theme.Line, BorderWidth = 2f }, text, hint)
            .Owner.Add(new InputField { Label = text, Placeholder = hint, Caret = caret, MaxLength = maxLength, Changed = changed });
    }

    /// <summary>One tab of a bar: a plain face that the bar tints, and a caption.</summary>
    public static Button tab(string name, RectTransform rect, string caption, Action? clicked, string? icon = null)
    {
        var face = box(name, rect, Theme.Plain);
        if (icon is not null)
            add(face, Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 34f, 34f), icon));
        // With an icon, the caption starts at 50, just past the icon's right edge at 12 + 34 = 46;
        // without one, both sides keep a margin of 10.
        add(face, label("Text", RectTransform.Fill(icon is null ? 10f : 50f, 4f, 10f, 4f), caption, 22f, Color.White, Anchor.Center, FontWeight.Black));
        return pressable(face, clicked);
    }
}
