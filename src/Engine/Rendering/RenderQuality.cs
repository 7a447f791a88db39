namespace Engine.Rendering;

public enum RenderQuality
{
    /// <summary>Coarse shadows and simple meshes.</summary>
    Low,

    Medium,

    /// <summary>Fine shadows, bloom, full meshes further away.</summary>
    High,
}
