using System.Numerics;

namespace Fernhoof.Unused;

/// <summary>Lets a panel be dragged about, never beyond the screen. A tap without a drag folds it, or unfolds it.</summary>
public class UIDragWidget : Component, IDraggable, IPointerDown, IPointerUp
{
    /// <summary>What moves.</summary>
    public RectTransform m_parent = null!;

    /// <summary>What it moves over; without one it stays at the depth where it is.</summary>
    private RectTransform? m_draggingPlane;

    private Vector2 m_diffDragPoint;

    // In pixels.
    private Vector2 m_parentHalfSize;
    private bool m_isDraging;
    private bool m_isFoldOut = true;
    private Action<bool>? m_foldCallback;

    public void setDraggingPlane(SceneObject draggingPlane) => m_draggingPlane = draggingPlane.Rect();

    /// <summary>Gets the new state with every tap.</summary>
    public void setFoldCallback(Action<bool> callback, bool defaultValue)
    {
        m_isFoldOut = defaultValue;
        m_foldCallback = callback;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (m_isDraging)
            return;

        m_isFoldOut = !m_isFoldOut;
        m_foldCallback?.Invoke(m_isFoldOut);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        m_isDraging = true;
        m_diffDragPoint = pointer.Position - CanvasRoot.WorldToScreen(m_parent.Position);
        setParentHalfSize();
        SetDraggedPosition(pointer);
    }

    public void OnDrag(PointerEvent pointer) => SetDraggedPosition(pointer);

    public void OnDragEnd(PointerEvent pointer) => m_isDraging = false;

    private void setParentHalfSize() => m_parentHalfSize = m_parent.Size * Screen.Width / CanvasRoot.SizeFor(Screen.Size).X * 0.5f;

    private void SetDraggedPosition(PointerEvent pointer)
    {
        float depth = (m_draggingPlane ?? m_parent).Position.Z;
        m_parent.Position = CanvasRoot.ScreenToWorld(setBoundedPosition(pointer.Position - m_diffDragPoint)) with { Z = depth };
    }

    /// <summary>The nearest place at which the whole panel is on the screen.</summary>
    private Vector2 setBoundedPosition(Vector2 place) =>
        Vector2.Clamp(place, m_parentHalfSize, Vector2.Max(m_parentHalfSize, Screen.Size - m_parentHalfSize));
}
