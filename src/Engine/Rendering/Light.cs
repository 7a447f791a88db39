using Engine.Maths;
using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

/// <summary>The sun, or the moon: it shines along the forward direction of its object. The first active one counts.</summary>
public sealed class Light : Component
{
    public Color Color { get; set; } = Color.Hex(0xFFF1D6);

    public float Intensity { get; set; } = 0.62f;

    public bool CastsShadows { get; set; } = true;

    /// <summary>How dark a shadow is, 0 to 1.</summary>
    public float ShadowStrength { get; set; } = 1f;

    /// <summary>
    /// Metres round the light's own place that have shadows, for rooms and close scenes; 0 follows what the camera sees.
    /// </summary>
    public float ShadowReach { get; set; }

    protected internal override void OnEnabled() => RenderScene.Enter<Light>(this);

    protected internal override void OnDisabled() => RenderScene.Leave<Light>(this);
}
