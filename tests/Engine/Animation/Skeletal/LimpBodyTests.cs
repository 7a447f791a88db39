/*
 * Lets a horse drop from its idle pose as a limp body and checks, after eight seconds, that it
 * lies low, above the ground, still and with its bones together. Heights and bone lengths are
 * measured before the fall, since the limits are relative to them.
 */
using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Resources;

namespace Fernhoof.Tests.Engine.Animation.Skeletal;

public class LimpBodyTests
{
    [TestCase("")]
    [TestCase("foal")]
    public void aHorseFallsAndComesToRestInOnePiece(string shape)
    {
        var file = ResourceStore.Load<ModelFile>("models/horse")!;
        PoseAnimator pose = file.CreateAnimator();
        // If no shape of that name is found, the pose keeps the one it has.
        if (file.FindShape(shape) is { } young)
            pose.Shape = young;
        // The body takes over the joints from the pose, so the clip must have been played and
        // updated before the body is made.
        pose.Play("Idle");
        pose.Update(0.5f);
        Skeleton bones = pose.Skeleton;
        var body = new LimpBody(pose, new Vector3(2f, 0f, 0f));
        float[] lengths = [.. Enumerable.Range(0, bones.Count).Select(i => length(body, bones, i))];
        float tall = Enumerable.Range(0, bones.Count).Max(i => body.JointAt(i).Y);

        // 480 steps of a sixtieth of a second make the eight seconds.
        for (int frame = 0; frame < 60 * 8; frame++)
            body.Update(1f / 60f);

        Assert.Multiple(() =>
        {
            Assert.That(Enumerable.Range(0, bones.Count).Max(i => body.JointAt(i).Y), Is.LessThan(tall * 0.6f), "it still stands");
            Assert.That(Enumerable.Range(0, bones.Count).Min(i => body.JointAt(i).Y), Is.GreaterThan(0f), "it sank into the ground");
            Assert.That(body.Motion, Is.LessThan(0.004f), "it twitches on the ground");
            // A bone may differ by 15 percent and 0.02 more, so that short ones have some room as
            // well: one of length 0.4 may be off by 0.08.
            for (int i = 0; i < bones.Count; i++)
                Assert.That(length(body, bones, i), Is.EqualTo(lengths[i]).Within((lengths[i] * 0.15f) + 0.02f), $"{bones.Names[i]} was torn");
        });
    }

    /// <summary>
    /// The distance of a joint from its parent. A root has a negative parent and counts as 0,
    /// before and after the fall.
    /// </summary>
    private static float length(LimpBody body, Skeleton bones, int bone) =>
        bones.Parents[bone] < 0 ? 0f : Vector3.Distance(body.JointAt(bone), body.JointAt(bones.Parents[bone]));
}
