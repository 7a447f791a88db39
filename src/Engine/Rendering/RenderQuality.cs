namespace Engine.Rendering;

public enum RenderQuality
{
    /// <summary>No shadows but a spot under each model, simple meshes.</summary>
    Low,

    Medium,

    /// <summary>Fine shadows, bloom, full meshes further away.</summary>
    High,
}
