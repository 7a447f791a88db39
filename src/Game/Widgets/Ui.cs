namespace Fernhoof.Widgets;

/// <summary>
/// The parts that all screens are built of. Each function makes an object and gives back the component that a screen will
/// want to hold; in a list of children it stands for its object. So a window reads as the tree that it shows:
/// <code>
/// Ui.card("Feed", RectTransform.At(Anchor.Top, 0, -20, 300, 120),
///     Ui.icon("Icon", RectTransform.At(Anchor.Left, 16, 0, 80, 80), "apple"),
///     window.m_name = Ui.label("Name", RectTransform.Fill(110, 10, 16, 60), "", 24, Theme.Ink, Anchor.Left),
///     Ui.button("Feed", RectTransform.At(Anchor.BottomRight, -14, 12, 140, 52), text("feed"), window.onFeed))
/// </code>
/// </summary>
public static partial class Ui
{
    /// <summary>An object that only holds others.</summary>
    public static SceneObject group(string name, RectTransform rect, params IEnumerable<SceneObject> children) =>
        new(name, rect) { Children = [.. children] };

    /// <summary>A text inside a line. It shrinks if it does not fit, so give it all the room there is.</summary>
    public static Label label(
        string name, RectTransform rect, string text, float size = 22f, Color? color = null, Anchor align = Anchor.Center, FontWeight weight = FontWeight.Bold) =>
        new SceneObject(name, rect).Add(new Label { Text = text, Size = size, Color = color ?? Theme.Ink, Align = align, Weight = weight });

    /// <summary>Running text over several lines.</summary>
    public static Label paragraph(string name, RectTransform rect, string text, float size = 20f, Color? color = null, Anchor align = Anchor.TopLeft)
    {
        var label = Ui.label(name, rect, text, size, color, align, FontWeight.Medium);
        label.Wraps = true;
        label.LineSpacing = 1.08f;
        return label;
    }

    /// <summary>White letters with a dark edge, readable on any ground: numbers, headings, captions of buttons.</summary>
    public static Label bold(string name, RectTransform rect, string text, float size = 24f, Color? edge = null, Anchor align = Anchor.Center)
    {
        var label = Ui.label(name, rect, text, size, Color.White, align, FontWeight.Black);
        label.Outline = edge ?? Theme.InkDark;
        label.OutlineWidth = MathF.Max(1.5f, size * 0.085f);
        label.OutlineDrop = size * 0.06f;
        return label;
    }

    /// <summary>A picture of the icon set.</summary>
    public static Image icon(string name, RectTransform rect, string? sprite) =>
        new SceneObject(name, rect).Add(new Image { SpriteName = sprite, IsTarget = false });

    /// <summary>A surface. It stops the pointer, so that nothing behind it is pressed by mistake.</summary>
    public static Box box(string name, RectTransform rect, BoxStyle style, params IEnumerable<SceneObject> children) =>
        new SceneObject(name, rect) { Children = [.. children] }.Add(new Box { Style = style });

    public static Box card(string name, RectTransform rect, params IEnumerable<SceneObject> children) => box(name, rect, Theme.Card, children);

    /// <summary>Children one below the other, as wide as the column. With <paramref name="fits"/> it is as high as they are.</summary>
    public static SceneObject column(string name, RectTransform rect, float spacing, bool fits, params IEnumerable<SceneObject> children)
    {
        var column = group(name, rect, children);
        column.Add(new VerticalLayout { Spacing = spacing, ChildWidth = ChildSize.Fill });
        if (fits)
            column.Add(new ContentFitter { Height = true });
        return column;
    }

    /// <summary>Children side by side, held in the middle of the row's height.</summary>
    public static SceneObject row(string name, RectTransform rect, float spacing, Anchor align, params IEnumerable<SceneObject> children)
    {
        var row = group(name, rect, children);
        row.Add(new HorizontalLayout { Spacing = spacing, Align = align });
        return row;
    }

    /// <summary>Makes an object as wide as its text or its children, for rows.</summary>
    public static T fitWidth<T>(T part) where T : Component
    {
        part.Owner.Add(new ContentFitter { Width = true });
        return part;
    }
}
