namespace Fernhoof.Widgets;

// Parts that show a value. Where the part to change later is not the part itself, it comes through an out parameter:
// Ui.currency("Gold", place, "coin", "0", null, out window.m_gold).
public static partial class Ui
{
    /// <summary>A currency's icon and amount on a dark pill, with a plus button if there is a way to get more.</summary>
    public static Box currency(string name, RectTransform rect, string icon, string amount, Action? plus, out Label value)
    {
        float high = rect.SizeDelta.Y;
        value = bold("Value", RectTransform.Fill(high + 4f, 3f, plus is null ? 16f : high, 3f), amount, high * 0.52f, Color.Hex(0x161B52), Anchor.Right);
        var pill = box(name, rect, Theme.Pill, value, Ui.icon("Icon", RectTransform.At(Anchor.Left, -8f, 0f, high * 1.22f, high * 1.22f), icon));
        if (plus is not null)
            add(pill, iconButton("Plus", RectTransform.At(Anchor.Right, 4f, 0f, high * 0.95f, high * 0.95f), "mark_plus", plus, eButtonLook.Go));
        return pill;
    }

    /// <summary>A bar that fills up: set the fill amount of <paramref name="fill"/>.</summary>
    public static Box gauge(string name, RectTransform rect, Color color, float share, out Box fill)
    {
        fill = new SceneObject("Fill", RectTransform.Fill(3f, 3f, 3f, 3f)).Add(new Box { Style = Theme.bar(color), FillAmount = share, IsTarget = false });
        var track = box(name, rect, Theme.Track, fill);
        track.IsTarget = false;
        return track;
    }

    /// <summary>Filled stars and, in grey, those still missing.</summary>
    public static SceneObject stars(string name, RectTransform rect, int filled, int outOf)
    {
        float side = rect.SizeDelta.Y;
        return row(name, rect, side * 0.08f, Anchor.Left, Enumerable.Range(0, outOf).Select(i =>
            (SceneObject)icon($"Star{i + 1}", RectTransform.At(Anchor.Left, 0f, 0f, side, side), i < filled ? "mark_star" : "mark_star_empty")));
    }

    /// <summary>A small tilted flag on the corner of a card: "NEW", "-30%".</summary>
    public static Box flag(string name, RectTransform rect, string text, out Label label)
    {
        label = bold("Text", RectTransform.Fill(8f, 2f, 8f, 4f), text, rect.SizeDelta.Y * 0.52f, Color.Hex(0x9C1530));
        var flag = box(name, rect, Theme.Badge, label);
        flag.IsTarget = false;
        flag.Transform.LocalEuler = new(0f, 0f, 7f);
        return flag;
    }

    /// <summary>A red dot with a number: something waits here.</summary>
    public static Box count(string name, RectTransform rect, string number, out Label label)
    {
        label = bold("Text", RectTransform.Fill(2f, 0f, 2f, 2f), number, rect.SizeDelta.Y * 0.55f, Color.Hex(0x9C1530));
        var dot = box(name, rect, Theme.Dot, label);
        dot.IsTarget = false;
        return dot;
    }

    /// <summary>A mark on a button that something waits behind it.</summary>
    public static T badge<T>(Button button, T badge, params IEnumerable<eNotification> types)
        where T : UINotification
    {
        Box dot = count("Badge", RectTransform.At(Anchor.TopRight, 10f, 10f, 30f, 30f), "!", out _);
        add(button, dot);
        dot.Owner.SetActive(false);
        badge.m_icon = dot;
        badge.m_types.AddRange(types);
        return button.Owner.Add(badge);
    }

    /// <summary>An icon on a field in the colour of its grade: items, gear, jockeys.</summary>
    public static Box slot(string name, RectTransform rect, string? sprite, Color color, out Image image)
    {
        float margin = rect.SizeDelta.Y * 0.1f;
        image = icon("Icon", RectTransform.Fill(margin, margin, margin, margin), sprite);
        return box(name, rect, Theme.slot(color), image);
    }

    /// <summary>One of a horse's values in a line: icon, name, bar and number.</summary>
    public static SceneObject stat(string name, RectTransform rect, string icon, string caption, Color color, out Box fill, out Label value)
    {
        value = label("Value", RectTransform.RightBar(56f), "", 20f, Theme.Ink, Anchor.Right, FontWeight.Black);
        return group(name, rect,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 30f, 30f), icon),
            label("Name", RectTransform.LeftBar(112f, left: 38f), caption, 18f, Theme.Ink, Anchor.Left),
            gauge("Gauge", RectTransform.Fill(156f, 8f, 64f, 8f), color, 0f, out fill),
            value);
    }
}
