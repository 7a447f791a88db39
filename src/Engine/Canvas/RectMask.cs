using Engine.Objects;

namespace Engine.Canvas;

/// <summary>Shows what is below its object only inside its rectangle. Masks may lie in masks. Its object should not be turned.</summary>
public sealed class RectMask : Component
{
}
