namespace Fernhoof.Widgets;

/// <summary>A value from 0 to 1 that is set by dragging, or by a tap on the place that is wanted.</summary>
public class UISlider : Component, IDraggable, IPointerDown
{
    public RectTransform m_fill = null!;
    public RectTransform m_knob = null!;

    /// <summary>Every change while the player drags.</summary>
    public Action<float>? m_changed;

    /// <summary>The player let go.</summary>
    public Action<float>? m_set;

    public float value { get; private set; }

    public void initialize(float value)
    {
        this.value = Math.Clamp(value, 0f, 1f);
        m_fill.AnchorMax = new(this.value, 1f);
        m_knob.Anchor = new(this.value, 0.5f);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        follow(pointer);
        m_set?.Invoke(value);
    }

    public void OnDragBegin(PointerEvent pointer) => follow(pointer);

    public void OnDrag(PointerEvent pointer) => follow(pointer);

    public void OnDragEnd(PointerEvent pointer) => m_set?.Invoke(value);

    private void follow(PointerEvent pointer)
    {
        RectTransform track = this.Rect();
        Rect area = track.Rect;
        float left = CanvasRoot.WorldToScreen(track.TransformPoint(new(area.X, 0f, 0f))).X;
        float right = CanvasRoot.WorldToScreen(track.TransformPoint(new(area.X + area.Width, 0f, 0f))).X;
        initialize((pointer.Position.X - left) / MathF.Max(right - left, 1f));
        m_changed?.Invoke(value);
    }
}
