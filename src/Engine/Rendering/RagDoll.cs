using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Objects;

namespace Engine.Rendering;

/// <summary>Lets the model on the same object go limp, and stand up again.</summary>
public sealed class RagDoll : Component
{
    public const float FullLife = 100f;

    private LimpBody? _body;

    /// <summary>Full again whenever the model stands up; what takes from it is up to the game.</summary>
    public float Life { get; set; } = FullLife;

    /// <summary>Limp: clips rest and the bones fall. Else the clips lead again.</summary>
    /// <param name="isLimp">A second call with the same value changes nothing.</param>
    /// <param name="push">Metres a second in the model's space, as from a collision.</param>
    public void SetLimp(bool isLimp, Vector3 push = default)
    {
        if (!isLimp)
            Life = FullLife;
        if (GetComponent<ModelAnimator>() is not { } animator)
            return;

        animator.Enabled = !isLimp;
        if (!isLimp)
            _body = null;
        else
            _body ??= new LimpBody(animator.Pose, push);
    }

    protected internal override void OnLateUpdate() => _body?.Update(Time.Delta);
}
