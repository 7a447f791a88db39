using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Runs an operation on the actor once: play a clip, a sound, a burst of confetti.</summary>
public sealed class EventClip(Action<SceneObject> action) : TimelineClip
{
    public override float Length => 0f;

    protected override void OnEnter(SceneObject actor) => action(actor);
}
