using System.Numerics;

namespace Fernhoof.Races;

/// <summary>Gives the models of a race course the colours of its country, and lays snow on them.</summary>
public sealed class StadiumPaint(StadiumRow row, bool isSnowing)
{
    private static readonly Color s_snow = Color.Hex(0xDFE7EF);

    // The colours in which the models are built, and what a course makes of them.
    private readonly (Color From, Color To)[] m_changes =
    [
        (Color.Hex(0x86AD5E), row.lawn),
        (Color.Hex(0x7DB352), Color.Lerp(row.lawn, Color.Hex(0x7DB352), 0.4f)),
        (Color.Hex(0x8DC261), Color.Lerp(row.lawn, Color.Hex(0x9CCB70), 0.4f)),
        (Color.Hex(0xD9C49A), row.path),
        (Color.Hex(0xF7F3E9), row.rail),
        (Color.Hex(0xCF5A43), row.roof),
        (Color.Hex(0xD6404A), row.colors[0]),
        (Color.Hex(0xF3C13C), row.colors[1]),
        (Color.Hex(0x3F7FC9), row.colors[2]),
        (Color.Hex(0xE8607A), row.petals[0]),
        (Color.Hex(0xF6A6C0), row.petals[1]),
    ];

    private readonly Dictionary<string, ModelFile> m_painted = [];

    /// <exception cref="ArgumentException">There is no such model.</exception>
    public ModelFile paint(string name)
    {
        if (m_painted.TryGetValue(name, out ModelFile? known))
            return known;

        ModelFile model = ResourceStore.Load<ModelFile>("models/" + name) ?? throw new ArgumentException($"There is no model '{name}'.", nameof(name));
        return m_painted[name] = new ModelFile
        {
            Name = model.Name,
            Parts = [.. model.Parts.Select(part => part with { Levels = [.. part.Levels.Select(mesh => paint(mesh, snowFrom(model), isLeafy(model.Name)))] })],
            Skeleton = model.Skeleton,
            Clips = model.Clips,
        };
    }

    // No snow on people: they sit below the roof of a stand, and those at the rail shake it off. The finish line is swept.
    private float snowFrom(ModelFile model) =>
        !isSnowing || model.Skeleton is not null || model.Name == "finish-line" ? float.MaxValue : model.Name.StartsWith("grandstand", StringComparison.Ordinal) ? 7.5f : -2f;

    /// <summary>Snow clings to the sides of leaves too.</summary>
    private static bool isLeafy(string model) =>
        model.StartsWith("tree", StringComparison.Ordinal) || model.StartsWith("border", StringComparison.Ordinal) || model is "bush" or "long-hedge" or "grove";

    private ModelMesh paint(ModelMesh mesh, float snowFrom, bool isLeafy)
    {
        byte[] colours = [.. mesh.Colours];
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            Span<byte> own = colours.AsSpan(i * 4, 3);
            foreach (var (from, to) in m_changes)
            {
                if (!isSame(own, from))
                    continue;
                write(own, to);
                break;
            }

            float up = mesh.Normals[i].Y, snow = Math.Clamp(isLeafy ? up + 0.7f : (up * 1.5f) - 0.15f, 0f, 0.92f);
            if (mesh.Positions[i].Y > snowFrom && snow > 0f)
                write(own, Color.Lerp(new Color(own[0] / 255f, own[1] / 255f, own[2] / 255f), s_snow, snow));
        }

        return mesh.With(colours);
    }

    internal static bool isSame(ReadOnlySpan<byte> own, Color color) =>
        MathF.Abs(own[0] - (color.R * 255f)) < 1.5f && MathF.Abs(own[1] - (color.G * 255f)) < 1.5f && MathF.Abs(own[2] - (color.B * 255f)) < 1.5f;

    internal static void write(Span<byte> own, Color color) =>
        (own[0], own[1], own[2]) = ((byte)(color.R * 255f), (byte)(color.G * 255f), (byte)(color.B * 255f));

    /// <summary>Several pieces as one model: it is drawn at once, so that many of them cost little.</summary>
    /// <param name="name">The same name brings the same model again.</param>
    /// <param name="pieces">Where each stands, in metres and degrees. Those called <see cref="StadiumScenery.None"/> leave a gap.</param>
    public ModelFile join(string name, IEnumerable<(string Model, float X, float Z, float Yaw, float Size)> pieces)
    {
        if (m_painted.TryGetValue(name, out ModelFile? known))
            return known;

        (ModelPart Part, Matrix4x4 Place)[] placed =
        [
            .. pieces.Where(static piece => piece.Model != StadiumScenery.None).Select(piece => (paint(piece.Model).Parts[0],
                Matrix4x4.CreateScale(piece.Size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(piece.Yaw)) * Matrix4x4.CreateTranslation(piece.X, 0f, piece.Z))),
        ];
        ModelMesh[] levels = [.. Enumerable.Range(0, 3).Select(level => join([.. placed.Select(piece => (piece.Part.Level(level), piece.Place))]))];
        return m_painted[name] = new ModelFile { Name = name, Parts = [new ModelPart("all", levels)] };
    }

    private static ModelMesh join((ModelMesh Mesh, Matrix4x4 Place)[] pieces)
    {
        var indices = new List<ushort>();
        int first = 0;
        foreach (var (mesh, _) in pieces)
        {
            indices.AddRange(mesh.Indices.Select(index => checked((ushort)(first + index))));
            first += mesh.Positions.Length;
        }

        return new ModelMesh
        {
            Positions = [.. pieces.SelectMany(static piece => piece.Mesh.Positions.Select(point => Vector3.Transform(point, piece.Place)))],
            Normals = [.. pieces.SelectMany(static piece => piece.Mesh.Normals.Select(normal => Vector3.Normalize(Vector3.TransformNormal(normal, piece.Place))))],
            Colours = [.. pieces.SelectMany(static piece => piece.Mesh.Colours)],
            // What does not sway has none.
            TexCoords = [.. pieces.SelectMany(static piece => piece.Mesh.TexCoords.Length > 0 ? piece.Mesh.TexCoords : new Vector2[piece.Mesh.Positions.Length])],
            Indices = [.. indices],
        };
    }
}
