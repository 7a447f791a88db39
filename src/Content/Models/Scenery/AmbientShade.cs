using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Works out for each vertex how much of the sky it sees: corners, eaves and the foot of a wall grow darker.</summary>
public static class AmbientShade
{
    private const int Rays = 48;
    private const float Reach = 2.5f;
    private const float Darkest = 0.42f;

    private static readonly Vector3[] s_sphere = [.. Enumerable.Range(0, Rays * 2).Select(OnSphere)];

    public static void Bake(MeshBuilder mesh, bool onGround)
    {
        var caster = new RayCaster([.. mesh.Indices.Select(index => mesh.Vertices[index].Position)]);
        float[] light = new float[mesh.Vertices.Count];
        var inner = InnerPoints(mesh);
        Parallel.For(0, light.Length, i => light[i] = LightAt(caster, inner[i], Vector3.Normalize(mesh.Vertices[i].Normal), onGround));
        for (int i = 0; i < light.Length; i++)
        {
            var vertex = mesh.Vertices[i];
            vertex.Colour.A = (byte)(255 * Math.Max(Darkest, light[i]));
            mesh.Vertices[i] = vertex;
        }
    }

    // The corners of a wall are mostly buried in posts and beams. A little way into the face the light is what one sees.
    private static Vector3[] InnerPoints(MeshBuilder mesh)
    {
        var sums = new Vector4[mesh.Vertices.Count];
        for (int i = 0; i < mesh.Indices.Count; i += 3)
        {
            var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            var middle = (mesh.Vertices[a].Position + mesh.Vertices[b].Position + mesh.Vertices[c].Position) / 3;
            foreach (int corner in new[] { a, b, c })
                sums[corner] += new Vector4(middle, 1);
        }

        return [.. sums.Select((sum, i) => sum.W == 0 ? mesh.Vertices[i].Position : Inner(mesh.Vertices[i], sum.AsVector3() / sum.W))];
    }

    // On a round thing with few corners the middle of a face lies deep below them, and its neighbours would shade it.
    private static Vector3 Inner(in ModelVertex vertex, Vector3 middle)
    {
        var normal = Vector3.Normalize(vertex.Normal);
        float bulge = MathF.Max(0, Vector3.Dot(vertex.Position - middle, normal));
        return Vector3.Lerp(vertex.Position, middle, 0.4f) + normal * bulge;
    }

    private static float LightAt(RayCaster caster, Vector3 place, Vector3 normal, bool onGround)
    {
        var from = place + normal * 0.03f;
        float sum = 0, all = 0;
        foreach (var direction in s_sphere)
        {
            float slant = Vector3.Dot(direction, normal);
            if (slant < 0.05f)
                continue;
            float free = caster.Cast(from, direction, Reach);
            if (onGround && direction.Y < 0)
                free = Math.Min(free, Math.Max(0, from.Y) / -direction.Y);
            sum += slant * MathF.Sqrt(free / Reach);
            all += slant;
        }

        // Open ground below hides half the rays of a wall, but it also throws light back.
        return Math.Min(1, 1.15f * sum / all + 0.08f);
    }

    // Evenly spread directions; never exactly along an axis, which the ray caster could not divide by.
    private static Vector3 OnSphere(int i)
    {
        float height = 1 - (i + 0.5f) / Rays, ring = MathF.Sqrt(1 - height * height);
        var (sin, cos) = MathF.SinCos(i * 2.3999632f + 0.1f);
        return new Vector3(ring * cos, height, ring * sin);
    }
}
