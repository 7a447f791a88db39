using System.Numerics;

namespace Engine.Canvas.Layout;

/// <summary>Content that knows how much room it wants. The height may depend on the width its rectangle has by then.</summary>
public interface ISized
{
    Vector2 PreferredSize { get; }
}
