namespace Fernhoof.Widgets;

public static partial class Ui
{
    private const float DoubleClickTime = 0.3f;

    /// <summary>A button with a caption, and an icon left of it if one is named.</summary>
    public static FaceButton button(string name, RectTransform rect, string caption, Action? clicked, eButtonLook look = eButtonLook.Go, string? icon = null)
    {
        var button = buttonFace(name, rect, look, clicked);
        float iconSize = MathF.Min(44f, rect.SizeDelta.Y > 0f ? rect.SizeDelta.Y * 0.62f : 40f);
        if (icon is not null)
            add(button, button.icon = buttonIcon(RectTransform.At(Anchor.Left, 14f, 3f, iconSize, iconSize), icon, look));
        add(button, button.text = buttonText("Text", RectTransform.Fill(icon is null ? 14f : 18f + iconSize, 4f, 14f, 10f), caption, look, MathF.Min(26f, rect.SizeDelta.Y * 0.45f)));
        return button;
    }

    /// <summary>Shows what a thing costs; a click buys it.</summary>
    public static FaceButton priceButton(string name, RectTransform rect, string currencyIcon, string price, Action? clicked, eButtonLook look = eButtonLook.Go)
    {
        var button = Ui.button(name, rect, price, clicked, look, currencyIcon);
        button.text.Owner.Name = "Price";
        return paying(button);
    }

    /// <summary>A double click pays once, also when this button comes where another one was just pressed.</summary>
    public static T paying<T>(T button)
        where T : Button
    {
        button.Rest = DoubleClickTime;
        return button;
    }

    /// <summary>A square button with nothing but an icon. What it does is said under the pointer.</summary>
    /// <param name="tip">Code of that text. The usual signs have one.</param>
    public static FaceButton iconButton(string name, RectTransform rect, string icon, Action? clicked, eButtonLook look = eButtonLook.Warm, string? tip = null)
    {
        var button = buttonFace(name, rect, look, clicked);
        if ((tip ?? usualTip(icon)) is { } code)
            Ui.tip(button, code);
        float margin = rect.SizeDelta.Y * 0.2f;
        add(button, button.icon = buttonIcon(RectTransform.Fill(margin, margin - 3f, margin, margin + 3f), icon, look));
        return button;
    }

    /// <summary>Sits on the upper right corner of a window.</summary>
    public static FaceButton closeButton(Action? clicked, string name = "Close") =>
        iconButton(name, new RectTransform { Anchor = System.Numerics.Vector2.One, SizeDelta = new(62f), AnchoredPosition = new(-10f, -10f) }, "mark_close", clicked, eButtonLook.Bad);

    /// <summary>An unseen area that can be clicked, over a card or a picture.</summary>
    public static Button tapArea(string name, RectTransform rect, Action? clicked)
    {
        var area = new SceneObject(name, rect);
        area.Add(new Image { Color = Color.Clear });
        return area.Add(new Button { Clicked = clicked });
    }

    /// <summary>Makes anything a button that gives way when it is pressed, and is heard.</summary>
    public static Button pressable(Component part, Action? clicked) => pressable(part, clicked, new Button());

    private static T pressable<T>(Component part, Action? clicked, T button)
        where T : Button
    {
        part.Owner.Add(new PressMotion());
        // Before the button itself, which may close the window that it stands in.
        part.Owner.Add(new UIPlayButtonSound());
        button.Clicked = clicked;
        return part.Owner.Add(button);
    }

    /// <summary>The button that goes on: the Enter key presses it as well.</summary>
    public static T byEnter<T>(T button)
        where T : Button
    {
        button.Owner.Add(new UIEnterKey());
        return button;
    }

    /// <summary>Greys a button out and stops it, or brings it back.</summary>
    public static void setEnabled(Button button, bool enabled)
    {
        button.Interactable = enabled;
        foreach (var part in button.Owner.GetComponentsInChildren<Graphic>(includeInactive: true))
            part.GrayScale = enabled ? 0f : 1f;
    }

    private static string? usualTip(string icon) => icon switch
    {
        "mark_close" => "hint_close",
        "mark_back" => "hint_previous",
        "mark_next" => "hint_next",
        "mark_help" => "hint_help",
        "mark_minus" => "hint_less",
        "mark_plus" => "hint_more",
        _ => null,
    };

    private static FaceButton buttonFace(string name, RectTransform rect, eButtonLook look, Action? clicked)
    {
        bool isRound = rect.SizeDelta.X > 0f && rect.SizeDelta.X < 50f;
        return pressable(box(name, rect, Theme.button(look, isRound)), clicked, new FaceButton());
    }

    /// <summary>Marks are white, which a white button would swallow.</summary>
    private static Image buttonIcon(RectTransform rect, string icon, eButtonLook look)
    {
        Image image = Ui.icon("Icon", rect, icon);
        if (look == eButtonLook.Quiet && icon.StartsWith("mark_", StringComparison.Ordinal))
            image.Color = Theme.Ink;
        return image;
    }

    private static Label buttonText(string name, RectTransform rect, string caption, eButtonLook look, float size)
    {
        if (look != eButtonLook.Quiet)
            return bold(name, rect, caption, size, Theme.letterEdge(look));
        return label(name, rect, caption, size, Theme.Ink, Anchor.Center, FontWeight.Black);
    }

    private static void add(Component parent, SceneObject child) => child.SetParent(parent.Owner, keepWorld: false);
}
