using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

public enum PrecipitationKind
{
    Rain,
    Snow,
}

/// <summary>Rain or snow all around whoever looks, as long as its object is active.</summary>
public sealed class Precipitation : Component
{
    public PrecipitationKind Kind { get; set; }

    /// <summary>0 none, 1 heavy.</summary>
    public float Amount { get; set; } = 0.6f;

    protected internal override void OnEnabled() => RenderScene.Enter(this);

    protected internal override void OnDisabled() => RenderScene.Leave(this);
}
