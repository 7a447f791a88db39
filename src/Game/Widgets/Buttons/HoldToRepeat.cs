using Engine.Input;

namespace Fernhoof.Widgets;

/// <summary>A button that goes on clicking while it is held, faster and faster.</summary>
public sealed class HoldToRepeat : Component, IPointerDown, IPointerUp
{
    // Seconds until it begins, between the first repetitions, and at most speed.
    private const float Delay = 0.4f;
    private const float Slowest = 0.14f;
    private const float Fastest = 0.03f;
    private const float Quicker = 0.9f;

    private bool m_isHeld;
    private bool m_hasRepeated;
    private float m_pause;
    private float m_left;

    public void OnPointerDown(PointerEvent pointer) =>
        (m_isHeld, m_hasRepeated, m_pause, m_left) = (pointer.Button == PointerButton.Primary, false, Slowest, Delay);

    public void OnPointerUp(PointerEvent pointer)
    {
        m_isHeld = false;
        // What was counted is counted: letting go adds nothing.
        pointer.IsClick &= !m_hasRepeated;
    }

    protected override void OnDisabled() => m_isHeld = false;

    protected override void OnUpdate()
    {
        if (!m_isHeld || (m_left -= Time.UnscaledDelta) > 0f)
            return;

        m_hasRepeated = true;
        m_left = m_pause;
        m_pause = MathF.Max(Fastest, m_pause * Quicker);
        GetComponent<Button>()!.Click();
    }
}
