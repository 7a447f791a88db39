using Engine.Canvas.Graphics;
using Engine.Maths;

namespace Engine.Canvas;

/// <summary>A graphic that can be seen now, with what the objects above it do to it.</summary>
/// <param name="Graphic">What is drawn.</param>
/// <param name="Alpha">Product of all groups above.</param>
/// <param name="Clip">Where it may show, in world units.</param>
/// <param name="Bounds">The upright rectangle around it, in world units.</param>
/// <param name="StopsPointer">Whether all groups above let it meet the pointer.</param>
public readonly record struct VisibleGraphic(Graphic Graphic, float Alpha, Rect Clip, Rect Bounds, bool StopsPointer);
