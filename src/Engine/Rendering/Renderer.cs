using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

/// <summary>Something that cameras can see. Switch it off with <see cref="Component.Enabled"/>.</summary>
public abstract class Renderer : Component
{
    public bool CastsShadow { get; set; } = true;

    /// <summary>
    /// The materials by slot. To change one renderer alone put a <see cref="Material.Clone"/> into its slot.
    /// </summary>
    public abstract IList<Material> Materials { get; }

    protected internal override void OnEnabled() => RenderScene.Enter<Renderer>(this);

    protected internal override void OnDisabled() => RenderScene.Leave<Renderer>(this);
}
