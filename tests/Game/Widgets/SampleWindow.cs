/*
 * Provides a window for tests that records its button's clicks, the messages it receives and its
 * disposal. It is built through its template path, and the records are read from outside.
 */
using Engine.Canvas;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A window with a button that tells what happens to it.</summary>
public class SampleWindow : UIGameWindow
{
    public const string Path = "Test/Window";

    /// <summary>
    /// Static, so the name can still be read when the window is gone; entries stay until a test
    /// clears them.
    /// </summary>
    public static readonly List<string> Closed = [];

    public int Clicks { get; private set; }
    public List<eMessageUI> Heard { get; } = [];

    [Template(Path)]
    private static SceneObject build()
    {
        var window = new SampleWindow();
        return Ui.asWindow(window, Ui.window("Window", 500f, 300f, "", window.onClose,
            Ui.byEnter(Ui.button("Count", RectTransform.At(Anchor.Center, 0f, 0f, 200f, 60f), "Count", () => window.Clicks++))));
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        Closed.Add(Owner.Name);
    }

    public override void recvMessage(object message, object? data)
    {
        base.recvMessage(message, data);
        // The cast throws for a message that isn't an eMessageUI.
        Heard.Add((eMessageUI)message);
        advanceMessage(message, data);
    }
}
