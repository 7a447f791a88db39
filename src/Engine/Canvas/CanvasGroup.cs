using Engine.Objects;

namespace Engine.Canvas;

/// <summary>Fades, freezes or lets the pointer through everything below its object.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1f;

    /// <summary>Off: buttons below don't answer, but still stop the pointer.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: the pointer meets what lies behind.</summary>
    public bool StopsPointer { get; set; } = true;
}
