namespace Engine.Rendering;

/// <summary>What the player chose in the options. It holds for all cameras and takes effect with the next frame.</summary>
public static class RenderSettings
{
    public static RenderQuality Quality { get; set; } = RenderQuality.Medium;

    /// <summary>Width and height of the 3D picture as a share of the window's; the interface stays sharp.</summary>
    public static float ResolutionScale { get; set; } = 1f;
}
