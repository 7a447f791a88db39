using Engine.Objects;

namespace Engine.Rendering;

/// <summary>Mist over the ground at the height of its object. The first active one counts.</summary>
public sealed class GroundFog : Component
{
    public GroundFogProfile Profile { get; set; } = new();
}
