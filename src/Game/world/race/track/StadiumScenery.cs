/*
 * Builds the surroundings of a race as a tree of models around an oval centred on the origin. The
 * ground is laid first, with snow or without, and five iterators then fill the groups for rails,
 * stands, posts, woods and hills. The straights run along x from -250 to 250, with the goal and
 * the stands on the side of negative z. Scattered pieces get their place from the loop index, not
 * from a random source.
 */
using static Fernhoof.SceneryPiece;

namespace Fernhoof;

/// <summary>All that is seen around a race: turf, rails, stands, posts, woods and hills. Nothing here takes part in the race.</summary>
public static class StadiumScenery
{
    // The measures of the rail models; see the stadium's layout for those of the race.
    private const float HalfStraight = 250f;
    /// <summary>
    /// Distance in z of the straight rails from the middle of the oval.
    /// </summary>
    private const float InnerRail = 98.6f;
    private const float StraightPiece = 50f;
    private const float TurnPiece = 22.5f;
    private const float GoalX = 236f;

    /// <param name="isSnowing">Snow lies on the ground.</param>
    public static SceneObject build(bool isSnowing = false) => new("Scenery")
    {
        Children =
        [
            placeFlat(isSnowing ? "course-snow" : "course-ground", 0f, 0f),
            new SceneObject("Rails") { Children = [.. rails()] },
            new SceneObject("Stands") { Children = [.. stands()] },
            new SceneObject("Posts") { Children = [.. posts()] },
            new SceneObject("Woods") { Children = [.. woods()] },
            new SceneObject("Hills") { Children = [.. hills()] },
        ],
    };

    private static IEnumerable<SceneObject> rails()
    {
        // Pieces are placed by their middle, hence the half piece at the start: x goes from -225
        // to 225 in steps of 50, ten pieces a side.
        for (float x = -HalfStraight + (StraightPiece / 2f); x < HalfStraight; x += StraightPiece)
        {
            yield return place("course-straight", x, -InnerRail, 90f);
            yield return place("course-straight", x, InnerRail, -90f);
        }

        // Eight pieces of 22.5 degrees close each half circle. They share one pivot at the end of
        // the straights and differ only in yaw; the two ends are 180 degrees apart.
        for (float turn = 0f; turn < 180f; turn += TurnPiece)
        {
            yield return place("course-turn", HalfStraight, 0f, 180f - turn);
            yield return place("course-turn", -HalfStraight, 0f, -turn);
        }
    }

    private static IEnumerable<SceneObject> stands()
    {
        yield return place("goal", GoalX, -113.5f, 90f, fineUpTo: 150f);
        yield return placeFlat("finish-line", GoalX, -113.5f, 90f);
        // Four stands, 27 apart, at x 262, 235, 208 and 181.
        for (int i = 0; i < 4; i++)
            yield return place("grandstand", GoalX + 26f - (i * 27f), -147f, fineUpTo: 90f);
        yield return place("finish-lamp", GoalX + 6f, -131f, -30f);
        yield return place("finish-lamp", GoalX - 6f, -96f, 150f);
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
        // The far straight has its posts at x -150, 50 and 250, turned the other way.
        for (int i = 0; i < 3; i++)
            yield return place("furlong-post", -150f + (i * 200f), 96.5f, -90f);
        for (float x = -240f; x < 250f; x += 30f)
            yield return place("hedge", x, 94f, 90f, 1.3f);
    }

    private static IEnumerable<SceneObject> woods()
    {
        // Outside of the oval, with a gap where the stands are.
        for (int i = 0; i < 64; i++)
        {
            // Multiplying by 37 before the remainder scatters neighbours: away is 168, 205 and 182
            // for the first three, and stays between 168 and 227.
            float along = i / 64f * MathF.Tau, away = 168f + (i * 37 % 60);
            // Adding 225 to the reach in x stretches the circle along the straights. The first
            // grove lands at x 393, z 0.
            float x = MathF.Cos(along) * (HalfStraight * 0.9f + away), z = MathF.Sin(along) * away;
            if (z < -80f && x > 90f && x < 330f)
                continue;
            var (yaw, size) = vary(i);
            yield return place("grove", x, z, yaw, size * 1.3f);
        }

        // A few in the infield; they must not hide the far straight.
        for (int i = 0; i < 9; i++)
        {
            var (yaw, size) = vary(i);
            // Trees spread from x -210 to 214 and change sides of the middle line in turn; each
            // third one is in blossom.
            yield return place(i % 3 == 0 ? "tree-blossom" : "tree-oak", -210f + (i * 53f), i % 2 == 0 ? -38f : 30f, yaw, size);
            yield return place("bush", -196f + (i * 49f), i % 2 == 0 ? 72f : -70f, yaw, size * 1.4f);
        }

        yield return place("windmill", -330f, 190f, 130f, 2f);
        yield return place("barn", -350f, 168f, 120f, 1.6f);
    }

    private static IEnumerable<SceneObject> hills()
    {
        // Twelve pieces stand 30 degrees apart on an ellipse of 640 by 520. Their size runs
        // through 2.6, 3.0, 3.4 and 3.8 and then repeats.
        for (int i = 0; i < 12; i++)
        {
            float turn = i * 30f, along = float.DegreesToRadians(turn);
            yield return placeFlat("hills", MathF.Sin(along) * 640f, MathF.Cos(along) * 520f, turn + 180f, 2.6f + (i * 5 % 4 * 0.4f));
        }
    }
}
