using Engine.Animation.Skeletal;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>
/// The jockey of a horse model. He is a part of its mesh and moves with it, until he gets a clip of his own: then he pushes
/// while the horse just runs, or waves while it stands.
/// </summary>
public class RaceJockeyModel : Model
{
    private PoseLayer? m_body;
    private RagDoll? m_ragDoll;

    /// <summary>Moves with the horse again.</summary>
    public void follow() => m_body?.Release();

    public void initJockey() => m_ragDoll?.SetLimp(false);

    /// <summary>He holds on to his horse: they fall together.</summary>
    public void setRagDoll(bool isOn) => m_ragDoll?.SetLimp(isOn);

    public override void setAnimatorEnable(bool isOn)
    {
        if (m_body is not null)
            m_body.Enabled = isOn;
    }

    // All are the horse's: he has none himself.
    protected override void OnWake()
    {
        m_ragDoll = Owner.GetComponentInParent<RagDoll>();
        m_animationPlayer = Owner.GetComponentInParent<ModelAnimator>();
        m_body = m_animationPlayer?.Pose.AddLayer(static bone => bone is ['j', >= 'A' and <= 'Z', ..]);
    }

    protected override ClipState? start(string clipName, float? fade) => m_body?.Play(clipName, fade);
}
