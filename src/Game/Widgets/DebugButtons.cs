namespace Fernhoof.Widgets;

/// <summary>Small buttons for people who work on the game, at the upper left of a window.</summary>
internal static class DebugButtons
{
    internal static SceneObject build(params IEnumerable<(string caption, Action clicked)> buttons) => Ui.row(
        "Debug", RectTransform.At(Anchor.TopLeft, 12f, 52f, 600f, 40f), 6f, Anchor.Left, buttons.Select(static button =>
            (SceneObject)Ui.button(button.caption, new RectTransform { SizeDelta = new(130f, 36f) }, button.caption, button.clicked, eButtonLook.Quiet)));
}
