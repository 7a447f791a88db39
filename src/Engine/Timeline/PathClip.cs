using System.Numerics;
using Engine.Objects;

namespace Engine.Timeline;

/// <summary>One place of a path, at a time since the clip's start.</summary>
public readonly record struct PoseKey(float Time, Vector3 Position, Quaternion Rotation);

/// <summary>Moves the actor smoothly through places given in its parent's space.</summary>
public sealed class PathClip : TimelineClip
{
    public IReadOnlyList<PoseKey> Keys { get; init; } = [];

    public override float Length => Keys.Count == 0 ? 0f : Keys[^1].Time;

    /// <summary>False leaves the turn to another clip, such as one that looks at a horse.</summary>
    public bool Turns { get; init; } = true;

    protected override void OnUpdate(SceneObject actor, float time)
    {
        if (Keys.Count == 0)
            return;
        int next = 0;
        while (next < Keys.Count - 1 && Keys[next].Time <= time)
            next++;
        int last = Math.Max(0, next - 1);
        float span = Keys[next].Time - Keys[last].Time;
        float share = span <= 0f ? 1f : Math.Clamp((time - Keys[last].Time) / span, 0f, 1f);
        actor.Transform.LocalPosition = Between(
            Keys[Math.Max(0, last - 1)].Position, Keys[last].Position, Keys[next].Position, Keys[Math.Min(Keys.Count - 1, next + 1)].Position, share);
        if (Turns)
            actor.Transform.LocalRotation = Quaternion.Slerp(Keys[last].Rotation, Keys[next].Rotation, share * share * (3f - (2f * share)));
    }

    /// <summary>Catmull-Rom between two middle points of four.</summary>
    private static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float t) =>
        0.5f * ((2f * from) + ((to - before) * t)
            + (((2f * before) - (5f * from) + (4f * to) - after) * t * t)
            + (((3f * from) - before - (3f * to) + after) * t * t * t));
}
