/*
 * Swells the object to m_destScale times the scale it woke with and back, in one tween of two
 * equal legs; both work from the stored scale, so repeated runs don't add up.
 */
using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Lets its object swell for a moment.</summary>
public class UIPoundingScaleEffect : Component
{
    public float m_destScale = 1.1f;

    /// <summary>Scale a second.</summary>
    public float m_speed = 10f;

    private Vector3 m_oriLocalScale = Vector3.One;
    private Tween? m_run;

    /// <summary>Begins anew when it is under way.</summary>
    public void run()
    {
        m_run?.Stop();
        if (!this.IsAlive() || !Owner.ActiveInHierarchy)
            return;

        // Time of one leg: with the defaults 0.1 / 10 = 0.01 seconds, so 0.02 for both.
        float seconds = MathF.Abs(m_destScale - 1f) / m_speed;
        m_run = this.Animate()
            .Run(t => setLocalScale(1f + ((m_destScale - 1f) * t)), seconds).Then()
            .Run(t => setLocalScale(m_destScale + ((1f - m_destScale) * t)), seconds)
            .Finally(() => setLocalScale(1f));
    }

    protected override void OnWake() => m_oriLocalScale = Transform.LocalScale;

    private void setLocalScale(float v)
    {
        if (this.IsAlive())
            Transform.LocalScale = m_oriLocalScale * v;
    }
}
