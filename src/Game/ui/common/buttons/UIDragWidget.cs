/*
 * Moves a panel with the pointer and tells a drag from a tap by one flag, which is set when a drag
 * begins and cleared when it ends.
 */
using System.Numerics;

namespace Fernhoof;

/// <summary>Lets a panel be dragged about, never beyond the screen. A tap without a drag folds it, or unfolds it.</summary>
public class UIDragWidget : Component, IDraggable, IPointerDown, IPointerUp
{
    /// <summary>What moves.</summary>
    public RectTransform m_parent = null!;

    private Vector2 m_diffDragPoint;
    private bool m_isDraging;
    private bool m_isFoldOut = true;
    private Action<bool>? m_foldCallback;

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
        // The flag must still be set here after a drag, so pointer-up has to come before
        // OnDragEnd.
        if (m_isDraging)
            return;

        m_isFoldOut = !m_isFoldOut;
        m_foldCallback?.Invoke(m_isFoldOut);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        m_isDraging = true;
        // Keeping the grip's offset stops the panel from jumping to the pointer.
        m_diffDragPoint = pointer.Position - CanvasRoot.WorldToScreen(m_parent.Position);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        // Half the panel in screen pixels: 200 wide on a 1280 canvas and a 1920 screen gives 150.
        Vector2 half = m_parent.Size * Screen.Width / CanvasRoot.SizeFor(Screen.Size).X * 0.5f;
        Vector2 place = pointer.Position - m_diffDragPoint;
        m_parent.Position = CanvasRoot.ScreenToWorld(Vector2.Clamp(place, half, Vector2.Max(half, Screen.Size - half)));
    }

    public void OnDragEnd(PointerEvent pointer) => m_isDraging = false;
}
