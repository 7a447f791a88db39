namespace Engine.Canvas.Events;

// A component that answers the pointer implements one or more of these. The event goes from the topmost graphic under
// the pointer up to the first object with such a component.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Answered by the object that was pressed, wherever the pointer is by then, and before the end of a drag.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and released over the same object, and not dragged in between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerHover
{
    void OnPointerEnter(PointerEvent pointer);

    void OnPointerExit(PointerEvent pointer);
}

public interface IDraggable
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

public interface IWheelTarget
{
    void OnWheel(PointerEvent pointer);
}

/// <summary>Takes the keyboard when it is pressed, until something else is.</summary>
public interface IFocusable
{
    void OnFocusChanged(bool focused);
}
