namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>
    /// A window in the middle of the screen: a veil behind it, a panel with the title on a ribbon, and a close button if
    /// there is a way to close it. <paramref name="children"/> lie on the panel. The result covers the whole screen; give it
    /// the window's own component, and let <see cref="openAndClose"/> move it.
    /// </summary>
    public static SceneObject window(string name, float width, float height, string title, Action? close, params IEnumerable<SceneObject> children)
    {
        var panel = box("Panel", new RectTransform { SizeDelta = new(width, height) }, Theme.Window, children);
        if (title.Length > 0)
            add(panel, ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, MathF.Min(width - 150f, 460f), 70f), title, out _));
        if (close is not null)
            add(panel, closeButton(close));
        return group(name, RectTransform.Fill(), box("Veil", RectTransform.Fill(), Theme.Veil), panel);
    }

    /// <summary>Moves a high window down, to where the player's gold and gems do not lie on it.</summary>
    public static SceneObject belowCurrencies(SceneObject window)
    {
        window.Find("Panel")!.Rect().AnchoredPosition = new(0f, -36f);
        return window;
    }

    /// <summary>The title of such a window, for one that learns it later; give it a title of one space until then.</summary>
    public static Label titleOf(SceneObject window) => window.Find("Panel")!.Find("Ribbon")!.Find("Title")!.GetComponent<Label>()!;

    /// <summary>A screen that fills the window, with a bar at the top that has room for currencies at the right.</summary>
    public static SceneObject screen(string name, string title, Action? back, params IEnumerable<SceneObject> children)
    {
        var heading = bold("Title", RectTransform.Fill(456f, 6f, 456f, 10f), title, 42f, Color.Hex(0x262C80));
        (heading.BottomColor, heading.IsOneLine) = (Color.Hex(0xFFE9A8), true);
        var bar = box("TopBar", RectTransform.TopBar(88f), Theme.TopBar, heading);
        if (back is not null)
            add(bar, iconButton("Back", RectTransform.At(Anchor.Left, 24f, 0f, 64f, 64f), "mark_back", back, tip: "label_back"));
        return group(name, RectTransform.Fill(),
            box("Ground", RectTransform.Fill(), Theme.Sky),
            group("Body", RectTransform.Fill(0f, 88f, 0f, 0f), children),
            bar);
    }

    /// <summary>The title of a window or of a part of one.</summary>
    public static Box ribbon(string name, RectTransform rect, string title, out Label label)
    {
        label = bold("Title", RectTransform.Fill(24f, 4f, 24f, 10f), title, rect.SizeDelta.Y * 0.5f, Color.Hex(0x9C4A10));
        return box(name, rect, Theme.Ribbon, label);
    }

    /// <summary>
    /// Lets a window grow into view and shrink away. Motion 1 opens, 2 closes; each tells its end, also if the window is
    /// hidden on the way.
    /// </summary>
    public static StateAnimator openAndClose(SceneObject window, Action? opened, Action? closed)
    {
        var panel = window.Find("Panel") ?? window;
        var veil = window.Find("Veil")?.GetComponent<Graphic>();
        var group = panel.GetComponent<CanvasGroup>() ?? panel.Add(new CanvasGroup());
        var open = new Clip(0.28f).Scale(panel, 0.72f, 1f, Ease.BackOut).Fade(group, 0f, 1f, end: 0.12f).AtEnd(() => opened?.Invoke());
        var close = new Clip(0.16f).Scale(panel, 1f, 0.8f, Ease.In).Fade(group, 1f, 0f).AtEnd(() => closed?.Invoke());
        if (veil is not null)
        {
            open.Tint(veil, Color.White.WithAlpha(0f), Color.White, end: 0.18f);
            close.Tint(veil, Color.White, Color.White.WithAlpha(0f));
        }
        return window.Add(new StateAnimator { Motions = { [1] = "Open", [2] = "Close" }, States = { ["Open"] = open, ["Close"] = close } });
    }

    /// <summary>A short message that floats over everything.</summary>
    public static Box toast(string name, RectTransform rect, string text, out Label label)
    {
        label = bold("Text", RectTransform.Fill(28f, 8f, 28f, 8f), text, 24f);
        var toast = box(name, rect, Theme.Toast, label);
        toast.IsTarget = false;
        return toast;
    }

    /// <summary>Swallows every touch while it is shown.</summary>
    public static SceneObject block(string name = "Block")
    {
        var block = new SceneObject(name, RectTransform.Fill()) { Components = [new Image { Color = Color.Clear }] };
        block.SetActive(false);
        return block;
    }

    /// <summary>One of a scene's canvases, with the layers that windows are opened in.</summary>
    public static SceneObject canvas(string tag, int order, params IEnumerable<SceneObject> children)
    {
        string[] layers = ["SafeArea", "SafeAreaMiddle", "SafeAreaTopMiddle", "SafeAreaTop", "SafeAreaTutorial"];
        var canvas = new SceneObject(tag, new RectTransform())
        {
            Tag = tag,
            Components = [new CanvasRoot { Order = order }],
            Children = [.. layers.Select(static layer => new SceneObject(layer, RectTransform.Fill()) { Tag = layer })],
        };
        foreach (var child in children.ToArray())
            child.SetParent(canvas.Children[0], keepWorld: false);
        return canvas;
    }
}
