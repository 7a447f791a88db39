using Engine.Objects;

namespace Engine.Rendering;

/// <summary>Draws the interface over the finished 3D picture.</summary>
public interface ICanvasPainter : IDisposable
{
    /// <summary>Lays out the interface as it is now. False when it looks as it did when it was last drawn.</summary>
    bool Prepare(World world);

    /// <summary>Draws what was laid out last.</summary>
    void Draw();
}
