namespace Fernhoof;

public static partial class Ui
{
    /// <summary>A currency's icon and amount on a dark pill. Gives back the number.</summary>
    public static Label currency(string name, RectTransform rect, string icon, string amount, Action? plus = null)
    {
        float high = rect.SizeDelta.Y;
        var number = bold("Value", RectTransform.Fill(high + 4f, 3f, plus is null ? 16f : high, 3f), amount, high * 0.52f, Color.Hex(0x161B52), Anchor.Right);
        var pill = box(name, rect, Theme.Pill,
            number,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, -8f, 0f, high * 1.22f, high * 1.22f), icon));
        if (plus is not null)
            add(pill, iconButton("Plus", RectTransform.At(Anchor.Right, 4f, 0f, high * 0.95f, high * 0.95f), "mark_plus", plus, eButtonLook.Go));
        return number;
    }

    /// <summary>A bar that fills up. Set the fill amount of what it gives back.</summary>
    public static Box gauge(string name, RectTransform rect, Color color, float share)
    {
        var fill = new SceneObject("Fill", RectTransform.Fill(3f, 3f, 3f, 3f)).Add(new Box { Style = Theme.bar(color), FillAmount = share, IsTarget = false });
        box(name, rect, Theme.Track, fill).IsTarget = false;
        return fill;
    }

    /// <summary>Filled stars and, in grey, those still missing.</summary>
    public static SceneObject stars(string name, RectTransform rect, int filled, int outOf)
    {
        float side = rect.SizeDelta.Y;
        var row = Ui.row(name, rect, side * 0.08f, Anchor.Left, Enumerable.Range(0, outOf).Select(i =>
            (SceneObject)icon($"Star{i + 1}", RectTransform.At(Anchor.Left, 0f, 0f, side, side), i < filled ? "mark_star" : "mark_star_empty")));
        return row;
    }

    /// <summary>A small tilted flag on the corner of a card: "NEW", "-30%".</summary>
    public static Label flag(string name, RectTransform rect, string text, BoxStyle? style = null)
    {
        var label = bold("Text", RectTransform.Fill(8f, 2f, 8f, 4f), text, rect.SizeDelta.Y * 0.52f, Color.Hex(0x9C1530));
        var flag = box(name, rect, style ?? Theme.Badge, label);
        flag.IsTarget = false;
        flag.Transform.LocalEuler = new(0f, 0f, 7f);
        return label;
    }

    /// <summary>A red dot with a number: something waits here.</summary>
    public static Label count(string name, RectTransform rect, string number)
    {
        var label = bold("Text", RectTransform.Fill(2f, 0f, 2f, 2f), number, rect.SizeDelta.Y * 0.55f, Color.Hex(0x9C1530));
        box(name, rect, Theme.Badge with { Radius = 100f }, label).IsTarget = false;
        return label;
    }

    /// <summary>A round or square frame in the colour of a grade with an icon in it: items, gear, jockeys.</summary>
    public static Image slot(string name, RectTransform rect, string? sprite, Color color)
    {
        float margin = rect.SizeDelta.Y * 0.1f;
        var image = icon("Icon", RectTransform.Fill(margin, margin, margin, margin), sprite);
        box(name, rect, Theme.well(color) with { Border = Color.White, BorderWidth = 3f, Shadow = Color.Hex(0x1A2350, 0.25f), ShadowSize = 8f, ShadowDrop = 3f }, image);
        return image;
    }

    /// <summary>A horse's value: icon, name, bar and number in one line. Gives back the bar.</summary>
    public static Box stat(string name, RectTransform rect, string icon, string caption, Color color, float share, string value)
    {
        var fill = gauge("Gauge", RectTransform.Fill(150f, 8f, 64f, 8f), color, share);
        group(name, rect,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 0f, 0f, 30f, 30f), icon),
            label("Name", RectTransform.LeftBar(106f, left: 38f), caption, 18f, Theme.Ink, Anchor.Left),
            fill.Owner.Parent!,
            label("Value", RectTransform.RightBar(56f), value, 20f, Theme.Ink, Anchor.Right, FontWeight.Black));
        return fill;
    }
}
