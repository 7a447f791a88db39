/*
 * Places fences, houses, ground tiles and trees around the pasture as four groups under one root.
 * Each group is a generator that yields pieces at fixed or calculated spots in metres, with x to
 * the right and z ahead towards the houses. Turns are in degrees. Only the fence and the things
 * beside it follow the pasture's size; the other groups use numbers of their own.
 */
using System.Numerics;
using static Fernhoof.SceneryPiece;

namespace Fernhoof;

/// <summary>
/// All that is seen around the pasture. The pasture itself, <see cref="PastureWidth"/> by <see cref="PastureDepth"/> metres
/// around the origin, is left free for the horses. The two houses that the player builds are not part of it.
/// </summary>
public static class FarmScenery
{
    public const float PastureWidth = 36f;
    public const float PastureDepth = 24f;

    /// <summary>Where the stable stands; it looks at the pasture.</summary>
    public static readonly Vector3 s_stablePlace = new(-8f, 0f, 18f);

    /// <summary>Where the training house stands; it looks at the pasture.</summary>
    public static readonly Vector3 s_trainingPlace = new(8f, 0f, 18.5f);

    /// <summary>
    /// The length of one fence panel. It has to divide both sides of the pasture evenly: 36 gives
    /// 12 panels and 24 gives 8.
    /// </summary>
    private const float Panel = 3f;
    private const float HouseDetail = 60f;

    public static SceneObject build() => new("Scenery")
    {
        Children =
        [
            new SceneObject("Fences") { Children = [.. fences()] },
            new SceneObject("Houses") { Children = [.. houses()] },
            new SceneObject("Meadow") { Children = [.. meadow()] },
            new SceneObject("Woods") { Children = [.. woods()] },
        ],
    };

    private static IEnumerable<SceneObject> fences()
    {
        float right = PastureWidth / 2f, ahead = PastureDepth / 2f;
        // Starts half a panel in, because pieces are placed by their middle: x runs from -16.5 to
        // 16.5. Only -1.5 and 1.5 lie within one panel of the centre, so the gate is two panels
        // wide.
        for (float x = -right + (Panel / 2f); x < right; x += Panel)
        {
            // A gate in the middle of the far side, towards the houses.
            yield return place(MathF.Abs(x) < Panel ? "fence-gate" : "fence", x, ahead, 0f);
            yield return place("fence", x, -ahead, 180f);
        }

        // The same for the sides: z runs from -10.5 to 10.5, eight panels each.
        for (float z = -ahead + (Panel / 2f); z < ahead; z += Panel)
        {
            yield return place("fence", right, z, 90f);
            yield return place("fence", -right, z, -90f);
        }

        // These three stand just inside the far fence, 1.1 to 1.3 metres from it.
        yield return place("trough", 0f, ahead - 1.2f, 90f);
        yield return place("hay-bale", 3f, ahead - 1.1f, 80f);
        yield return place("hay-bale", 4.3f, ahead - 1.3f, 100f);
    }

    private static IEnumerable<SceneObject> houses()
    {
        yield return place("foal-house", -23f, 12f, 120f, fineUpTo: HouseDetail);
        yield return place("mate-house", -25f, 1f, 90f, fineUpTo: HouseDetail);
        yield return place("smithy", 23.5f, 11f, -120f, fineUpTo: HouseDetail);
        yield return place("wash-place", 23f, 2f, -90f, fineUpTo: HouseDetail);
        yield return place("hospital", 25f, -7f, -80f, fineUpTo: HouseDetail);
        yield return place("barn", -22f, 22f, 150f, fineUpTo: HouseDetail);
        yield return place("playground", 22f, 22f, -150f, fineUpTo: HouseDetail);
        // The 1.5 is its size; unlike the houses above it gets no fineUpTo.
        yield return place("windmill", -38f, 42f, 150f, 1.5f);
        yield return place("signpost", 2.6f, 14.2f, 180f);
        yield return place("hay-roll", -17f, 17.5f, 40f);
        yield return place("hay-roll", -15.2f, 18.3f, 75f);
        // The lamps stand 1.6 metres outside the far fence, which is at z 12.
        foreach (float x in new[] { -15f, 0f, 15.5f })
            yield return place("lamp", x, 13.6f);
    }

    private static IEnumerable<SceneObject> meadow()
    {
        // Seven by five tiles, 8 metres apart, with centres from -24 to 24 and from -16 to 16. The
        // turn grows by 270 degrees per step in x and 90 per step in z, so tiles side by side
        // never lie the same way and the pattern repeats less visibly.
        for (int x = -3; x <= 3; x++)
        {
            for (int z = -2; z <= 2; z++)
                yield return placeFlat("meadow", x * 8f, z * 8f, ((x * 3) + z) * 90f, fineUpTo: 22f);
        }
    }

    private static IEnumerable<SceneObject> woods()
    {
        for (int i = 0; i < 34; i++)
        {
            // An even ring with uneven distances: the remainder spreads them between 44 and 69
            // without chance, so the first groves stand at 44, 61, 52 and 69. The factor 1.15 on x
            // makes the ring wider than deep.
            float along = i / 34f * MathF.Tau, away = 44f + (i * 17 % 26);
            var (yaw, size) = vary(i);
            yield return place("grove", MathF.Sin(along) * away * 1.15f, MathF.Cos(along) * away, yaw, size);
        }

        (string Tree, float X, float Z)[] near =
        [
            ("tree-blossom", -20f, -10f), ("tree-oak", 21f, -14f), ("tree-blossom", 15f, 25f), ("tree-poplar", -1.5f, 25f),
            ("tree-poplar", 1.5f, 26f), ("tree-oak", -30f, 14f), ("tree-pine", 31f, 12f), ("tree-pine", 33f, 15f), ("bush", -19.5f, 7f),
            ("bush", 19.6f, 7.5f), ("bush", -13f, 14f), ("rock", 19.7f, -4f), ("rock", -20.5f, -3f),
        ];
        // The index also picks yaw and size, so inserting a tree in the middle of the list changes
        // the look of those after it.
        for (int i = 0; i < near.Length; i++)
        {
            var (yaw, size) = vary(i);
            yield return place(near[i].Tree, near[i].X, near[i].Z, yaw, size);
        }

        for (int i = 0; i < 10; i++)
        {
            // Ten hills, 36 degrees apart, close the horizon at 190 metres. The half turn makes
            // each face the middle, and the sizes cycle through 1, 1.2 and 1.4.
            float turn = i * 36f, along = float.DegreesToRadians(turn);
            yield return placeFlat("hills", MathF.Sin(along) * 190f, MathF.Cos(along) * 190f, turn + 180f, 1f + (i * 7 % 3 * 0.2f));
        }
    }
}
