using Engine.Hosting;
using Engine.Input;
using Engine.Resources;
using Engine.Storage;
using Engine.Timing;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>The whole game from its first scene, without a window.</summary>
public sealed class StartedGame : IDisposable
{
    private readonly KnownMorning m_morning;

    public StartedGame(PreferenceStore store, Action? beforeFirstFrame = null, DateTime? now = null)
    {
        NonMonoSingletons.resetAll();
        // The game before may have been left right after another farm was loaded.
        CoolTimeListener.IS_STOP = false;
        Templates.Register(typeof(eScene).Assembly);
        m_morning = new KnownMorning(store: store, now: now);
        host = new HeadlessHost();
        host.World.Scenes.Load(nameof(eScene.Intro));
        host.Frame();
        beforeFirstFrame?.Invoke();
    }

    public HeadlessHost host { get; }

    public ManualClock clock => m_morning.clock;

    /// <summary>The names of the scenes that are there now.</summary>
    public string[] scenes => [.. host.World.Scenes.Loaded.Select(scene => scene.Name)];

    public bool reach(string scene, float seconds = 5f) => host.RunUntil(() => scenes.Contains(scene), seconds);

    /// <summary>The farm of a player who needs no lessons.</summary>
    public void skipStory()
    {
        reach(nameof(eScene.Narrative));
        LocalServer.instance.request<S2C_BeginTutorial>(new C2S_BeginTutorial { tutorialType = eTutorialType.Complete });
        UIScene.instance<UINarrativeScene>()!.onSkip();
    }

    /// <summary>The same, with nothing open.</summary>
    public void enterFarm()
    {
        skipStory();
        Assert.That(reach("Farm_UI"));
        host.Run(3f);
        UIHelper.instance.closeAllWindow();
        host.Run(0.5f);
    }

    /// <summary>As <c>./look --script</c> would; pictures are left out.</summary>
    public void play(IEnumerable<string> lines)
    {
        var script = new ScriptPlayer(lines);
        while (!script.IsDone)
        {
            script.BeforeFrame(host.World, InputState.Current);
            script.TakeShot();
            host.Frame();
        }

        Assert.That(script.Failure, Is.Null, $"open windows: {string.Join(", ", host.World.FindComponents<UIWindow>().Select(static window => window.Owner.Name))}");
    }

    public void quit()
    {
        host.World.Quit();
        Dispose();
    }

    public void Dispose()
    {
        host.Dispose();
        FirebaseAnalytics.sink = null;
        m_morning.Dispose();
    }
}
