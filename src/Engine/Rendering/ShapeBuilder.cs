/*
 * Gathers quads into lists that grow together: a position, a normal and four colour bytes a
 * vertex, six indices a quad. A box becomes six quads, and each quad ends in the overload with
 * spans, which alone adds to the lists. ToModel then copies them into a model of one part with one
 * level.
 */
using System.Numerics;
using Engine.Maths;
using Engine.Resources;

namespace Engine.Rendering;

/// <summary>Collects flat faces in plain colours into a model. Corners are given clockwise as seen from outside.</summary>
public sealed class ShapeBuilder
{
    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<byte> _colours = [];
    private readonly List<ushort> _indices = [];

    public void AddQuad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color, float open = 1f)
    {
        // Clockwise corners make this point outward: edges (0, 0, 1) and (1, 0, 0) give (0, 1, 0).
        // Parallel or empty edges would give a normal that is not a number.
        var normal = Vector3.Normalize(Vector3.Cross(b - a, d - a));
        AddQuad([a, b, c, d], [normal, normal, normal, normal], [color, color, color, color], open);
    }

    /// <summary>With a normal and a colour for each corner; <paramref name="open"/> is the share of the sky's light that reaches it.</summary>
    public void AddQuad(ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector3> normals, ReadOnlySpan<Color> colors, float open = 1f)
    {
        // Checked before anything is added, so a refused quad leaves the lists as they were.
        // 16,383 quads fit.
        if (_positions.Count + 4 > ushort.MaxValue)
            throw new InvalidOperationException("A mesh holds at most 65,535 vertices.");
        int first = _positions.Count;
        for (int i = 0; i < 4; i++)
        {
            _positions.Add(corners[i]);
            _normals.Add(normals[i]);
            _colours.AddRange([Part(colors[i].R), Part(colors[i].G), Part(colors[i].B), Part(open)]);
        }
        // Runs against the corner order, for the counter-clockwise triangles that ModelMesh asks
        // for. The second quad gets 4, 6, 5, 4, 7, 6.
        foreach (int corner in (ReadOnlySpan<int>)[0, 2, 1, 0, 3, 2])
            _indices.Add((ushort)(first + corner));
    }

    public void AddBox(Vector3 centre, Vector3 size, Color color, Quaternion? turn = null)
    {
        var rotation = turn ?? Quaternion.Identity;
        foreach (var (outward, up) in (ReadOnlySpan<(Vector3, Vector3)>)
        [
            (Vector3.UnitX, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY), (Vector3.UnitZ, Vector3.UnitY),
            (-Vector3.UnitZ, Vector3.UnitY), (Vector3.UnitY, Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitZ),
        ])
        {
            var side = Vector3.Cross(outward, up);
            // Sized along the box's own axes before it is turned about its centre. With size (2,
            // 4, 6) the +X face starts at (1, -2, -3) from there.
            Vector3 At(float across, float above) =>
                centre + Vector3.Transform((outward + (side * across) + (up * above)) * size / 2f, rotation);
            AddQuad(At(-1f, -1f), At(-1f, 1f), At(1f, 1f), At(1f, -1f), color);
        }
    }

    public ModelFile ToModel(string name) => new()
    {
        Name = name,
        Parts =
        [
            new ModelPart("surface",
            [
                new ModelMesh { Positions = [.. _positions], Normals = [.. _normals], Colours = [.. _colours], Indices = [.. _indices] },
            ]),
        ],
    };

    /// <summary>
    /// Cuts off rather than rounds, so 0.5 becomes 127.
    /// </summary>
    private static byte Part(float value) => (byte)Math.Clamp(value * 255f, 0f, 255f);
}
