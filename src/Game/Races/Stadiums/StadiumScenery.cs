using System.Numerics;
using Engine.Rendering;
using Fernhoof.Scenery;
using static Fernhoof.Races.CourseShape;

namespace Fernhoof.Races;

/// <summary>
/// All that is seen around a race: lawn, rails, stands, posts, woods and mountains, as the row of the course says. Nothing here
/// takes part in the race.
/// </summary>
public sealed partial class StadiumScenery
{
    /// <summary>The ground around the track.</summary>
    public const string Lawn = "course-ground";

    private const float GoalX = Stadium.GoalX;
    private const float ChuteEnd = TrackSurface.ChuteEnd;
    private const float StandWidth = 27f;
    private const float LandmarkGap = 30f;

    /// <summary>Where the lamps beside the finish stand, and where they look.</summary>
    internal static readonly (float X, float Z, float Yaw)[] FinishMasts = [(GoalX + 6f, -131f, -100f), (GoalX + 9f, -95.5f, 150f)];

    /// <summary>Stands for nothing in the lists of a row.</summary>
    internal const string None = "none";

    private readonly StadiumRow m_row;
    private readonly StadiumPaint m_paint;
    private readonly bool m_hasChute;
    private readonly bool m_isSnowing;

    private StadiumScenery(StadiumRow row, bool isSnowing, bool hasChute)
    {
        m_row = row;
        m_paint = new StadiumPaint(row, isSnowing);
        m_isSnowing = isSnowing;
        m_hasChute = hasChute;
    }

    /// <param name="row">The course.</param>
    /// <param name="isSnowing">Snow lies on everything.</param>
    /// <param name="hasChute">The race starts behind the turn, so the outer rail is open there.</param>
    public static SceneObject build(StadiumRow row, bool isSnowing = false, bool hasChute = false) =>
        new StadiumScenery(row, isSnowing, hasChute).buildAll();

    private SceneObject buildAll()
    {
        SceneObject[] horizon = [.. this.horizon()];
        SceneObject[] land = [.. this.land()];
        IEnumerable<SceneObject> houses = land.SelectMany(static group => group.Tree()).Where(static piece => piece.Name.StartsWith("house", StringComparison.Ordinal));
        return new SceneObject("BackGround") { Children = [.. land, new SceneObject("Horizon") { Children = [.. horizon] }, RaceNightLights.build(horizon.Where(isBuilding), houses)] };
    }

    private static bool isBuilding(SceneObject landmark) => landmark.Name.StartsWith("far-", StringComparison.Ordinal);

    private IEnumerable<SceneObject> land() =>
    [
        ground(),
        new SceneObject("Rails") { Children = [.. rails()] },
        new SceneObject("Stands") { Children = [.. stands()] },
        new SceneObject("Posts") { Children = [.. posts()] },
        new SceneObject("Wayside") { Children = [.. wayside()] },
        new SceneObject("Woods") { Children = [.. woods()] },
        new SceneObject("Infield") { Children = [.. infield(), .. middle()] },
        CameraCar.build(m_paint),
    ];

    private SceneObject ground()
    {
        SceneObject ground = placeFlat(Lawn, 0f, 0f);
        // A little below the track that is run on, which lies over it.
        ground.Transform.LocalPosition = new Vector3(0f, -0.06f, 0f);
        ground.GetComponent<ModelRenderer>()!.Materials[0].Grain = m_isSnowing ? 0.08f : 0.35f;
        return ground;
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
        for (int i = 0; i < m_row.standCount; i++)
            yield return place(m_row.stand, GoalX + 26f - (i * StandWidth), -147f, fineUpTo: 31f);
        // Without a shadow: it would lie like a sheet before the winner.
        foreach (var (x, z, yaw) in FinishMasts)
            yield return placeFlat("finish-lamp", x, z, yaw);
        string[] flags = ["flag-red", "flag-yellow", "flag-blue"];
        for (int i = 0; i < 8; i++)
            yield return place(flags[i % 3], GoalX + 40f - (i * 16f), -134.5f);
        for (int i = 0; i < 14; i++)
            yield return place("board", GoalX + 12f - (i * 8f), -96.6f, 180f);
        for (int i = 0; i < 11; i++)
            yield return fans(GoalX + 7f - (i * 6.6f), i);
    }

