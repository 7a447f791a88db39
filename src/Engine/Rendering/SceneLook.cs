using Engine.Maths;

namespace Engine.Rendering;

/// <summary>
/// Sky, fog and ambient light of the scene in play. Sun and moon are a <see cref="Light"/>, grading is a
/// <see cref="PostVolume"/>, because scenes switch and move them as objects.
/// </summary>
public sealed class SceneLook
{
    /// <summary>What is drawn now. A scene that needs another look sets it when it wakes.</summary>
    public static SceneLook Current { get; set; } = new();

    public SkyLook Sky { get; set; } = new();

    /// <summary>Brightness of the sky, 1 as painted.</summary>
    public float SkyExposure { get; set; } = 1f;

    public bool FogOn { get; set; } = true;
    public Color FogColor { get; set; } = Color.Hex(0xCFE3E6);

    /// <summary>Metres from the camera at which fog begins.</summary>
    public float FogStart { get; set; } = 25f;

    /// <summary>Metres at which nothing else is seen.</summary>
    public float FogEnd { get; set; } = 320f;

    /// <summary>Ambient light from above, from the sides and from below.</summary>
    public Color AmbientSky { get; set; } = Color.Hex(0x9A9CA8);
    public Color AmbientEquator { get; set; } = Color.Hex(0x8A8980);
    public Color AmbientGround { get; set; } = Color.Hex(0x6D6A58);

    /// <summary>How strong the wind is that moves leaves, grass and manes: 0 still, 1 fresh.</summary>
    public float Wind { get; set; } = 0.35f;
}
