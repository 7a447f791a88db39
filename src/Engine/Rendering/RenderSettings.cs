namespace Engine.Rendering;

/// <summary>What the player chose in the options, and what the machine can do. It holds for all cameras and takes effect with the next frame.</summary>
public static class RenderSettings
{
    /// <summary>The last step of <see cref="Relief"/>.</summary>
    public const int MostRelief = 4;

    public static RenderQuality Quality { get; set; } = RenderQuality.Medium;

    /// <summary>
    /// Steps by which the 3D picture is drawn more simply, because the machine can't keep up: 0 for none. The host sets it. First
    /// the picture gets smaller, then its edges lose their smoothing, at last its shadows go. The interface stays sharp.
    /// </summary>
    public static int Relief { get; set; }

    /// <summary>Width and height of the 3D picture as a share of the window's.</summary>
    internal static float ResolutionScale => Relief switch { 0 => 1f, 1 => 0.85f, _ => 0.7f };

    internal static bool SmoothsEdges => Relief < 3;

    internal static bool DrawsShadows => Relief < 4;
}
