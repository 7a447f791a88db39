/*
 * Draws a frame of four sloping sides between the area and a smaller rectangle inside it, white at
 * the rim and fading to clear.
 */
using System.Numerics;

namespace Fernhoof.Races;

/// <summary>Colours the rim of the screen and leaves its middle clear.</summary>
public class EdgeGlow : MeshGraphic
{
    private const float Depth = 0.22f;

    protected override void Build(CanvasMesh mesh)
    {
        Rect area = this.Rect().Rect;
        // Taken from the shorter side, so the rim is equally deep all round: 1000 by 500 gives
        // 110.
        float depth = Math.Min(area.Width, area.Height) * Depth;
        Vector2[] outer = [area.Min, new(area.X, area.Top), new(area.Right, area.Top), new(area.Right, area.Y)];
        Vector2 inset = new(depth);
        Vector2[] inner = [outer[0] + inset, outer[1] + new Vector2(depth, -depth), outer[2] - inset, outer[3] + new Vector2(-depth, depth)];
        Color clear = Color.White.WithAlpha(0f);
        for (int i = 0; i < 4; i++)
        {
            // Wraps round, so the fourth side ends at the first corner.
            int next = (i + 1) % 4;
            mesh.Triangle((outer[i], Color.White), (outer[next], Color.White), (inner[next], clear));
            mesh.Triangle((outer[i], Color.White), (inner[next], clear), (inner[i], clear));
        }
    }
}
