/*
 * Moves the arrow up and down while the component is enabled. OnEnabled starts an endless routine
 * unless one still runs; OnDisabled stops and forgets it, so the next enabling starts a new one.
 */
namespace Fernhoof.Races;

/// <summary>An arrow that hops over the player's horse.</summary>
public partial class UIHorseHud : Component
{
    /// <summary>
    /// Local units, which the layout's root scales by 4. At 0.5 a second one way takes 0.1 seconds.
    /// </summary>
    private const float Height = 0.05f;

    /// <summary>Units a second.</summary>
    public float m_updateSpeed = 0.5f;

    private SceneObject m_arrow = null!;
    private Routine? m_coUpdate;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (m_coUpdate is not { IsRunning: true })
            m_coUpdate = StartRoutine(CoroutineHelper.coPingPongValue(0f, Height, m_updateSpeed, isLoop: true, (value, _) => m_arrow.Transform.LocalPosition = new(0f, value, 0f)));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_coUpdate?.Stop();
        m_coUpdate = null;
    }
}
