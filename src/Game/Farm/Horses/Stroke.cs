using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Farm;

/// <summary>Turns a finger rubbed over a body into strokes. Its owner updates it while it is active.</summary>
public class Stroke
{
    protected Action<float>? m_strokeCallback;

    /// <summary>For each metre that the finger goes over the body, however many frames it takes.</summary>
    private readonly float m_speed = 0.17f;
    private Collider? m_collider;
    private Vector3 m_downPosition;
    private bool m_isDown;

    public float speed => m_speed;

    public bool isActive { get; set; }

    /// <summary>Told how far was stroked since the last frame.</summary>
    public Action<float>? strokeCallback
    {
        set => m_strokeCallback = value;
    }

    public virtual void initialize(Collider collider) => m_collider = collider;

    public virtual void setStroke(float moveOffset) => m_strokeCallback?.Invoke(moveOffset);

    public void update()
    {
        if (m_collider is null || !InputState.Current.IsDown() || Camera.Main is not { } camera
            || !GraphicHelper.getPickingPoint(camera, m_collider, out Vector3 point))
        {
            m_isDown = false;
            return;
        }

        float moved = m_isDown ? Vector3.Distance(point, m_downPosition) : 0f;
        m_isDown = true;
        m_downPosition = point;
        if (moved > 0f)
            setStroke(moved * m_speed);
    }
}

public class FarmHorseStroke : Stroke;