    /// <summary>A few people at the outer rail who cheer as long as the race is there.</summary>
    private SceneObject fans(float x, int seed)
    {
        ModelFile model = m_paint.paint("fans");
        SceneObject fans = SceneryPiece.place(model, x, -130.2f, seed * 7 % 5 * 3f, fineUpTo: 17f);
        // Only where the winner is shown does anyone see the ground at their feet.
        fans.GetComponent<ModelRenderer>()!.CastsShadow = seed is > 1 and < 8;
        var moves = new ModelAnimator(model) { Speed = 0.85f + (seed * 3 % 5 * 0.08f) };
        moves.Play("Cheer", 0f)!.Phase = seed * 0.37f % 1f;
        fans.Add(moves);
        return fans;
    }

    private IEnumerable<SceneObject> posts()
    {
        // One each 200 m before the goal, as far as both straights reach.
        yield return place("furlong-post", GoalX - 200f, -96.5f, 90f);
        yield return place("furlong-post", GoalX - 400f, -96.5f, 90f);
        for (int i = 0; i < 3; i++)
            yield return place("furlong-post", -150f + (i * 200f), 96.5f, -90f);
    }

    // Behind each other all around, without a gap; before them what a country is known by.
    private IEnumerable<SceneObject> horizon()
    {
        foreach (string range in m_row.ranges)
            yield return far(range, 0f, 0f, 0f);
        (float X, float Z, float Yaw)[] places = [(565f, -50f, -90f), (-565f, 50f, 90f), (40f, 315f, 180f), (20f, -300f, 0f)];
        foreach (var (landmark, (x, z, yaw)) in m_row.landmarks.Zip(places))
        {
            if (landmark != None)
                yield return beyondTrack(far(landmark, x, z, yaw));
        }
    }

    /// <summary>Moves a mountain with a wide foot away from the middle, until nobody can run into it.</summary>
    private static SceneObject beyondTrack(SceneObject landmark)
    {
        Transform transform = landmark.Transform;
        Vector3 place = transform.LocalPosition;
        bool isBehindTurn = MathF.Abs(place.X) > MathF.Abs(place.Z);
        Vector3 outwards = isBehindTurn ? Vector3.UnitX * MathF.Sign(place.X) : Vector3.UnitZ * MathF.Sign(place.Z);
        float nearest = landmark.GetComponent<ModelRenderer>()!.Model.Parts.SelectMany(static part => part.Levels[0].Positions)
            .Min(point => Vector3.Dot(transform.TransformPoint(point), outwards));
        float edge = OuterRail + LandmarkGap + (isBehindTurn ? HalfStraight : 0f);
        transform.LocalPosition = place + (outwards * MathF.Max(edge - nearest, 0f));
        return landmark;
    }

    private SceneObject place(string model, float x, float z, float yaw = 0f, float size = 1f, float fineUpTo = 35f) =>
        SceneryPiece.place(m_paint.paint(model), x, z, yaw, size, fineUpTo);

    /// <summary>Too flat or too far away to throw a shadow.</summary>
    private SceneObject placeFlat(string model, float x, float z, float yaw = 0f, float fineUpTo = 35f) =>
        SceneryPiece.withoutShadow(place(model, x, z, yaw, fineUpTo: fineUpTo));

    /// <summary>So large that it keeps its fine mesh far away.</summary>
    private SceneObject far(string model, float x, float z, float yaw)
    {
        SceneObject piece = placeFlat(model, x, z, yaw);
        piece.GetComponent<ModelRenderer>()!.AlwaysFinest = true;
        return piece;
    }
}
