using System.Numerics;

namespace Fernhoof.Content.Models.Shapes;

/// <summary>Bare triangles: three indices each, counter-clockwise seen from outside.</summary>
public sealed record TriangleMesh(Vector3[] Points, int[] Indices)
{
    public int Count => Indices.Length / 3;

    /// <summary>Only the triangles with a corner of which this holds.</summary>
    public TriangleMesh Where(Func<Vector3, bool> holds)
    {
        bool[] held = [.. Points.Select(holds)];
        int[] kept = [.. Indices.Chunk(3).Where(corners => corners.Any(corner => held[corner])).SelectMany(static corners => corners)];
        int[] used = [.. kept.Distinct()];
        var places = used.Select(static (point, place) => (point, place)).ToDictionary();
        return new TriangleMesh([.. used.Select(point => Points[point])], [.. kept.Select(point => places[point])]);
    }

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
