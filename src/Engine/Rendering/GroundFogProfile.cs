using Engine.Maths;

namespace Engine.Rendering;

/// <summary>Mist that lies on the ground.</summary>
public sealed record GroundFogProfile
{
    public string Name { get; init; } = "";
    public Color Color { get; init; } = Color.Hex(0xE4ECEA);

    /// <summary>0 none, 1 thick.</summary>
    public float Density { get; init; } = 0.3f;

    /// <summary>Metres above the object at which it ends.</summary>
    public float Height { get; init; } = 3f;
}
