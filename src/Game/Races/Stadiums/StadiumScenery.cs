using System.Numerics;
using Engine.Rendering;
using static Fernhoof.SceneryPiece;

namespace Fernhoof;

/// <summary>All that is seen around a race: lawn, rails, stands, posts, woods and hills. Nothing here takes part in the race.</summary>
public sealed class StadiumScenery
{
    // The measures of the rail models; see the stadium's layout for those of the race.
    private const float HalfStraight = 250f;
    private const float InnerRail = 98.6f;
    private const float OuterRail = 128.4f;
    private const float StraightPiece = 50f;
    private const float TurnPiece = 22.5f;
    private const float GoalX = 236f;
    private const float ChuteEnd = 372f;

    private readonly StadiumLook m_look;
    private readonly bool m_hasChute;

    private StadiumScenery(StadiumLook look, bool hasChute)
    {
        m_look = look;
        m_hasChute = hasChute;
    }

    /// <param name="look">The country; null for a green park.</param>
    /// <param name="isSnowing">Snow lies on the ground.</param>
    /// <param name="hasChute">The race starts behind the turn, so the outer rail is open there.</param>
    public static SceneObject build(StadiumLook? look = null, bool isSnowing = false, bool hasChute = false) =>
        new StadiumScenery(look ?? StadiumLook.parkland, hasChute).buildAll(isSnowing);

    private SceneObject buildAll(bool isSnowing)
    {
        var ground = placeFlat(isSnowing ? "course-snow" : "course-ground", 0f, 0f);
        // A little below the track that is run on, which lies over it.
        ground.Transform.LocalPosition = new Vector3(0f, -0.06f, 0f);
        var surface = ground.GetComponent<ModelRenderer>()!;
        surface.Materials[0].Grain = isSnowing ? 0.08f : 0.35f;
        if (!isSnowing)
            surface.Tint = m_look.Lawn;
        return new SceneObject("BackGround")
        {
            Children =
            [
                ground,
                new SceneObject("Rails") { Children = [.. rails()] },
                new SceneObject("Stands") { Children = [.. stands()] },
                new SceneObject("Posts") { Children = [.. posts()] },
                new SceneObject("Woods") { Children = [.. woods()] },
                new SceneObject("Horizon") { Children = [.. horizon()] },
                RaceNightLights.build(),
            ],
        };
    }

    private IEnumerable<SceneObject> rails()
    {
        for (float x = -HalfStraight + (StraightPiece / 2f); x < HalfStraight; x += StraightPiece)
        {
            yield return place("course-straight", x, -InnerRail, 90f);
            yield return place("course-straight", x, InnerRail, -90f);
        }

        for (float turn = 0f; turn < 180f; turn += TurnPiece)
        {
            bool isOpen = m_hasChute && turn >= 180f - (2f * TurnPiece);
            yield return place(isOpen ? "course-turn-open" : "course-turn", HalfStraight, 0f, 180f - turn);
            yield return place("course-turn", -HalfStraight, 0f, -turn);
        }

        if (!m_hasChute)
            yield break;
        for (float x = HalfStraight + (StraightPiece / 2f); x < ChuteEnd; x += StraightPiece)
            yield return place("course-rail", x, OuterRail, 90f);
        // Inside it only runs where the turn is not in its way.
        yield return place("course-rail", ChuteEnd - (StraightPiece / 2f) + 6f, InnerRail, -90f);
    }

    private IEnumerable<SceneObject> stands()
    {
        yield return placeFlat("finish-line", GoalX, -113.5f, 90f);
        for (int i = 0; i < m_look.Stands; i++)
            yield return place("grandstand", GoalX + 26f - (i * 27f), -147f, fineUpTo: 38f);
        for (int i = 0; i < m_look.FarStands; i++)
            yield return place("grandstand", 60f - (i * 27f), 147f, 180f, fineUpTo: 38f);
        yield return place("finish-lamp", GoalX + 6f, -131f, -30f);
        yield return place("finish-lamp", GoalX + 9f, -95.5f, 150f);
        string[] flags = ["flag-red", "flag-yellow", "flag-blue"];
        for (int i = 0; i < 8; i++)
            yield return place(flags[i % 3], GoalX + 40f - (i * 16f), -133f);
        for (int i = 0; i < 14; i++)
            yield return place("board", GoalX + 12f - (i * 8f), -96.6f, 180f);
    }

    private static IEnumerable<SceneObject> posts()
    {
        // One each 200 m before the goal, as far as both straights reach.
        yield return place("furlong-post", GoalX - 200f, -96.5f, 90f);
        yield return place("furlong-post", GoalX - 400f, -96.5f, 90f);
        for (int i = 0; i < 3; i++)
            yield return place("furlong-post", -150f + (i * 200f), 96.5f, -90f);
        for (float x = -240f; x < 250f; x += 30f)
            yield return place("hedge", x, 94f, 90f, 1.3f);
        for (float x = -225f; x < 110f; x += 30f)
            yield return place("hedge", x, -94f, 90f, 0.9f);
    }

    private IEnumerable<SceneObject> woods()
    {
        // Near ones pass quickly behind the field, far ones slowly. There is a gap where the stands are.
        for (int i = 0; i < 84; i++)
        {
            float along = i / 84f * MathF.Tau, away = i % 3 == 0 ? 148f : 172f + (i * 37 % 60);
            float x = Math.Clamp(MathF.Cos(along) * 1.25f, -1f, 1f) * HalfStraight, z = MathF.Sin(along) * away;
            x += MathF.Cos(along) * away;
            bool isStand = (z < -80f && x > GoalX - 10f - (m_look.Stands * 27f) && x < 330f)
                || (z > 120f && m_look.FarStands > 0 && MathF.Abs(x - 20f) < m_look.FarStands * 20f);
            if (isStand || (m_hasChute && x > HalfStraight && z is > 85f and < 165f))
                continue;
            var (yaw, size) = vary(i);
            yield return tinted(m_look.Woods[i % m_look.Woods.Length], x, z, yaw, size * m_look.WoodSize);
        }

        // A few in the infield; they must not hide the far straight.
        for (int i = 0; i < 9; i++)
        {
            var (yaw, size) = vary(i);
            yield return tinted(m_look.Trees[i % m_look.Trees.Length], -210f + (i * 53f), i % 2 == 0 ? -38f : 30f, yaw, size);
            yield return tinted(m_look.Trees[(i + 1) % m_look.Trees.Length], -236f + (i * 47f), -78f - (i % 3 * 4f), yaw, size * 0.9f);
            yield return tinted("bush", -196f + (i * 49f), i % 2 == 0 ? 72f : -70f, yaw, size * 1.4f);
        }
    }

    // Behind the woods on all sides, with small gaps.
    private IEnumerable<SceneObject> horizon()
    {
        const int Pieces = 22;
        for (int i = 0; i < Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Pieces);
            float x = (Math.Clamp(sin * 1.4f, -1f, 1f) * HalfStraight) + (sin * 265f), z = cos * 275f;
            float yaw = float.RadiansToDegrees(MathF.Atan2(sin, cos)) + 180f;
            yield return placeFlat(m_look.Horizon, x, z, yaw, m_look.HorizonSize * (0.85f + (i * 5 % 4 * 0.12f)));
        }
    }

    private SceneObject tinted(string model, float x, float z, float yaw, float size)
    {
        var piece = place(model, x, z, yaw, size);
        piece.GetComponent<ModelRenderer>()!.Tint = m_look.Leaves;
        return piece;
    }
}
