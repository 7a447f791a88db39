/*
 * Counts the pictures a real window draws while it has the keyboard, after losing it and after
 * getting it back. The local function run advances the host and returns what was drawn and how
 * much unscaled time passed.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Rendering;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Takes the keyboard from a real window and gives it back, as the desktop does.</summary>
[SingleThreaded]
public class FocusTests
{
    private const string Title = "Leave me";

    [Test]
    public void theWorldIsDrawnRarelyWhileAnotherProgramIsUsed()
    {
        WindowMessages.NeedDisplay();
        using var host = new WindowHost(new WindowOptions { Title = Title, Width = 640, Height = 400 });
        host.World.Add(new SceneObject("Eye") { Components = [new Camera()] });
        (int Pictures, double Seconds) run(int frames)
        {
            var (drawn, time) = (host.DrawnFrames, host.World.Time.UnscaledElapsed);
            for (int i = 0; i < frames; i++)
                host.Frame();
            return (host.DrawnFrames - drawn, host.World.Time.UnscaledElapsed - time);
        }

        run(5);
        Assert.That(run(10).Pictures, Is.EqualTo(10), "while it is used");

        WindowMessages.SendFocus(Title, false);
        // Lets the window take in the message before anything is counted.
        run(2);
        var (pictures, seconds) = run(60);
        // At most 15 a second and one more: 60 frames that last 1 second allow 16. At least one
        // shows that drawing does not stop.
        Assert.That(pictures, Is.InRange(1, 1 + (int)(seconds * 15.0)), "while another program is used");

        WindowMessages.SendFocus(Title, true);
        run(2);
        Assert.That(run(10).Pictures, Is.EqualTo(10), "when it is used again");
    }
}
