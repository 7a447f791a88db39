using System.Numerics;
using Engine.Animation.Skeletal;

namespace Engine.Resources;

/// <summary>
/// A finished model as the content build leaves it: meshes, skeleton, clips and paints. Loading is little more than copying.
/// </summary>
public sealed class ModelFile
{
    /// <summary>Changes with the layout of the file. Files of another version do not load.</summary>
    public const uint Version = 0x334C444D; // "MDL3"

    /// <summary>Length of the shader's paint array.</summary>
    public const int MaxPaints = 40;

    public required string Name { get; init; }

    public required ModelPart[] Parts { get; init; }

    /// <summary>Null for models that never bend.</summary>
    public Skeleton? Skeleton { get; init; }

    public PoseClip[] Clips { get; init; } = [];

    public BodyShape[] Shapes { get; init; } = [];

    /// <summary>Points that stay above the ground.</summary>
    public ContactPoint[] Soles { get; init; } = [];

    /// <summary>
    /// GLSL of a painted model, or "" when the vertex colours say all. It defines
    /// <c>vec3 surface(vec3 rest, vec2 uv, vec4 colour, out vec2 finish)</c> for the fragment shader, which must first declare
    /// <c>uniform vec4 paint[40]</c>. <c>rest</c> is the vertex position before skinning. <c>finish.x</c> is the strength
    /// of the highlight, <c>finish.y</c> the share of the colour that shows without light.
    /// For each paint that the part being drawn uses, <c>HAS_</c> and its name is defined.
    /// </summary>
    public string Surface { get; init; } = "";

    /// <summary>What each paint slot stands for.</summary>
    public string[] PaintNames { get; init; } = [];

    /// <summary>Paints of a model that nobody has dressed yet.</summary>
    public Vector4[] DefaultPaint { get; init; } = [];

    public ModelLook[] Looks { get; init; } = [];

    public ModelLook? FindLook(string name) => Array.Find(Looks, look => look.Name == name);

    public BodyShape? FindShape(string name) => Array.Find(Shapes, shape => shape.Name == name);

    /// <summary>Index of a paint slot, or -1.</summary>
    public int FindPaint(string name) => Array.IndexOf(PaintNames, name);

    /// <summary>A player for this model's clips. The model must have a skeleton.</summary>
    public PoseAnimator CreateAnimator() =>
        new(Skeleton ?? throw new InvalidOperationException($"Model '{Name}' has no skeleton."), Clips, Soles);

    /// <exception cref="InvalidDataException">The file is no model, or was written by another version.</exception>
    public static ModelFile Load(string path)
    {
        using var reader = new ModelReader(File.ReadAllBytes(path));
        return reader.ReadModel();
    }

    /// <summary>Writes the file whole or not at all.</summary>
    public void Save(string path)
    {
        string draft = path + ".part";
        using (var writer = new ModelWriter(File.Create(draft)))
            writer.Write(this);
        File.Move(draft, path, overwrite: true);
    }
}
