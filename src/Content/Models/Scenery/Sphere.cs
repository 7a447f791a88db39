/*
 * Builds four ball meshes once, when the type is first used, and hands out those same instances
 * afterwards. Build starts from the 12 corners of an icosahedron and sends the mesh through Divide
 * three times, which gives 20, 80, 320 and 1280 triangles. Of is then a mere lookup, so callers
 * with the same detail share one mesh.
 */
using System.Numerics;
using Fernhoof.Content.Models.Shapes;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Even meshes of a ball with radius 1: 20 triangles, and four times as many with each detail.</summary>
public static class Sphere
{
    private static readonly TriangleMesh[] s_balls = Build();

    /// <summary>
    /// A detail above 3 gets the finest mesh; a negative one is out of range and throws.
    /// </summary>
    public static TriangleMesh Of(int detail) => s_balls[Math.Min(detail, s_balls.Length - 1)];

    private static TriangleMesh[] Build()
    {
        float g = (1 + MathF.Sqrt(5)) / 2;
        Vector3[] points =
        [
            new(-1, g, 0), new(1, g, 0), new(-1, -g, 0), new(1, -g, 0), new(0, -1, g), new(0, 1, g),
            new(0, -1, -g), new(0, 1, -g), new(g, 0, -1), new(g, 0, 1), new(-g, 0, -1), new(-g, 0, 1),
        ];
        int[] indices =
        [
            0, 11, 5, 0, 5, 1, 0, 1, 7, 0, 7, 10, 0, 10, 11, 1, 5, 9, 5, 11, 4, 11, 10, 2, 10, 7, 6, 7, 1, 8,
            3, 9, 4, 3, 4, 2, 3, 2, 6, 3, 6, 8, 3, 8, 9, 4, 9, 5, 2, 4, 11, 6, 2, 10, 8, 6, 7, 9, 8, 1,
        ];
        var ball = new TriangleMesh([.. points.Select(Vector3.Normalize)], indices);
        var balls = new List<TriangleMesh> { ball };
        for (int i = 0; i < 3; i++)
            balls.Add(ball = Divide(ball));
        return [.. balls];
    }

    private static TriangleMesh Divide(TriangleMesh ball)
    {
        var points = ball.Points.ToList();
        var middles = new Dictionary<(int, int), int>();
        var indices = new List<int>();
        int Middle(int a, int b)
        {
            // Neighbouring triangles run along their common edge in opposite directions. With the
            // smaller index first, (5, 0) and (0, 5) find the same middle, so the edge gets one
            // new point, not two.
            var key = (Math.Min(a, b), Math.Max(a, b));
            if (!middles.TryGetValue(key, out int index))
            {
                index = points.Count;
                middles.Add(key, index);
                points.Add(Vector3.Normalize(points[a] + points[b]));
            }

            return index;
        }

        for (int i = 0; i < ball.Indices.Length; i += 3)
        {
            int a = ball.Indices[i], b = ball.Indices[i + 1], c = ball.Indices[i + 2];
            int ab = Middle(a, b), bc = Middle(b, c), ca = Middle(c, a);
            // Three corner triangles and the inner one, with the same sense of turning as a, b, c,
            // so the faces keep their outer side.
            indices.AddRange([a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca]);
        }

        return new TriangleMesh([.. points], [.. indices]);
    }
}
