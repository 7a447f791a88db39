/*
 * Checks how scenes replace each other, what stays, and that nothing piles up. The two scenes are
 * static methods found by name once the assembly is registered, and their Resident components
 * write into the static s_log when they wake and when they go. A requested load takes effect while
 * frames run.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;

namespace Fernhoof.Tests;

public class SceneManagerTests
{
    /// <summary>
    /// Static because the scene methods are static and can't reach the test's instance. It has to
    /// be cleared before each test.
    /// </summary>
    private static readonly List<string> s_log = [];

    private sealed class Resident(string name) : Component
    {
        protected override void OnWake() => s_log.Add($"{name} wakes");
        protected override void OnDestroyed() => s_log.Add($"{name} is gone");
    }

    [SceneSource("test/meadow")]
    private static IEnumerable<SceneObject> meadow() => Enumerable.Range(0, 5).Select(i => new SceneObject($"tree {i}") { Components = [new Resident("meadow")] });

    [SceneSource("test/stable")]
    private static IEnumerable<SceneObject> stable() => [new SceneObject("stable") { Components = [new Resident("stable")] }];

    [SetUp]
    public void setUp()
    {
        s_log.Clear();
        Templates.Register(typeof(SceneManagerTests).Assembly);
    }

    [Test]
    public void oldSceneIsGoneBeforeTheNextWakesAndMarkedObjectsStay()
    {
        using var host = new HeadlessHost();
        var keeper = host.World.Add(new SceneObject("keeper"));
        World.KeepOnSceneChange(keeper);
        host.World.Scenes.Load("test/stable");
        // The stable must be awake before the next load begins, or it would have no end to log.
        host.Frame();
        var load = host.World.Scenes.LoadInBackground("test/meadow");
        host.RunUntil(() => load.IsDone);

        // Five trees wake, so the log goes on with more "meadow wakes"; only the order of the
        // change matters.
        Assert.That(s_log.Take(3), Is.EqualTo(new[] { "stable wakes", "stable is gone", "meadow wakes" }));
        Assert.That(keeper.IsAlive());
        Assert.That(host.World.Scenes.Loaded.Select(scene => scene.Name), Is.EqualTo(new[] { "test/meadow" }));
    }

    [Test]
    public void comingAndGoingLeavesNothingBehind()
    {
        using var host = new HeadlessHost();
        for (int round = 0; round < 100; round++)
        {
            host.World.Scenes.Load("test/stable");
            // Additive puts the meadow beside the stable, 5 trees and 1 stable, while the plain
            // load of the next round clears both away. Anything left over would raise the count
            // above 6.
            host.World.Scenes.Load("test/meadow", SceneMode.Additive);
            host.Frame();
            Assert.That(host.World.ObjectCount, Is.EqualTo(6));
        }
    }
}
