using Engine.Maths;

namespace Engine.Rendering;

/// <summary>The painted sky: a gradient from the horizon up, clouds, stars and the disc of the sun.</summary>
public sealed record SkyLook
{
    public string Name { get; init; } = "";
    public Color Top { get; init; } = Color.Hex(0x6FB3E0);
    public Color Horizon { get; init; } = Color.Hex(0xD3E8EE);

    /// <summary>Below the horizon, where no ground is drawn.</summary>
    public Color Ground { get; init; } = Color.Hex(0xA9C48B);

    public Color SunColor { get; init; } = Color.Hex(0xFFF6DC);

    /// <summary>Glow round the sun, 0 to 1.</summary>
    public float SunGlow { get; init; } = 0.35f;

    public Color CloudColor { get; init; } = Color.White;

    /// <summary>Share of the sky that is covered, 0 to 1.</summary>
    public float Clouds { get; init; } = 0.45f;

    /// <summary>0 to 1.</summary>
    public float Stars { get; init; }
}
