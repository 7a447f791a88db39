using Engine.Maths;

namespace Engine.Rendering;

/// <summary>How a surface looks. Renderers share materials; change a <see cref="Clone"/> to change one renderer alone.</summary>
public sealed class Material
{
    public string Name { get; set; } = "";

    /// <summary>Laid over the surface by its texture coordinates, multiplied with the colour; null for none.</summary>
    public Texture? Texture { get; set; }

    /// <summary>Multiplied with the model's own colours. With alpha below 1 the surface is see-through.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Light that the surface gives by itself, in its own colour: 0 none, 1 bright even at night.</summary>
    public float Glow { get; set; }

    /// <summary>Strength of the highlight, 0 to 1.</summary>
    public float Shine { get; set; }

    /// <summary>Uneven colour over the ground, like grass or earth: 0 none, 1 strong. It needs no texture coordinates.</summary>
    public float Grain { get; set; }

    /// <summary>Shows the back of its triangles too.</summary>
    public bool TwoSided { get; set; }

    /// <summary>Leaves and grass bend; see the texture coordinates of plain models.</summary>
    public bool Sways { get; set; }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public Material Clone() => (Material)MemberwiseClone();

    public override string ToString() => $"material '{Name}'";
}
