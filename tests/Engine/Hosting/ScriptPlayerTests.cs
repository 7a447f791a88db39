/*
 * Runs short scripts through ScriptPlayer and checks that it waits for its targets, performs the
 * commands and names a line it cannot follow. BeforeFrame is called before each frame until
 * IsDone, and Failure stays null when all went well. Each loop has a limit, so a script that never
 * ends fails the test and does not hang it.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Input;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Hosting;

public class ScriptPlayerTests
{
    [Test]
    public void waitsForAButtonThatAppearsLaterAndClicksIt()
    {
        using var host = new HeadlessHost();
        int clicks = 0;
        var button = new Button();
        button.Clicked += () => clicks++;
        var feed = new SceneObject("FeedButton", new RectTransform { SizeDelta = new(100f, 40f) }) { ActiveSelf = false, Components = [new Box(), button] };
        host.World.Add(new SceneObject("Canvas", new RectTransform()) { Components = [new CanvasRoot()], Children = [feed] });
        var script = new ScriptPlayer(["# feeds once", "click FeedButton", "wait 0.1"]);

        for (int frame = 0; frame < 200 && !script.IsDone; frame++)
        {
            // By now the click command has waited 60 frames for a button that exists but is
            // inactive.
            if (frame == 60)
                feed.SetActive(true);
            script.BeforeFrame(host.World, InputState.Current);
            host.Frame();
        }

        Assert.That((clicks, script.IsDone, script.Failure), Is.EqualTo((1, true, (string?)null)));
    }

    [TestCase("clickk Feed", "'clickk Feed': 'clickk' is no command.")]
    [TestCase("wait Feed 0.5", "'wait Feed 0.5': it did not come in time.")]
    public void tellsTheLineThatItCannotFollow(string line, string failure)
    {
        using var host = new HeadlessHost();
        // The long wait behind the bad line shows that a failure ends the script.
        var script = new ScriptPlayer([line, "wait 1000"]);

        // No frames are run here, so the wait of 0.5 has to run out through the calls of
        // BeforeFrame alone.
        for (int frame = 0; frame < 100 && !script.IsDone; frame++)
            script.BeforeFrame(host.World, InputState.Current);

        Assert.That(script.Failure, Is.EqualTo(failure));
    }
}
