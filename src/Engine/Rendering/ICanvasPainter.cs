using Engine.Objects;

namespace Engine.Rendering;

/// <summary>Draws the interface over the finished 3D picture. The window's host calls it once a frame.</summary>
public interface ICanvasPainter : IDisposable
{
    void Draw(World world);
}
