using System.Numerics;
using Fernhoof.Scenery;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Races;

// What a leader passes by, who has nobody before him: the inner side of the track, and what he runs towards in the turns.
public sealed partial class StadiumScenery
{
    private const float AtRail = 97f;
    private const float AlongPath = 131.6f;

    // Cameras ride beside the runners, 7 to 11 m within the inner rail and 4.4 m high: what is higher stands behind them.
    private const float Low = 86.5f;
    private const float High = 78f;
    private const float CameraHeight = 3.5f;

    private const float BorderPiece = 8f;

    private IEnumerable<SceneObject> infield()
    {
        ModelFile border = m_paint.join("border", m_row.border.Select(static (piece, i) => (piece, (i - 1.5f) * BorderPiece, 0f, 0f, 1f)));
        for (float x = -226f; x < GoalX - 10f; x += 4f * BorderPiece)
        {
            yield return SceneryPiece.place(border, x, AtRail, 0f, fineUpTo: 15f);
            if (x < GoalX - 122f)
                yield return SceneryPiece.place(border, x, -AtRail, 180f, fineUpTo: 15f);
        }

        for (int i = 0; i < 11; i++)
        {
            float x = -214f + (i * 40f);
            yield return group(i, x, 1f);
            yield return SceneryPiece.place(clump(i % 3), x + 19f, High, 0f, fineUpTo: 24f);
            // The camera flies down to the finish over the rest.
            if (i > 8)
                continue;
            yield return group(i + 2, x + 8f, -1f);
            yield return SceneryPiece.place(clump((i + 1) % 3), x + 27f, -High, 180f, fineUpTo: 24f);
        }

        foreach (int side in (int[])[-1, 1])
        {
            for (int i = 0; i < 8; i++)
            {
                float degrees = (i + 0.5f) * TurnPiece;
                string who = thing(i + side + 1);
                yield return onTurn(turnBorder(), side, degrees, 0f);
                yield return onTurn(m_paint.paint(who), side, degrees, distance(who));
                if (m_hasChute && side > 0 && degrees > 120f)
                    continue;
                yield return SceneryPiece.withoutShadow(onTurn(turnEdge(), side, degrees, 0f, fineUpTo: 10f));
                string behind = m_row.wayside[(i + 2) % m_row.wayside.Count];
                yield return isGrown(behind) ? onTurn(clump(i % 3), side, degrees, 143f) : onTurn(m_paint.paint(behind), side, degrees, 146f, 180f);
            }
        }
    }

    private SceneObject group(int i, float x, float side) => place(thing(i), x, side * distance(thing(i)), side > 0f ? 0f : 180f, fineUpTo: 24f);

    // Each country begins with another one: onlookers don't stand at the same places in all of them.
    private string thing(int i) => m_row.infield[(i + m_row.id) % m_row.infield.Count];

    private float distance(string thing) =>
        m_paint.paint(thing).Parts.SelectMany(static part => part.Levels[0].Positions).Max(static point => point.Y) < CameraHeight ? Low : High + 2f;

    /// <summary>At so many degrees of the last turn (-1) or of the first one (1), counted as it is run, looking outwards.</summary>
    private static SceneObject onTurn(ModelFile model, int side, float degrees, float away, float yaw = 0f, float fineUpTo = 18f)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        var outward = new Vector2(sin, -cos) * side;
        return SceneryPiece.place(model, (side * HalfStraight) + (outward.X * away), outward.Y * away, float.RadiansToDegrees(MathF.Atan2(outward.X, outward.Y)) + yaw, fineUpTo: fineUpTo);
    }

    /// <summary>Some trees of the country close together.</summary>
    private ModelFile clump(int kind)
    {
        string[] trees = [.. m_row.wayside.Concat(m_row.meadow).Where(static thing => thing.StartsWith("tree", StringComparison.Ordinal)).Distinct()];
        return m_paint.join($"clump-{kind}", Enumerable.Range(0, 3 + (kind % 2)).Select(i =>
        {
            var (yaw, size) = SceneryPiece.vary((kind * 5) + i);
            return (i == 2 ? "bush" : trees[(i + kind) % trees.Length], (i * 4.1f) - 5.5f, (i * 5 % 3 * 1.9f) - 2f, yaw, size * (i == 2 ? 1.3f : 1.05f));
        }));
    }

    /// <summary>What grows along the rail of one piece of a turn; the origin is its centre.</summary>
    private ModelFile turnBorder() => m_paint.join("turn-border", m_row.border.Select(static (piece, i) => onArc(piece, AtRail, (i - 1.5f) * 5f)));

    /// <summary>What runs along the path outside.</summary>
    private ModelFile turnEdge() => m_paint.join("turn-edge", Enumerable.Range(0, 5).Select(i => onArc(m_row.edge, AlongPath, (i - 2f) * 4.4f)));

    private static (string Model, float X, float Z, float Yaw, float Size) onArc(string model, float away, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return (model, sin * away, cos * away, degrees, 1f);
    }
}
