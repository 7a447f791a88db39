using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

/// <summary>Mist over the ground at the height of its object. The first active one counts.</summary>
public sealed class GroundFog : Component
{
    public GroundFogProfile Profile { get; set; } = new();

    protected internal override void OnEnabled() => RenderScene.Enter<GroundFog>(this);

    protected internal override void OnDisabled() => RenderScene.Leave<GroundFog>(this);
}
