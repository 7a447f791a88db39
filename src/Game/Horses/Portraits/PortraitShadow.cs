using System.Numerics;
using Engine.Rendering;
using Fernhoof.Scenery;

namespace Fernhoof.Horses;

/// <summary>The soft shade below a horse in a portrait: there is no ground on which its shadow could fall.</summary>
internal static class PortraitShadow
{
    private const int Size = 48;
    private const float Darkness = 0.45f;

    private static readonly ModelFile s_patch = new()
    {
        Name = "portrait-shadow",
        Parts =
        [
            new ModelPart("patch",
            [
                new ModelMesh
                {
                    Positions = [new(-1f, 0f, -1f), new(-1f, 0f, 1f), new(1f, 0f, 1f), new(1f, 0f, -1f)],
                    Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
                    Colours = [0, 0, 0, 255, 0, 0, 0, 255, 0, 0, 0, 255, 0, 0, 0, 255],
                    TexCoords = [new(0f, 0f), new(0f, 1f), new(1f, 1f), new(1f, 0f)],
                    Indices = [0, 2, 1, 0, 3, 2],
                },
            ]),
        ],
    };

    private static readonly Texture s_picture = paint();

    /// <param name="halfWidth">Across the horse, in metres.</param>
    /// <param name="halfLength">Along the horse.</param>
    public static SceneObject create(float halfWidth, float halfLength)
    {
        var patch = new ModelRenderer(s_patch) { CastsShadow = false };
        Material look = patch.Materials[0];
        (look.Texture, look.Sways) = (s_picture, false);
        // Only what is see-through itself lets the background through where its texture does.
        look.Alpha = 0.99f;
        return new SceneObject("Shadow", new Transform { LocalScale = new(halfWidth, 1f, halfLength) })
        {
            Layer = (int)eLayer.HorseTexture,
            Components = [patch],
        };
    }

    /// <summary>Darkest in the middle, without an edge.</summary>
    private static Texture paint()
    {
        byte[] pixels = new byte[Size * Size * 4];
        for (int i = 0; i < Size * Size; i++)
        {
            Vector2 place = ((new Vector2(i % Size, i / Size) + new Vector2(0.5f)) / Size * 2f) - Vector2.One;
            float inside = MathF.Max(0f, 1f - place.LengthSquared());
            pixels[(i * 4) + 3] = (byte)(255f * Darkness * inside * inside * (3f - (2f * inside)));
        }
        return new Texture(Size, Size, pixels) { Name = "portrait-shadow" };
    }
}
