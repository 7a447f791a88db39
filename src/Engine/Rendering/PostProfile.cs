using Engine.Maths;

namespace Engine.Rendering;

/// <summary>Grading of the finished picture.</summary>
public sealed record PostProfile
{
    public static readonly PostProfile Plain = new();

    public string Name { get; init; } = "";
    public Color Tint { get; init; } = Color.White;
    public float Exposure { get; init; } = 1f;

    /// <summary>1 leaves it as it is.</summary>
    public float Contrast { get; init; } = 1f;

    /// <summary>0 is grey, 1 leaves it as it is.</summary>
    public float Saturation { get; init; } = 1f;

    /// <summary>Glow of bright places, 0 to 1. Only drawn in high quality.</summary>
    public float Bloom { get; init; }

    /// <summary>Darker corners, 0 to 1.</summary>
    public float Vignette { get; init; }
}
