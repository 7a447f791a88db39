using System.Numerics;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>
/// Builds things out of simple solids with rounded edges. x is the front, y up, z the thing's right; metres.
/// Colours are #rrggbb, or the name of a paint slot in a painted model.
/// </summary>
public sealed class Sculptor(int level, string[]? slots = null)
{
    private readonly MeshBuilder _mesh = new();
    private Matrix4x4 _place = Matrix4x4.Identity;

    /// <summary>0 close up, 1 far away: round things get fewer sides by themselves, small trimmings are up to the caller.</summary>
    public int Level => level;

    /// <summary>Bone for what follows, in models that move.</summary>
    public int Bone { get; set; } = -1;

    /// <summary>How far the wind moves a point, in metres.</summary>
    public Func<Vector3, float>? Wind { get; set; }

    /// <summary>Builds something at another place, turned by some degrees to its left.</summary>
    public void At(Vector3 place, float turn, Action build) =>
        Within(Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(place), build);

    /// <summary>Builds something in axes of its own.</summary>
    public void Within(Matrix4x4 place, Action build)
    {
        var before = _place;
        _place = place * before;
        build();
        _place = before;
    }

    /// <summary>A box with rounded edges.</summary>
    public void Block(Vector3 centre, Vector3 size, string colour, float round = 0.03f)
    {
        var half = size / 2;
        round = level > 0 ? 0 : Math.Min(round, Math.Min(half.X, Math.Min(half.Y, half.Z)) * 0.8f);
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        // Three vertices at each corner, one for each face; the gaps between the faces are the rounded edges.
        for (int corner = 0; corner < 8; corner++)
        {
            var sign = new Vector3((corner & 1) * 2 - 1, (corner >> 1 & 1) * 2 - 1, (corner >> 2 & 1) * 2 - 1);
            for (int axis = 0; axis < 3; axis++)
            {
                var normal = Vector3.Zero;
                normal[axis] = sign[axis];
                vertices.Add(Vertex(centre + sign * (half - new Vector3(round)) + normal * round, normal, colour));
            }
        }

        int At(int corner, int axis) => corner * 3 + axis;
        for (int axis = 0; axis < 3; axis++)
        {
            int one = 1 << (axis + 1) % 3, other = 1 << (axis + 2) % 3;
            for (int side = 0; side < 2; side++)
            {
                int c = side << axis;
                AddFace(vertices, indices, At(c, axis), At(c | one, axis), At(c | one | other, axis), At(c | other, axis));
            }

            if (round <= 0)
                continue;
            int next = (axis + 1) % 3, last = (axis + 2) % 3;
            foreach (int c in new[] { 0, one, other, one | other })
                AddFace(vertices, indices, At(c, next), At(c | 1 << axis, next), At(c | 1 << axis, last), At(c, last));
        }

        for (int corner = 0; corner < 8 && round > 0; corner++)
            AddFace(vertices, indices, At(corner, 0), At(corner, 1), At(corner, 2));
        _mesh.Add(vertices, indices);
    }

