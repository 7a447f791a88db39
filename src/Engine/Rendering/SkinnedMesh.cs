using System.Numerics;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>One part of a drawn model, with the bones that its vertices hang on.</summary>
public sealed class SkinnedMesh
{
    private readonly ModelRenderer _renderer;
    private readonly int _index;

    internal SkinnedMesh(ModelRenderer renderer, int index)
    {
        _renderer = renderer;
        _index = index;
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
        get => _renderer.Parts[_index];
        set => _renderer.SwapPart(_renderer.Model.Parts[_index].Name, value);
    }

    public Material Material
    {
        get => _renderer.Materials[_index];
        set => _renderer.Materials[_index] = value;
    }
}
