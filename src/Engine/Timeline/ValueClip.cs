using Engine.Objects;

namespace Engine.Timeline;

/// <summary>Drives any number over time, such as a field of view or a fade: the operation gets 0 to 1.</summary>
public sealed class ValueClip(Action<SceneObject, float> apply) : TimelineClip
{
    protected override void OnUpdate(SceneObject actor, float time) => apply(actor, Length <= 0f ? 1f : time / Length);
}
