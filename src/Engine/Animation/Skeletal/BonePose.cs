using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>How one bone differs from its rest pose: a turn about its joint and a shift of the joint, both in the parent's axes.</summary>
public record struct BonePose(Quaternion Turn, Vector3 Shift)
{
    public static readonly BonePose Rest = new(Quaternion.Identity, Vector3.Zero);

    public static BonePose Mix(in BonePose from, in BonePose to, float amount) =>
        new(Quaternion.Slerp(from.Turn, to.Turn, amount), Vector3.Lerp(from.Shift, to.Shift, amount));
}
