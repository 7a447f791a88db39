using System.Numerics;
using Engine.Animation.Skeletal;

namespace Fernhoof.Tests.Engine.Animation.Skeletal;

public class PoseAnimatorTest
{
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
        for (int i = 0; i < 30; i++)
            animator.Update(0.1f);
        Assert.That(heard, Has.Count.InRange(5, 7), "three cycles of two steps");

        heard.Clear();
        animator.Play("bow");
        for (int i = 0; i < 30; i++)
            animator.Update(0.1f);
        Assert.That(string.Join(",", heard), Is.EqualTo("done"));
        Assert.That(animator.Current!.IsFinished);
    }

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
    public void aDisabledAnimatorIgnoresEverything()
    {
        var animator = new PoseAnimator(s_leg, [swing("walk", true, 1)]) { Enabled = false };
        Assert.That(animator.Play("walk"), Is.Null);
        animator.Update(1);
        Assert.That(animator.Current, Is.Null);
    }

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
