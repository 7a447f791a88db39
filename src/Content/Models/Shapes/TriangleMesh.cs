using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>Bare triangles: three indices each, counter-clockwise seen from outside.</summary>
public sealed record TriangleMesh(Vector3[] Points, int[] Indices)
{
    public int Count => Indices.Length / 3;

    /// <summary>The points joined to each point by an edge.</summary>
    public int[][] Neighbours()
    {
        var found = new HashSet<int>[Points.Length];
        for (int i = 0; i < found.Length; i++)
            found[i] = [];
        for (int i = 0; i < Indices.Length; i++)
        {
            int from = Indices[i], to = Indices[i % 3 == 2 ? i - 2 : i + 1];
            found[from].Add(to);
            found[to].Add(from);
        }

        return [.. found.Select(set => set.ToArray())];
    }
}
