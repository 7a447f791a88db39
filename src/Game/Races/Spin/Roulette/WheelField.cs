/*
 * Draws one slice of a wheel as a fan of narrow triangles from the centre to the rim, with a line
 * along one edge.
 */
using System.Numerics;

namespace Fernhoof.Races;

/// <summary>A slice of a wheel around its upper middle, a little lighter towards the rim.</summary>
public class WheelField : MeshGraphic
{
    private const float PieceAngle = 4f;

    /// <summary>Degrees.</summary>
    public float angle { get; init; } = 45f;

    protected override void Build(CanvasMesh mesh)
    {
        float radius = this.Rect().Size.X * 0.5f;
        // An angle of 45 gives 11.25, so 12 pieces of 3.75 degrees; a tiny angle still gets one.
        int pieces = Math.Max(1, (int)MathF.Ceiling(angle / PieceAngle));
        var core = new Color(0.78f, 0.78f, 0.86f, 1f);
        for (int i = 0; i < pieces; i++)
            mesh.Triangle((Vector2.Zero, core), (way((i / (float)pieces) - 0.5f) * radius, Color.White), (way(((i + 1f) / pieces) - 0.5f) * radius, Color.White));
        mesh.Line(Vector2.Zero, way(-0.5f) * radius, 3f, Color.White);
    }

    /// <summary>
    /// Share 0 points straight up, and -0.5 and 0.5 are the edges: 22.5 degrees to either side at
    /// 45.
    /// </summary>
    private Vector2 way(float share)
    {
        float turn = share * angle * MathF.PI / 180f;
        return new(MathF.Sin(turn), MathF.Cos(turn));
    }
}
