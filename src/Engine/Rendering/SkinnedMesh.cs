using System.Numerics;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>One part of a drawn model, with the bones that its vertices hang on.</summary>
public sealed class SkinnedMesh
{
    private readonly ModelRenderer m_renderer;
    private readonly int m_index;

    internal SkinnedMesh(ModelRenderer renderer, int index)
    {
        m_renderer = renderer;
        m_index = index;
        Bones = renderer.Model.Skeleton?.Names ?? [];
        BindPoses = renderer.Model.Skeleton?.Joints ?? [];
    }

    public string Name => Mesh.Name;

    /// <summary>Names of the bones, in the order in which the vertices count them.</summary>
    public IReadOnlyList<string> Bones { get; set; }

    /// <summary>Where the joints are while the mesh is at rest.</summary>
    public IReadOnlyList<Vector3> BindPoses { get; set; }

    public ModelPart Mesh
    {
        get => m_renderer.Parts[m_index];
        set => m_renderer.SwapPart(m_renderer.Model.Parts[m_index].Name, value);
    }

    public Material Material
    {
        get => m_renderer.Materials[m_index];
        set => m_renderer.Materials[m_index] = value;
    }
}
