namespace MurvexHelper;

/// <summary>A service of the interface that follows the scenes: it finds the canvases of each new one.</summary>
public interface IUISceneService
{
    /// <summary>A UI scene woke: its canvases are there.</summary>
    void initCanvas();

    /// <summary>It starts.</summary>
    void initScene();

    /// <summary>It leaves.</summary>
    void Dispose();
}
