using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Timeline;

namespace Fernhoof.Tests;

public class TimelinePlayerTests
{
    private static TimelinePlayer build(List<string> log, SceneObject actor) => new TimelinePlayer
    {
        Groups =
        [
            new ActorGroup("Camera", actor)
            {
                Tracks =
                [
                    new TimelineTrack(new PathClip { Keys = [new(0, Vector3.Zero, Quaternion.Identity), new(2, new Vector3(4, 0, 0), Quaternion.Identity)] }),
                    new TimelineTrack(new EventClip(_ => log.Add("start")), new EventClip(_ => log.Add("middle")) { Start = 1f }, new EventClip(_ => log.Add("end")) { Start = 2f }),
                ],
            },
        ],
    }.AddSection("Idle", 1f, 1.5f);

    [Test]
    public void eachEventComesOnceAndTheActorArrives()
    {
        using var host = new HeadlessHost();
        var log = new List<string>();
        var actor = host.World.Add(new SceneObject("camera"));
        var scene = build(log, actor);
        host.World.Add(new SceneObject { Components = [scene] });
        scene.Play(() => log.Add("done"));
        host.Run(3f);
        Assert.That(log, Is.EqualTo(new[] { "start", "middle", "end", "done" }));
        Assert.That(actor.Transform.Position.X, Is.EqualTo(4f).Within(1e-4f));
    }

    [Test]
    public void skippingCallsBackOnceAndALoopGoesRound()
    {
        using var host = new HeadlessHost();
        var log = new List<string>();
        var scene = build(log, host.World.Add(new SceneObject("camera")));
        host.World.Add(new SceneObject { Components = [scene] });
        scene.PlaySection("Idle", loops: true, () => log.Add("done"));
        host.Run(1.2f);
        scene.Stop();
        scene.Stop();
        host.Run(1f);
        Assert.That(log, Is.EqualTo(new[] { "middle", "middle", "middle", "done" }));
    }
}
