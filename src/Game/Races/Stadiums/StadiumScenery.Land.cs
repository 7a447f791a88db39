/*
 * Fills the land beside the track: edges and single things along both straights, a lake or fields
 * with scattered meadow pieces in the middle, and a ring of woods around the oval. The three
 * iterators yield objects that land() collects. What they place comes mostly from the lists of
 * m_row, repeated by remainder, so a list used this way needs at least one entry. Repeated groups
 * are joined by m_paint, which returns the known model for a known name; the name must therefore
 * tell apart all that shapes it.
 */
using Fernhoof.Scenery;
using static Fernhoof.Scenery.SceneryPiece;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Races;

public sealed partial class StadiumScenery
{
    /// <summary>What rushes past close to the straights.</summary>
    private IEnumerable<SceneObject> wayside()
    {
        // Stands are set from GoalX + 26 towards lower x, so more of them push this limit back.
        // With 4, the last centre is GoalX - 55 and the limit GoalX - 96.
        float firstStand = GoalX + 12f - (m_row.standCount * StandWidth);
        // With a gap now and then, as for a gate.
        ModelFile row = m_paint.join("edge", Enumerable.Range(0, 4).Select(i => (m_row.edge, (i * 10f) - 15f, 0f, 0f, 1f)));
        for (float x = -219f; x < 240f; x += 45f)
        {
            yield return withoutShadow(SceneryPiece.place(row, x, AlongPath, 180f, fineUpTo: 18f));
            if (x < firstStand - 23f)
                yield return withoutShadow(SceneryPiece.place(row, x, -AlongPath, fineUpTo: 18f));
        }

        for (int i = 0; i < 26; i++)
        {
            var (yaw, size) = vary(i);
            float x = -232f + (i * 18.5f);
            string thing = m_row.wayside[i % m_row.wayside.Count];
            // Built things ignore yaw and size here and, except bunting, move 7 m outwards, to
            // 145.
            yield return beside(thing, x, 138f, yaw, size);
            if (i % 2 == 0 && x < firstStand - 16f)
                yield return beside(m_row.wayside[(i + 1) % m_row.wayside.Count], x, -139f, yaw, size);
        }

        for (float x = -216f; x < 230f; x += 62f)
            yield return placeFlat("bunting", x - 20f, -84f);
    }

    /// <summary>Far enough from both straights to be seen as a whole.</summary>
    private IEnumerable<SceneObject> middle()
    {
        if (m_row.middle == "lake")
        {
            yield return placeFlat("lake", -70f, 62f);
            yield return place("boats", -96f, 60f, 0f, 1.1f);
            yield return place("boats", -30f, 64f, 180f, 0.9f);
        }
        else if (m_row.middle != None)
        {
            // Four columns 13 m apart in three rows 7 m apart, around the origin: i = 5 lies at x
            // -6.5, z 0.
            ModelFile field = m_paint.join("field", Enumerable.Range(0, 12).Select(i => (m_row.middle, (i % 4 * 13f) - 19.5f, (i / 4 * 7f) - 7f, 0f, 1f)));
            yield return SceneryPiece.place(field, -110f, 58f, fineUpTo: 12f);
            yield return SceneryPiece.place(field, -40f, 58f, fineUpTo: 12f);
        }

        // They must not hide the far straight.
        for (int i = 0; i < 9; i++)
        {
            var (yaw, size) = vary(i);
            yield return place(m_row.meadow[i % m_row.meadow.Count], -210f + (i * 53f), i % 2 == 0 ? -38f : 24f, yaw, size);
        }
    }

    /// <summary>Trees stand as they grew; what was built looks at the track, from a little further away.</summary>
    private SceneObject beside(string thing, float x, float z, float yaw, float size) => isGrown(thing)
        ? place(thing, x, z, yaw, size * 1.25f, 30f)
        : place(thing, x, z + (thing == "bunting" ? 0f : 7f * MathF.Sign(z)), z > 0f ? 180f : 0f, fineUpTo: 45f);

    /// <summary>
    /// A plant not named here is treated as a building: turned to the track and, in the woods,
    /// never grouped.
    /// </summary>
    private static bool isGrown(string thing) => thing.StartsWith("tree", StringComparison.Ordinal) || thing is "bush" or "rock" or "agave";

    private IEnumerable<SceneObject> woods()
    {
        // Near ones pass quickly behind the field, far ones slowly. There is a gap where the stands are.
        const int Count = 64;
        for (int i = 0; i < Count; i++)
        {
            // Every third stands at 160 m, the others at 178 to 267: i = 1 gives 178 + 37 = 215.
            float along = i / (float)Count * MathF.Tau, away = i % 3 == 0 ? 160f : 178f + (i * 37 % 90);
            // The clamp holds the centre at the end of a straight once the cosine passes 0.8, so
            // the ring bends round the turns and stretches along the straights.
            float x = Math.Clamp(MathF.Cos(along) * 1.25f, -1f, 1f) * HalfStraight, z = MathF.Sin(along) * away;
            x += MathF.Cos(along) * away;
            bool isStand = z is < -80f and > -168f && x > GoalX - 16f - (m_row.standCount * StandWidth) && x < 296f;
            // Skipping leaves the other places unchanged, as each depends only on its own i.
            if (isStand || (m_hasChute && x > HalfStraight - 8f && z is > 80f and < 170f))
                continue;
            var (yaw, size) = vary(i);
            string thing = m_row.woods[i % m_row.woods.Count];
            yield return isGrown(thing)
                ? SceneryPiece.place(wood(thing, i % 2), x, z, yaw, size * (1.5f + (i % 4 * 0.25f)), 26f)
                : place(thing, x, z, yaw, size * 1.4f, 26f);
        }
    }

    /// <summary>A few of a kind, and one of another.</summary>
    private ModelFile wood(string thing, int kind) => m_paint.join($"wood-{thing}-{kind}", Enumerable.Range(0, 3 + kind).Select(i =>
    {
        var (yaw, size) = vary((kind * 4) + i);
        // Without a second grown kind in the list, the group is all of one.
        string other = m_row.woods.Find(each => each != thing && isGrown(each)) ?? thing;
        return (i == 2 ? other : thing, (i - 1.2f) * 3.6f, i % 2 * 3.1f, yaw, size);
    }));
}
