using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

/// <summary>Grades everything that cameras show on the screen while it is enabled. The first active one counts.</summary>
public sealed class PostVolume : Component
{
    public PostProfile Profile { get; set; } = PostProfile.Plain;

    protected internal override void OnEnabled() => RenderScene.Enter<PostVolume>(this);

    protected internal override void OnDisabled() => RenderScene.Leave<PostVolume>(this);
}
