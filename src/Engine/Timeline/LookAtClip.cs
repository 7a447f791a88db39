using System.Numerics;
using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Keeps the actor turned to a target that may itself move.</summary>
public sealed class LookAtClip : TimelineClip
{
    public SceneObject? Target { get; set; }
    public Vector3 Offset { get; init; }

    /// <summary>Only about the vertical: for animals, not for cameras.</summary>
    public bool Level { get; init; }

    protected override void OnUpdate(SceneObject actor, float time)
    {
        if (!Target.IsAlive())
            return;
        var point = Target.Transform.Position + Offset;
        actor.Transform.LookAt(Level ? point with { Y = actor.Transform.Position.Y } : point);
    }
}
