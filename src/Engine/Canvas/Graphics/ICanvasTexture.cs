namespace Engine.Canvas.Graphics;

/// <summary>A picture that lives on the graphics card: what a camera drew, or pixels made while running.</summary>
public interface ICanvasTexture
{
    int Width { get; }
    int Height { get; }

    /// <summary>The graphics library's number of it; 0 draws nothing.</summary>
    uint Handle { get; }

    /// <summary>True for camera pictures, whose first row is the lowest.</summary>
    bool IsBottomUp { get; }

    /// <summary>Told each time before it is drawn, so that a camera need not film for nobody.</summary>
    void OnShown();
}
