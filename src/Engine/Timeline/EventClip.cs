using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Runs an operation on the actor once: play a clip, a sound, a burst of confetti.</summary>
/// <param name="action">The operation.</param>
/// <param name="lasts">See <see cref="Lasts"/>: true for a clip that the actor goes on with, false for a sound.</param>
public sealed class EventClip(Action<SceneObject> action, bool lasts = false) : TimelineClip
{
    public override float Length => 0f;

    public override bool Lasts => lasts;

    protected override void OnEnter(SceneObject actor) => action(actor);
}
