namespace Fernhoof.Widgets;

/// <summary>Makes an object give way under the pointer and spring back.</summary>
public sealed class PressMotion : Component, IPointerDown, IPointerUp
{
    public float m_pressedScale = 0.94f;

    private float m_scale = 1f;
    private bool m_isPressed;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (m_isPressed || GetComponent<Button>() is { Answers: false })
            return;
        // Where it is not in motion, the scale is the one that it was built with.
        m_isPressed = true;
        m_scale = Transform.LocalScale.X;
        this.Animate().ScaleTo(m_scale * m_pressedScale, 0.06f);
    }

    public void OnPointerUp(PointerEvent pointer) => release();

    protected override void OnDisabled() => release();

    private void release()
    {
        if (!m_isPressed)
            return;
        m_isPressed = false;
        // Whole again until the click has been given: pressed at its rim it would no longer lie under the pointer.
        float pressed = Transform.LocalScale.X;
        Transform.LocalScale = new(m_scale);
        this.Animate().ScaleTo(pressed, 0f).Then().ScaleTo(m_scale, 0.18f, Ease.BackOut);
    }
}
