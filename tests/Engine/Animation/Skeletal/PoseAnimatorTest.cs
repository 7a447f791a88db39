/*
 * Drives a PoseAnimator by hand on a skeleton of two bones and checks events, changes between
 * clips, layers and switching off. The clips come from swing and kick and last one second, so the
 * seconds given to Update are also cycles. No model file is needed.
 */
using System.Numerics;
using Engine.Animation.Skeletal;

namespace Fernhoof.Tests.Engine.Animation.Skeletal;

public class PoseAnimatorTest
{
    /// <summary>
    /// The hip is the root, with parent -1, and the knee hangs on it. Parents are indexes into the
    /// list of names.
    /// </summary>
    private static readonly Skeleton s_leg = new(["hip", "knee"], [-1, 0], [new(0, 1, 0), new(0, 0.5f, 0)]);

    [Test]
    public void eventsFireOncePerCycleAndAtTheEnd()
    {
        var animator = new PoseAnimator(s_leg,
        [
            swing("walk", loop: true, stride: 1, new ClipEvent(0, "step", "left"), new ClipEvent(0.5f, "step", "right")),
            swing("bow", loop: false, stride: 0, new ClipEvent(1, "done", "")),
        ]);
        var heard = new List<string>();
        animator.Fired += item => heard.Add(item.Name + item.Text);

        animator.Play("walk");
        // 30 updates of 0.1 make three cycles, so six steps are due. One more or less is allowed,
        // because rounding can push an event at the edge of a cycle in or out.
        for (int i = 0; i < 30; i++)
            animator.Update(0.1f);
        Assert.That(heard, Has.Count.InRange(5, 7), "three cycles of two steps");

        heard.Clear();
        // The bow does not loop. In three seconds its event at phase 1 must fire a single time,
        // and the walk left behind must not be heard any more.
        animator.Play("bow");
        for (int i = 0; i < 30; i++)
            animator.Update(0.1f);
        Assert.That(string.Join(",", heard), Is.EqualTo("done"));
        Assert.That(animator.Current!.IsFinished);
    }

    /// <summary>
    /// A stride above 0 marks a gait. From walk to trot the phase of 0.4 is carried over, so that
    /// the legs do not jump. Idle has stride 0 and starts at phase 0.
    /// </summary>
    [Test]
    public void gaitsKeepTheirPhaseAndOtherClipsStartAnew()
    {
        var animator = new PoseAnimator(s_leg, [swing("walk", true, 1), swing("trot", true, 2), swing("idle", true, 0)]);
        animator.Play("walk");
        animator.Update(0.4f);

        Assert.That(animator.Play("trot")!.Phase, Is.EqualTo(0.4f).Within(0.001f));
        Assert.That(animator.Play("idle")!.Phase, Is.Zero);
    }

    [Test]
    public void aLayerMovesOnlyItsBonesAndComesBack()
    {
        var animator = new PoseAnimator(s_leg, [swing("walk", true, 1), kick()]);
        // The kick has tracks for both bones, but the layer takes only the knee. So the hip shows
        // whether the filter holds.
        var layer = animator.AddLayer(static bone => bone == "knee");
        animator.Play("walk");
        Matrix4x4 hip = default, knee = default;

        update();
        Matrix4x4 following = knee;
        // Without a fade the kick has its full effect at the next update, which the comparison of
        // the knee needs.
        layer.Play("kick", fade: 0f);
        update();
        Matrix4x4 kicking = knee, walking = hip;
        // The release takes half a second and the next update a whole one, so the knee must be
        // fully back with the walk.
        layer.Release(0.5f);
        update();

        Assert.That(kicking, Is.Not.EqualTo(following));
        Assert.That(knee, Is.EqualTo(following));
        Assert.That(hip, Is.EqualTo(walking), "the body never noticed");

        // A whole cycle: the walk is where it was.
        void update()
        {
            animator.Update(1f);
            (hip, knee) = (animator.PlacementOf(0), animator.PlacementOf(1));
        }
    }

    [Test]
    public void aDisabledAnimatorIgnoresEverything()
    {
        var animator = new PoseAnimator(s_leg, [swing("walk", true, 1)]) { Enabled = false };
        // Play gives null while the animator is disabled, so callers must not count on a clip.
        Assert.That(animator.Play("walk"), Is.Null);
        animator.Update(1);
        Assert.That(animator.Current, Is.Null);
    }

    /// <summary>
    /// With a single key the pose is held all the time. Whole-second updates thus find the same
    /// kick, whatever its phase.
    /// </summary>
    private static PoseClip kick() => new()
    {
        Name = "kick",
        Duration = 1,
        Loop = true,
        KeyCount = 1,
        Tracks = [.. new[] { 0, 1 }.Select(static bone => new PoseTrack(bone, [Quaternion.CreateFromAxisAngle(Vector3.UnitX, 1f)], []))],
    };

    /// <summary>
    /// Turns only the hip, from -30 degrees over 0 to 30 and back to 0, from where a loop leads on
    /// to -30. KeyCount is taken from the list of turns so that the two cannot disagree.
    /// </summary>
    private static PoseClip swing(string name, bool loop, float stride, params ClipEvent[] events)
    {
        var turns = new[] { -30f, 0, 30, 0 }
            .Select(angle => Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(angle))).ToArray();
        return new PoseClip
        {
            Name = name,
            Duration = 1,
            Loop = loop,
            Stride = stride,
            KeyCount = turns.Length,
            Tracks = [new PoseTrack(0, turns, [])],
            Events = events,
        };
    }
}
