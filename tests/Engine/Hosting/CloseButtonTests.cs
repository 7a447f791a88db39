using Engine.Hosting;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Presses the close button of a real window as the desktop does. Without a display it is skipped.</summary>
[SingleThreaded]
public class CloseButtonTests
{
    private const string Title = "Close me";

    /// <summary>The window listens several times a frame, and must not miss the press at any of them.</summary>
    [TestCase(1)]
    [TestCase(5)]
    public void isNeverMissed(int frame)
    {
        WindowMessages.NeedDisplay();
        using var host = new WindowHost(new WindowOptions { Title = Title, Width = 640, Height = 400 });
        var press = new Press { AtFrame = frame };
        host.World.Add(new SceneObject("Press") { Components = [press] });

        for (int i = 0; i < frame + 5 && !host.World.HasQuit; i++)
            host.Frame();

        Assert.That(host.World.HasQuit);
    }

    [Test]
    public void closesAMinimisedWindow()
    {
        WindowMessages.NeedDisplay();
        using var host = new WindowHost(new WindowOptions { Title = Title, Width = 640, Height = 400 });
        bool isPaused = false;
        host.World.Add(new SceneObject("Watch") { Components = [new PauseWatch { Seen = paused => isPaused = paused }] });
        host.Frame();
        WindowMessages.Minimise(Title);
        for (int i = 0; i < 5 && !isPaused; i++)
            host.Frame();
        Assert.That(isPaused, "the window knows that it is minimised");

        WindowMessages.SendClose(Title);
        for (int i = 0; i < 5 && !host.World.HasQuit; i++)
            host.Frame();

        Assert.That(host.World.HasQuit);
    }

    private sealed class PauseWatch : Component
    {
        public required Action<bool> Seen { get; init; }

        protected override void OnApplicationPause(bool isPaused) => Seen(isPaused);
    }

    /// <summary>In the middle of a frame, after the window has looked for it.</summary>
    private sealed class Press : Component
    {
        public int AtFrame { get; init; }

        private int m_frame;

        protected override void OnUpdate()
        {
            if (++m_frame == AtFrame)
                WindowMessages.SendClose(Title);
        }
    }
}
