using System.Numerics;
using Engine.Maths;

namespace Engine.Canvas.Graphics;

/// <summary>Coloured triangles in canvas units around the pivot.</summary>
public sealed class CanvasMesh
{
    private readonly List<(Vector2 Place, Color Color)> _corners = [];

    /// <summary>Three for each triangle.</summary>
    public IReadOnlyList<(Vector2 Place, Color Color)> Corners => _corners;

    public void Clear() => _corners.Clear();

    public void Triangle(Vector2 a, Vector2 b, Vector2 c, Color color) => Triangle((a, color), (b, color), (c, color));

    public void Triangle((Vector2, Color) a, (Vector2, Color) b, (Vector2, Color) c)
    {
        _corners.Add(a);
        _corners.Add(b);
        _corners.Add(c);
    }

    /// <summary>Corners in order round the shape.</summary>
    public void Quad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color)
    {
        Triangle(a, b, c, color);
        Triangle(a, c, d, color);
    }

    /// <summary>A shape all of whose corners can be seen from one point inside, such as a radar chart. Its edge is smooth.</summary>
    public void Fan(Vector2 middle, IReadOnlyList<Vector2> corners, Color color)
    {
        for (int i = 0; i < corners.Count; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Count]);
            Triangle(middle, from, to, color);
            Soften(from, to, middle, color);
        }
    }

    /// <summary>A straight line of a given width with smooth sides.</summary>
    public void Line(Vector2 from, Vector2 to, float width, Color color)
    {
        var along = to - from;
        if (along.LengthSquared() < 1e-8f)
            return;
        var side = Vector2.Normalize(new(-along.Y, along.X)) * (width * 0.5f);
        Quad(from - side, from + side, to + side, to - side, color);
        Soften(from + side, to + side, from, color);
        Soften(from - side, to - side, from, color);
    }

    /// <summary>A strip that fades to nothing on the side away from a point.</summary>
    private void Soften(Vector2 from, Vector2 to, Vector2 inside, Color color)
    {
        var along = to - from;
        if (along.LengthSquared() < 1e-8f)
            return;
        var away = Vector2.Normalize(new(-along.Y, along.X));
        if (Vector2.Dot(away, inside - from) > 0f)
            away = -away;
        var clear = color with { A = 0f };
        Triangle((from, color), (from + away, clear), (to + away, clear));
        Triangle((from, color), (to + away, clear), (to, color));
    }
}
