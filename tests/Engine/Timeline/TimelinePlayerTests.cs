/*
 * Plays short timelines in a headless host and checks what they leave behind: the order of the
 * events and the place of the actor. The clips' callbacks append words to a list, so one
 * comparison proves order, number and absence at once. The player must hang on an object in the
 * host's world before it is started, as running the host is what moves its time on. Whole plays,
 * looped sections and a jump from one section to another are covered.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Timeline;

namespace Fernhoof.Tests;

public class TimelinePlayerTests
{
    /// <summary>
    /// The path takes the actor from x = 0 to x = 4 in two seconds, with events at 0, 1 and 2
    /// seconds. The section "Idle" covers 1 to 1.5, so of the three events only "middle" lies in
    /// it.
    /// </summary>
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
        // The callback writes to the same list as the events, so the comparison also shows that it
        // comes after the last of them.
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
        // "Idle" lasts half a second, so 1.2 seconds pass its beginning at 0, 0.5 and 1.0: three
        // times "middle".
        host.Run(1.2f);
        scene.Stop();
        // The second stop finds nothing playing and must not call back again. The second of
        // running that follows shows that the loop is over too.
        scene.Stop();
        host.Run(1f);
        Assert.That(log, Is.EqualTo(new[] { "middle", "middle", "middle", "done" }));
    }

    /// <summary>Skipped in the middle of his walk, the actor must still be where the rest of the scene looks for him.</summary>
    [Test]
    public void aSectionFindsItsActorsWhereTheClipsBeforeItLeaveThem()
    {
        using var host = new HeadlessHost();
        var log = new List<string>();
        var actor = host.World.Add(new SceneObject("horse"));
        var scene = new TimelinePlayer
        {
            Groups =
            [
                new ActorGroup("Horse", actor)
                {
                    // "walk" and "stand" are marked as lasting and "neigh" is not. This is what
                    // decides which of them count when the time they stand at is jumped over.
                    Tracks =
                    [
                        new TimelineTrack(
                            new PathClip { Keys = [new(0, Vector3.Zero, Quaternion.Identity), new(2, new Vector3(4, 0, 0), Quaternion.Identity)] },
                            new EventClip(_ => log.Add("walk"), lasts: true), new EventClip(_ => log.Add("neigh")) { Start = 1f }, new EventClip(_ => log.Add("stand"), lasts: true) { Start = 2f }),
                    ],
                },
            ],
        }.AddSection("Start", 0f, 3f).AddSection("Idle", 3f, 4f);
        host.World.Add(new SceneObject { Components = [scene] });
        scene.PlaySection("Start");
        // Half a second into a walk of two: the actor is still on his way and only "walk" has been
        // logged.
        host.Run(0.5f);
        scene.Stop();

        // "Idle" begins at 3, after the last key of the path at 2. The host doesn't run again
        // before the checks, so this call itself must put the actor at x = 4 and catch up on
        // "stand".
        scene.PlaySection("Idle", loops: true);

        Assert.That(actor.Transform.Position.X, Is.EqualTo(4f).Within(1e-4f));
        Assert.That(log, Is.EqualTo(new[] { "walk", "stand" }), "what he goes on doing, but no sound of what was skipped");
    }
}
