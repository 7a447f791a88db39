/*
 * Places the scenery round the pasture and holds the measures that other code relies on.
 * FarmScene.Layout uses the corners and obstacles for the walkable grid and the two house places
 * for triggers and cut-scenes. Here the same corners carry the fences and the same obstacles carry
 * the pieces on the pasture, so what is seen and what is blocked stay together. build groups the
 * pieces by kind, and only the ornaments depend on the stage. Variation is worked out from
 * positions and indices.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Scenery;
using static Fernhoof.Scenery.SceneryPiece;

namespace Fernhoof.Home;

/// <summary>
/// All that is seen around the pasture, which narrows towards the player so that no horse leaves the picture. The two
/// houses that the player builds are not part of it.
/// </summary>
public static class FarmScenery
{
    /// <summary>Where the stable stands; it looks at the pasture.</summary>
    public static readonly Vector3 s_stablePlace = new(-7.6f, 0f, 14.6f);

    /// <summary>Where the training house stands; it looks at the pasture.</summary>
    public static readonly Vector3 s_trainingPlace = new(7.8f, 0f, 15.2f);

    /// <summary>Corners of the pasture, clockwise from the far left.</summary>
    public static readonly Vector3[] s_pasture = [new(-16f, 0f, 9f), new(16f, 0f, 9f), new(8f, 0f, -8.5f), new(-8f, 0f, -8.5f)];

    /// <summary>What stands on the pasture: its middle, and half its width and length.</summary>
    public static readonly (Vector3 Place, Vector2 HalfSize)[] s_obstacles =
    [
        (new Vector3(9.6f, 0f, 4.2f), new Vector2(2.7f, 1.8f)),
        (new Vector3(-12.4f, 0f, 6.4f), new Vector2(0.5f, 0.5f)),
        (new Vector3(-3.4f, 0f, 7.9f), new Vector2(1f, 0.4f)),
        (new Vector3(4.6f, 0f, 7.9f), new Vector2(1.3f, 0.6f)),
    ];

    /// <summary>
    /// The length that a fence panel is taken to have before it is stretched.
    /// </summary>
    private const float Panel = 3f;
    private const float HouseDetail = 60f;

    // Before the pasture only the stage of the cut-scenes is seen, which needs a free view of the farm.
    private const float BehindPlayer = -12f;

    /// <param name="stage">How far the player has brought the farm: 1, 2 or 3.</param>
    public static SceneObject build(int stage = 1) => new("Scenery")
    {
        Children =
        [
            new SceneObject("Ornaments") { Children = [.. ornaments(stage)] },
            new SceneObject("Fences") { Children = [.. fences()] },
            new SceneObject("Pasture") { Children = [.. pasture()] },
            new SceneObject("Houses") { Children = [.. houses()] },
            new SceneObject("Paths") { Children = [.. paths()] },
            new SceneObject("Meadow") { Children = [.. meadow()] },
            new SceneObject("Woods") { Children = [.. woods()] },
        ],
    };

    /// <summary>
    /// Fences the left, far and right sides; the side towards the player stays open to view, though
    /// the grid blocks it too. Panel 5 of the 11 on the far side is its middle one, so the gate
    /// lies at x = 0, where ornaments puts the arch.
    /// </summary>
    private static IEnumerable<SceneObject> fences() =>
        fence(s_pasture[3], s_pasture[0]).Concat(fence(s_pasture[0], s_pasture[1], gateAt: 5)).Concat(fence(s_pasture[1], s_pasture[2]));

    /// <summary>Whole panels from one corner to the next, stretched a little to fit.</summary>
    private static IEnumerable<SceneObject> fence(Vector3 from, Vector3 to, int gateAt = -1)
    {
        Vector3 way = to - from;
        // Rounded to the nearest count, so panels may also shrink: the far side has 32 / 3 =
        // 10.67, hence 11 panels at a scale of 0.97. The slanted sides are 19.24 long and get 6
        // panels at 1.07.
        int count = (int)MathF.Round(way.Length() / Panel);
        float heading = float.RadiansToDegrees(MathF.Atan2(-way.Z, way.X));
        for (int i = 0; i < count; i++)
        {
            // The half puts each panel's middle at the middle of its share, so the first and last
            // end at the corners.
            Vector3 place = from + (way * (i + 0.5f) / count);
            var panel = SceneryPiece.place(i == gateAt ? "fence-gate" : "fence", place.X, place.Z, heading);
            panel.Transform.LocalScale = new Vector3(way.Length() / count / Panel, 1f, 1f);
            yield return panel;
        }
    }

    private static IEnumerable<SceneObject> pasture()
    {
        // The pieces are tied to s_obstacles by index: pond, tree, trough, hay. A new order there
        // would put the pieces on ground blocked for another one's size.
        yield return placeFlat("pond", s_obstacles[0].Place.X, s_obstacles[0].Place.Z);
        yield return place("tree-blossom", s_obstacles[1].Place.X, s_obstacles[1].Place.Z, 30f, 0.9f);
        yield return buildPetals(s_obstacles[1].Place.X, s_obstacles[1].Place.Z);
        yield return place("trough", s_obstacles[2].Place.X, s_obstacles[2].Place.Z, 90f);
        // Two bales share one obstacle: at x = 4.0 and 5.3 both middles lie within its reach from
        // 3.3 to 5.9.
        yield return place("hay-bale", s_obstacles[3].Place.X - 0.6f, s_obstacles[3].Place.Z, 80f);
        yield return place("hay-bale", s_obstacles[3].Place.X + 0.7f, s_obstacles[3].Place.Z - 0.1f, 100f);
    }

    private static IEnumerable<SceneObject> houses()
    {
        yield return place("foal-house", -18.6f, 14f, 140f, fineUpTo: HouseDetail);
        yield return place("barn", -17.5f, 23f, 155f, fineUpTo: HouseDetail);
        // The view of the tack room is aimed at this very place.
        yield return place("chest-house", 17.4f, 13.2f, -145f, fineUpTo: HouseDetail);
        yield return place("smithy", 21.5f, 20f, -140f, fineUpTo: HouseDetail);
        yield return withSails(place("windmill", -13.5f, 46f, 170f, 1.7f));
        yield return place("signpost", 2.7f, 10.7f, 180f);
        yield return place("hay-roll", -12.8f, 19f, 40f);
        yield return place("hay-roll", -11.4f, 20f, 75f);
        foreach (float x in new[] { -13.4f, -1.7f, 13.8f })
            yield return place("lamp", x, 10.4f);
    }

    /// <summary>Petals that drift down from a tree in blossom.</summary>
    private static SceneObject buildPetals(float x, float z) => new("Petals", new Transform { LocalPosition = new Vector3(x, 2.5f, z) })
    {
        Components =
        [
            new ParticleSystem(new ParticleEffect
            {
                Picture = ParticlePicture.Leaf,
                Rate = 1.6f,
                Life = new Vector2(4f, 6f),
                Spawn = new Vector3(1.2f, 0.4f, 1.2f),
                Direction = new Vector3(0.5f, -0.7f, -0.2f),
                Speed = new Vector2(0.35f, 0.6f),
                Spread = 0.35f,
                Size = new Vector2(0.07f, 0.12f),
                Spin = 0.4f,
                Colors = [Color.Hex(0xFFD3DC), Color.Hex(0xF4A6BC)],
            }),
        ],
    };

    private static IEnumerable<SceneObject> ornaments(int stage)
    {
        // Stages add up: 1 has no ornaments, 2 has the first group, and 3 has both.
        if (stage < 2)
            yield break;

        yield return place("gate-arch", 0f, 9f, 180f);
        // A row just behind the far fence at z = 9, with a gap between -3.1 and 4.6 that keeps the
        // gate clear.
        foreach (float x in new[] { -12.4f, -9.3f, -6.2f, -3.1f, 4.6f, 7.7f, 10.8f })
            yield return place("flower-bed", x, 9.75f, 180f);
        yield return place("tree-blossom", -17.2f, 9.6f, 80f, 1.1f);
        yield return place("tree-blossom", 3.6f, 19.5f, 10f, 1.2f);
        yield return place("tree-blossom", -3.4f, 19.5f, 200f, 1.15f);
        if (stage < 3)
            yield break;

        yield return place("fountain", 0f, 14.6f, 180f);
        foreach (float x in new[] { -14.5f, -11.5f, 11.6f, 14.6f })
            yield return place("flower-bed", x, 12.1f, 180f);
        foreach (float x in new[] { -2.6f, 2.6f })
            yield return place("lamp", x, 13f);
    }

    private static IEnumerable<SceneObject> paths()
    {
        (Vector2 From, Vector2 To)[] ways =
        [
            (new(0f, 9.4f), new(0.2f, 34f)), (new(-1f, 10.9f), new(-17f, 11.1f)), (new(1f, 10.9f), new(16f, 11.1f)),
        ];
        // The second number of a Vector2 is the depth, which is Z in the scene.
        foreach (var (from, to) in ways)
        {
            Vector2 way = to - from;
            // Rounded down, so stones lie at least 2.1 apart: the way to the back is 24.6 long and
            // gets 11 steps. A way must be at least 2.1 long, or the division by steps below would
            // be by zero.
            int steps = (int)(way.Length() / 2.1f);
            // Measured from Z, unlike the fences: a way straight to the back has a heading of 0.
            float heading = float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
            // Both ends get a stone, so 11 steps lay 12 of them.
            for (int i = 0; i <= steps; i++)
            {
                Vector2 at = from + (way * i / steps);
                // The remainders give an uneven look that is the same at each build. For i = 0, 1,
                // 2 the shift is 0, 0.24, 0.12 and the extra turn -8, 0, 8 degrees; the turn stays
                // between -8 and 8.
                yield return placeFlat("path", at.X, at.Y + (i * 5 % 3 * 0.12f), heading + (i * 7 % 5 * 4f) - 8f);
            }
        }
    }

    /// <summary>
    /// Fifteen tiles, 7 apart, cover the pasture from -14 to 14 and -7 to 7. Three more lie round
    /// the stage of the cut-scenes, at depths of -35.7, -33.6 and -31.5.
    /// </summary>
    private static IEnumerable<SceneObject> meadow()
    {
        // Turned so that no flower grows out of the pond and its stones.
        for (int x = -2; x <= 2; x++)
        {
            // Whole quarter turns keep the square raster. The tile at (7, 7) beside the pond gets
            // (3 + 1 + 2) * 90 = 540, which is half a turn.
            for (int z = -1; z <= 1; z++)
                yield return placeFlat("meadow", x * 7f, z * 7f, ((x * 3) + z + 2) * 90f, fineUpTo: 22f);
        }

        // Where cut-scenes are acted.
        foreach (float x in new[] { -9f, -2f, 5f })
            yield return placeFlat("meadow", x, -33f + (x * 0.3f), x * 50f, fineUpTo: 22f);

        (float X, float Z, float Size)[] rises = [(-26f, 30f, 1.4f), (14f, 33f, 1.6f), (30f, 27f, 1.3f), (-38f, 18f, 1.5f), (-4f, 42f, 1.8f)];
        foreach (var (x, z, size) in rises)
            yield return placeFlat("knoll", x, z, x * 7f, size);
    }

    private static IEnumerable<SceneObject> woods()
    {
        for (int i = 0; i < 34; i++)
        {
            // Goes once round the circle while the distance jumps between 44 and 69: 44, 61, 52,
            // 69 for the first four. So the groves form no visible ring.
            float along = i / 34f * MathF.Tau, away = 44f + (i * 17 % 26);
            var (yaw, size) = vary(i);
            float z = MathF.Cos(along) * away;
            // Leaves out groves on the player's side, such as i = 17, which lies straight behind.
            // The ring is 1.15 times as wide as it is deep.
            if (z > BehindPlayer)
                yield return place("grove", MathF.Sin(along) * away * 1.15f, z, yaw, size);
        }

        (string Tree, float X, float Z)[] near =
        [
            ("tree-oak", 14.6f, 21f), ("tree-poplar", -1.6f, 21f), ("tree-poplar", 2f, 22.5f), ("tree-oak", -24f, 18f), ("tree-pine", 27f, 17f),
            ("tree-pine", 29f, 20f), ("tree-blossom", 19f, 6f), ("tree-oak", -20f, 5f), ("bush", -13f, 12.4f), ("bush", -2.4f, 12.9f),
            ("bush", 2.2f, 13.1f), ("rock", 12.6f, 1.6f), ("flowers-pink", 12.2f, 2.6f),
        ];
        // The index feeds vary, so a piece inserted in the middle changes what the later ones pass
        // to it; add new ones at the end. The rock and the pink flowers stand at the right edge,
        // inside the strip that the grid's body margin closes, and so need no obstacle.
        for (int i = 0; i < near.Length; i++)
        {
            var (yaw, size) = vary(i);
            yield return place(near[i].Tree, near[i].X, near[i].Z, yaw, size);
        }

        // One ring without ends.
        yield return placeFlat("range-hills", 0f, 0f, size: 0.5f, fineUpTo: 1000f);
    }
}
