using System.Numerics;

namespace MurvexHelper;

/// <summary>Follows an object at the distance it had when following began.</summary>
public class TrackingTarget : Component
{
    public SceneObject? target;
    public float trackingSpeed = 1f;

    private Vector3 m_targetOffset;
    private Quaternion m_oriRotation = Quaternion.Identity;
    private Vector3 m_oriPosition;
    private bool m_isStop;

    public bool isStop => m_isStop;

    /// <summary>Follows another object, from where this one stood at first.</summary>
    public void setTarget(SceneObject target)
    {
        this.target = target;
        Transform.Position = m_oriPosition;
        setTargetOffset();
    }

    /// <summary>Keeps the present distance from now on.</summary>
    public void setTargetOffset()
    {
        if (target.IsAlive())
            m_targetOffset = Transform.Position - target.Transform.Position;
    }

    public void stop() => m_isStop = true;

    /// <summary>Jumps to the target and follows again.</summary>
    public void resume(bool isSetTargetOffset)
    {
        if (isSetTargetOffset)
            setTargetOffset();
        m_isStop = false;
        if (target.IsAlive())
            Transform.Position = target.Transform.Position + m_targetOffset;
        Transform.Rotation = m_oriRotation;
    }

    protected override void OnWake()
    {
        m_oriRotation = Transform.Rotation;
        m_oriPosition = Transform.Position;
        setTargetOffset();
    }

    protected override void OnUpdate()
    {
        if (m_isStop || !target.IsAlive())
            return;

        float t = Math.Clamp(TimeHelper.smoothDeltaTime * trackingSpeed, 0f, 1f);
        Transform.Position = Vector3.Lerp(Transform.Position, target.Transform.Position + m_targetOffset, t);
    }
}
