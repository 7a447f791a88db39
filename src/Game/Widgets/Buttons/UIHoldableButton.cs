namespace Fernhoof.Widgets;

/// <summary>A button that matters while it is held.</summary>
public abstract class UIHoldableButton : Component, IPointerDown, IPointerUp
{
    public virtual void OnPointerDown(PointerEvent pointer)
    {
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
    }
}
