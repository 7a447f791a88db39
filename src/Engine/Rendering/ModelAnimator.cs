using Engine.Animation.Skeletal;
using Engine.Objects;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>Moves the model that a <see cref="ModelRenderer"/> on the same object draws.</summary>
public sealed class ModelAnimator(ModelFile model) : Component
{
    /// <summary>Plays and blends the clips; its events are raised while the frame is updated.</summary>
    public PoseAnimator Pose { get; } = model.CreateAnimator();

    public ModelFile Model { get; } = model;

    /// <summary>Factor for all clips.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>Goes on while game time stands still, as for a horse shown in a window.</summary>
    public bool Unscaled { get; set; }

    /// <summary>Starts a clip with a cross-fade; null when there is none of that name.</summary>
    public ClipState? Play(string clip, float? fade = null) => Pose.Play(clip, fade);

    // Late: whoever moves the model in this frame has set speed and clip by then.
    protected internal override void OnLateUpdate() => Pose.Update((Unscaled ? Time.UnscaledDelta : Time.Delta) * Speed);
}