    /// <summary>A round bar, cone or disc with flat ends.</summary>
    public void Rod(Vector3 from, Vector3 to, float radius, string colour, float? endRadius = null, int sides = 8)
    {
        sides = level > 0 ? Math.Max(3, sides / 2) : sides;
        float last = endRadius ?? radius;
        var ahead = Vector3.Normalize(to - from);
        var across = Vector3.Normalize(Vector3.Cross(ahead, Math.Abs(ahead.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        var up = Vector3.Cross(ahead, across);
        var lean = ahead * (radius - last) / Vector3.Distance(from, to);
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var outward = cos * across + sin * up;
            vertices.Add(Vertex(from + outward * radius, outward + lean, colour));
            vertices.Add(Vertex(to + outward * last, outward + lean, colour));
            vertices.Add(Vertex(from + outward * radius, -ahead, colour));
            vertices.Add(Vertex(to + outward * last, ahead, colour));
        }

        for (int i = 0; i < sides; i++)
        {
            int a = i * 4, b = (i + 1) % sides * 4;
            AddFace(vertices, indices, a, b, b + 1, a + 1);
            if (i > 0 && i < sides - 1)
            {
                AddFace(vertices, indices, 2, a + 2, b + 2);
                AddFace(vertices, indices, 3, a + 3, b + 3);
            }
        }

        _mesh.Add(vertices, indices);
    }

    /// <summary>
    /// A ball, egg or lump. Its colour may run to another one at the top; <c>rough</c> is how bumpy it is, as a share of its size.
    /// </summary>
    public void Ball(Vector3 centre, Vector3 radii, string colour, string? top = null, float rough = 0, int detail = 2)
    {
        var ball = Sphere.Of(Math.Max(0, detail - level));
        var vertices = ball.Points.Select(point =>
        {
            var place = point * radii * (1 + rough * Bumps(point * 2.6f + centre));
            var vertex = Vertex(centre + place, point / radii, colour);
            if (top == null)
                return vertex;
            var upper = Vertex(centre, point, top).Colour;
            float share = Math.Clamp(point.Y * 0.6f + 0.45f, 0, 1);
            byte Mix(byte from, byte to) => (byte)float.Lerp(from, to, share);
            vertex.Colour = (Mix(vertex.Colour.R, upper.R), Mix(vertex.Colour.G, upper.G), Mix(vertex.Colour.B, upper.B), 255);
            return vertex;
        }).ToList();
        _mesh.Add(vertices, ball.Indices);
    }

    /// <summary>A plate whose outline lies in the plane of up and right (y, z); all of it must be seen from its first corner and from its middle.</summary>
    public void Plate(Vector2[] outline, float back, float front, string colour, float round = 0.02f)
    {
        round = level > 0 ? 0 : round;
        var middle = outline.Aggregate(Vector2.Zero, (sum, point) => sum + point) / outline.Length;
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        int count = outline.Length;
        for (int i = 0; i < count; i++)
        {
            Vector2 point = outline[i], next = outline[(i + 1) % count];
            var edge = Vector2.Normalize(next - point);
            var outward = new Vector2(edge.Y, -edge.X);
            if (Vector2.Dot(outward, point - middle) < 0)
                outward = -outward;
            var inner = point + Vector2.Normalize(middle - point) * round * 1.4f;
            vertices.Add(Vertex(new Vector3(front, inner.X, inner.Y), Vector3.UnitX, colour));
            vertices.Add(Vertex(new Vector3(back, inner.X, inner.Y), -Vector3.UnitX, colour));
            foreach (var corner in new[] { point, next })
            {
                vertices.Add(Vertex(new Vector3(front - round, corner.X, corner.Y), new Vector3(0, outward.X, outward.Y), colour));
                vertices.Add(Vertex(new Vector3(back + round, corner.X, corner.Y), new Vector3(0, outward.X, outward.Y), colour));
            }
        }

        for (int i = 0; i < count; i++)
        {
            int a = i * 6, b = (i + 1) % count * 6;
            AddFace(vertices, indices, a + 2, a + 4, a + 5, a + 3);
            if (round > 0)
            {
                AddFace(vertices, indices, a, b, a + 4, a + 2);
                AddFace(vertices, indices, a + 1, b + 1, a + 5, a + 3);
            }

            if (i > 0 && i < count - 1)
            {
                AddFace(vertices, indices, 0, a, b);
                AddFace(vertices, indices, 1, a + 1, b + 1);
            }
        }

        _mesh.Add(vertices, indices);
    }

    /// <summary>A hipped roof: four slopes from a wide foot to a narrow top. Halves are depth (x) and width (z).</summary>
    public void Hip(Vector3 foot, Vector2 half, Vector2 topHalf, float height, string colour)
    {
        Vector3 Corner(Vector2 size, float up, int i) =>
            foot + new Vector3(i is 0 or 3 ? size.X : -size.X, up, i < 2 ? size.Y : -size.Y);
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        for (int i = 0; i < 4; i++)
        {
            Vector3 a = Corner(half, 0, i), b = Corner(half, 0, (i + 1) % 4), c = Corner(topHalf, height, (i + 1) % 4), d = Corner(topHalf, height, i);
            var normal = Vector3.Normalize(Vector3.Cross(b - a, d - a));
            normal = Vector3.Dot(normal, (a + b) / 2 - foot) < 0 ? -normal : normal;
            int first = vertices.Count;
            foreach (var corner in new[] { a, b, c, d })
                vertices.Add(Vertex(corner, normal, colour));
            AddFace(vertices, indices, first, first + 1, first + 2, first + 3);
        }

        foreach (var (size, up, normal) in new[] { (half, 0f, -Vector3.UnitY), (topHalf, height, Vector3.UnitY) })
        {
            int first = vertices.Count;
            for (int i = 0; i < 4; i++)
                vertices.Add(Vertex(Corner(size, up, i), normal, colour));
            AddFace(vertices, indices, first, first + 1, first + 2, first + 3);
        }

        _mesh.Add(vertices, indices);
    }

    /// <summary>A flat piece of ground that faces up.</summary>
    public void Patch(Vector3 a, Vector3 b, Vector3 c, Vector3 d, string colour)
    {
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        foreach (var corner in new[] { a, b, c, d })
            vertices.Add(Vertex(corner, Vector3.UnitY, colour));
        AddFace(vertices, indices, 0, 1, 2, 3);
        _mesh.Add(vertices, indices);
    }

    /// <summary>
    /// Land in a closed ring: columns around, rows from the inner foot outwards and up. Seen from inside. With edges each of its
    /// faces has a light of its own, as on bare rock.
    /// </summary>
    public void Ring(Vector3[,] places, string[,] colours, bool hasEdges = false)
    {
        int columns = places.GetLength(0), rows = places.GetLength(1);
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        for (int i = 0; i < columns; i++)
        {
            for (int row = 0; row < rows; row++)
            {
                var around = places[(i + 1) % columns, row] - places[(i + columns - 1) % columns, row];
                var outward = places[i, Math.Min(row + 1, rows - 1)] - places[i, Math.Max(row - 1, 0)];
                var normal = Vector3.Normalize(Vector3.Cross(around, outward));
                vertices.Add(Vertex(places[i, row], normal.Y < 0 ? -normal : normal, colours[i, row]));
                if (row == 0)
                    continue;
                int next = (i + 1) % columns * rows + row, here = i * rows + row;
                indices.AddRange([here - 1, next - 1, next, here - 1, next, here]);
            }
        }

        for (int i = 0; i < indices.Count; i += 3)
        {
            Vector3 a = vertices[indices[i]].Position, b = vertices[indices[i + 1]].Position, c = vertices[indices[i + 2]].Position;
            if (Vector3.Cross(b - a, c - a).Y < 0)
                (indices[i + 1], indices[i + 2]) = (indices[i + 2], indices[i + 1]);
        }

        if (hasEdges)
        {
            vertices = [.. indices.Chunk(3).SelectMany(face => Facet(vertices[face[0]], vertices[face[1]], vertices[face[2]]))];
            indices = [.. Enumerable.Range(0, vertices.Count)];
        }

        _mesh.Add(vertices, indices);
    }

    private static ModelVertex[] Facet(ModelVertex a, ModelVertex b, ModelVertex c)
    {
        var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
        if (normal.LengthSquared() < 0.01f)
            return [];
        // Also what falls away behind a ridge is seen from inside, where nothing stands before it.
        if (Vector3.Dot(normal, new Vector3(0, 40, 0) - a.Position) < 0)
            (b, c, normal) = (c, b, -normal);
        a.Normal = b.Normal = c.Normal = Vector3.Normalize(normal);
        return [a, b, c];
    }

    /// <summary>Cones melted together, for whatever has no straight edges.</summary>
    public void Clay(RoundCone[] cones, float grid, int triangles, string colour)
    {
        var solid = Solid.Melt(cones);
        var skin = new EdgeCollapse(SurfaceNets.Mesh(solid, grid)).ReduceTo(level > 0 ? triangles / 3 : triangles);
        _mesh.Add(skin.Points.Select(point => Vertex(point, solid.Normal(point), colour)), skin.Indices);
    }

    /// <summary>One triangle seen from both sides, for leaves and blades of grass.</summary>
    public void Leaf(Vector3 a, Vector3 b, Vector3 tip, Vector3 normal, string colour, string tipColour)
    {
        _mesh.Add([Vertex(a, normal, colour), Vertex(b, normal, colour), Vertex(tip, normal, tipColour)], [0, 1, 2, 0, 2, 1]);
    }

    /// <summary>A cloth between two edges of as many points, seen from both sides.</summary>
    public void Cloth(Vector3[] upper, Vector3[] lower, string colour)
    {
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        foreach (int side in new[] { 1, -1 })
        {
            for (int i = 0; i < upper.Length; i++)
            {
                var along = upper[Math.Min(i + 1, upper.Length - 1)] - upper[Math.Max(i - 1, 0)];
                var normal = Vector3.Normalize(Vector3.Cross(along, lower[i] - upper[i])) * side;
                vertices.Add(Vertex(upper[i], normal, colour));
                vertices.Add(Vertex(lower[i], normal, colour));
                int last = vertices.Count - 1;
                if (i > 0)
                    AddFace(vertices, indices, last - 3, last - 2, last, last - 1);
            }
        }

        _mesh.Add(vertices, indices);
    }

    /// <param name="onGround">It stands on the ground, which keeps light from its foot.</param>
    public ModelMesh Finish(bool onGround)
    {
        AmbientShade.Bake(_mesh, onGround);
        return _mesh.Finish();
    }

    private static float Bumps(Vector3 p) =>
        (MathF.Sin(p.X * 1.7f + 2 * MathF.Sin(p.Y * 1.3f)) + MathF.Sin(p.Y * 2.1f + 2 * MathF.Sin(p.Z * 1.1f)) + MathF.Sin(p.Z * 1.9f + 2 * MathF.Sin(p.X * 1.5f))) / 3;

    private ModelVertex Vertex(Vector3 place, Vector3 normal, string colour)
    {
        place = Vector3.Transform(place, _place);
        (byte, byte, byte, byte) own;
        if (slots == null)
        {
            var rgb = Hex.Colour(colour) * 255;
            own = ((byte)rgb.X, (byte)rgb.Y, (byte)rgb.Z, 255);
        }
        else
        {
            int slot = Array.IndexOf(slots, colour);
            own = ((byte)(slot >= 0 ? slot : throw new ArgumentException($"No paint slot is called '{colour}'.")), 128, 0, 255);
        }

        float sway = Wind?.Invoke(place) ?? 0;
        return new ModelVertex
        {
            Position = place,
            Normal = Vector3.Normalize(Vector3.TransformNormal(normal, _place)),
            Colour = own,
            TexCoord = sway > 0 ? new Vector2(sway, MathF.Abs(0.37f * place.X + 0.61f * place.Z) % 1) : default,
            Weights = Bone >= 0 ? BoneWeights.Only(Bone) : default,
        };
    }

    // Adds a convex face, turned so that it is seen from where its vertices' normals point.
    private static void AddFace(List<ModelVertex> vertices, List<int> indices, params ReadOnlySpan<int> corners)
    {
        var normal = Vector3.Zero;
        foreach (int corner in corners)
            normal += vertices[corner].Normal;
        for (int i = 1; i < corners.Length - 1; i++)
        {
            Vector3 a = vertices[corners[0]].Position, b = vertices[corners[i]].Position, c = vertices[corners[i + 1]].Position;
            var facing = Vector3.Cross(b - a, c - a);
            if (facing.LengthSquared() < 1e-12f)
                continue;
            if (Vector3.Dot(facing, normal) >= 0)
                indices.AddRange([corners[0], corners[i], corners[i + 1]]);
            else
                indices.AddRange([corners[0], corners[i + 1], corners[i]]);
        }
    }
}
