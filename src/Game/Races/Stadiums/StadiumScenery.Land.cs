using static Fernhoof.Scenery.SceneryPiece;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Races;

public sealed partial class StadiumScenery
{
    /// <summary>What rushes past close to the straights.</summary>
    private IEnumerable<SceneObject> wayside()
    {
        float firstStand = GoalX + 12f - (m_row.standCount * StandWidth);
        for (int i = 0; i < 48; i++)
        {
            float x = -236f + (i * 10f);
            // A gap now and then, as for a gate.
            if (i % 9 == 7)
                continue;
            yield return placeFlat(m_row.edge, x, 131.6f, 180f, 18f);
            if (x < firstStand - 8f)
                yield return placeFlat(m_row.edge, x, -131.6f, fineUpTo: 18f);
        }

        for (int i = 0; i < 26; i++)
        {
            var (yaw, size) = vary(i);
            float x = -232f + (i * 18.5f);
            string thing = m_row.wayside[i % m_row.wayside.Count];
            yield return beside(thing, x, 138f, yaw, size);
            if (i % 2 == 0 && x < firstStand - 16f)
                yield return beside(m_row.wayside[(i + 1) % m_row.wayside.Count], x, -139f, yaw, size);
        }

        // Runners keep to the inner rail: what stands behind it passes fastest.
        for (int i = 0; i < 58; i++)
        {
            float x = -234f + (i * 8f);
            if (i % 8 is 5 or 6)
                continue;
            yield return place("hedge", x, 97f, 90f, 0.8f, 14f);
            if (x < GoalX - 112f)
                yield return place("hedge", x, -97f, 90f, 0.8f, 14f);
        }

        // The camera beside the runners rides between the hedge and these.
        string[] grown = [.. m_row.wayside.Where(isGrown)];
        for (int i = 0; i < 12; i++)
        {
            var (yaw, size) = vary(i + 40);
            yield return place(grown[i % grown.Length], -222f + (i * 39f), 81f, yaw, size * 0.9f, 30f);
        }

        yield return placeFlat("lake", -70f, 66f);
        yield return place("boats", -96f, 64f, 0f, 1.1f);
        yield return place("boats", -30f, 68f, 180f, 0.9f);
        for (float x = -216f; x < 230f; x += 62f)
        {
            yield return placeFlat("bunting", x, 85.5f, 180f);
            yield return placeFlat("bunting", x - 20f, -85.5f);
        }
    }

    /// <summary>Trees stand as they grew; what was built looks at the track, from a little further away.</summary>
    private SceneObject beside(string thing, float x, float z, float yaw, float size) => isGrown(thing)
        ? place(thing, x, z, yaw, size * 1.25f, 30f)
        : place(thing, x, z + (thing == "bunting" ? 0f : 7f * MathF.Sign(z)), z > 0f ? 180f : 0f, fineUpTo: 45f);

    private static bool isGrown(string thing) => thing.StartsWith("tree", StringComparison.Ordinal) || thing is "bush" or "rock" or "agave";

    private IEnumerable<SceneObject> woods()
    {
        // Near ones pass quickly behind the field, far ones slowly. There is a gap where the stands are.
        const int Count = 150;
        for (int i = 0; i < Count; i++)
        {
            float along = i / (float)Count * MathF.Tau, away = i % 3 == 0 ? 158f : 176f + (i * 37 % 90);
            float x = Math.Clamp(MathF.Cos(along) * 1.25f, -1f, 1f) * HalfStraight, z = MathF.Sin(along) * away;
            x += MathF.Cos(along) * away;
            bool isStand = z is < -80f and > -162f && x > GoalX - 10f - (m_row.standCount * StandWidth) && x < 290f;
            if (isStand || (m_hasChute && x > HalfStraight && z is > 85f and < 165f))
                continue;
            var (yaw, size) = vary(i);
            yield return place(m_row.woods[i % m_row.woods.Count], x, z, yaw, size * (1.5f + (i % 4 * 0.25f)), 26f);
        }

        // A few in the infield; they must not hide the far straight.
        for (int i = 0; i < 9; i++)
        {
            var (yaw, size) = vary(i);
            yield return place(m_row.meadow[i % m_row.meadow.Count], -210f + (i * 53f), i % 2 == 0 ? -38f : 24f, yaw, size);
            yield return place(m_row.meadow[(i + 1) % m_row.meadow.Count], -236f + (i * 47f), -78f - (i % 3 * 4f), yaw, size * 0.9f);
            yield return place("bush", -196f + (i * 49f), -70f, yaw, size * 1.4f);
        }
    }
}
