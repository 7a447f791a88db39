using System.Numerics;
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>
/// Draws a model: a tree, a stable, a horse with its tack and rider. Each part of the model has a slot of the same index
/// in <see cref="Materials"/> and can be hidden. A model with a skeleton takes its pose from a <see cref="ModelAnimator"/>
/// on the same object, or stands in its rest pose.
/// </summary>
public sealed class ModelRenderer : Renderer
{
    private readonly Material[] _materials;
    private readonly ModelPart[] _parts;
    private readonly bool[] _hidden;

    public ModelRenderer(ModelFile model)
    {
        Model = model;
        _parts = [.. model.Parts];
        _hidden = new bool[_parts.Length];
        bool painted = model.Surface.Length > 0;
        _materials = [.. _parts.Select(part => new Material
        {
            Name = part.Name,
            TwoSided = false,
            // Unpainted models use this attribute for nothing but the wind.
            Sways = !painted && part.Levels[0].TexCoords.Length > 0,
        })];
        Paint = new Vector4[ModelFile.MaxPaints];
        model.DefaultPaint.CopyTo(Paint, 0);
    }

    /// <param name="path">Path of the model below the assets folder, without its ending.</param>
    /// <exception cref="ArgumentException">There is no such model.</exception>
    public ModelRenderer(string path)
        : this(ResourceStore.Load<ModelFile>(path) ?? throw new ArgumentException($"There is no model '{path}'.", nameof(path)))
    {
    }

    public ModelFile Model { get; }

    public override IList<Material> Materials => _materials;

    /// <summary>Colours of a painted model by slot, this renderer's own: coat, markings, silks.</summary>
    public Vector4[] Paint { get; }

    /// <summary>Names of the parts that are not hidden.</summary>
    public IEnumerable<string> ShownParts => Model.Parts.Where((_, i) => !_hidden[i]).Select(static part => part.Name);

    /// <summary>Multiplied with every material; alpha fades the whole model.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>
    /// Metres at which the simpler meshes take over: the second from the first value on, the third from the second.
    /// High quality doubles them.
    /// Null takes the renderer's choice by size on the screen.
    /// </summary>
    public float[]? LevelDistances { get; set; }

    /// <summary>Distances count from here instead of from the camera that draws.</summary>
    public SceneObject? LevelEye { get; set; }

    /// <summary>Always the finest mesh, for close portraits.</summary>
    public bool AlwaysFinest { get; set; }

    /// <summary>Applies a named set of paints, such as a coat. False when the model has none of that name.</summary>
    public bool Wear(string look)
    {
        if (Model.FindLook(look) is not { } found)
            return false;
        found.ApplyTo(Paint);
        return true;
    }

    /// <summary>Sets one named paint, such as a horse's mane colour. False when the model has none of that name.</summary>
    public bool SetPaint(string name, Vector4 value)
    {
        int slot = Model.FindPaint(name);
        if (slot >= 0)
            Paint[slot] = value;
        return slot >= 0;
    }

    /// <summary>Shows or hides a part; unknown names are ignored, because simpler models lack some.</summary>
    public void ShowPart(string name, bool visible)
    {
        for (int i = 0; i < _parts.Length; i++)
        {
            if (Model.Parts[i].Name == name)
                _hidden[i] = !visible;
        }
    }

    /// <summary>
    /// Puts another mesh in the place of a part, from this model or from one with the same skeleton; null brings back its own.
    /// </summary>
    public void SwapPart(string name, ModelPart? by)
    {
        int index = Array.FindIndex(Model.Parts, each => each.Name == name);
        if (index >= 0)
            _parts[index] = by ?? Model.Parts[index];
    }

    /// <summary>A part as a mesh with bones of its own, to read or to replace; null when the model has none of that name.</summary>
    public SkinnedMesh? FindMesh(string part) =>
        Array.FindIndex(Model.Parts, each => each.Name == part) is >= 0 and var index ? new SkinnedMesh(this, index) : null;

    internal ReadOnlySpan<ModelPart> Parts => _parts;

    internal bool IsHidden(int part) => _hidden[part];
}
