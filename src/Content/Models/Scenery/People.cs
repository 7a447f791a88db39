/*
 * Builds the spectators in two ways. Row, Standing and One make still figures that at most sway
 * with the wind. AtTheRail makes seven figures on bones, which Joints places and Cheer moves;
 * these three must agree on the numbering, bone 0 for the ground and then body, left arm and right
 * arm of each fan, and they share Foot, Tall or Fans to do so. Looks are picked by remainders of a
 * person's number, so the same number gives the same person.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Those who came to see the race. They face x.</summary>
public static class People
{
    /// <summary>
    /// Sets figures, joints and tracks alike: seven fans make 1 + 7 * 3 = 22 bones.
    /// </summary>
    private const int Fans = 7;

    /// <summary>
    /// The lengths 9, 4, 5 and 5 share no factor with the steps 4, 3, 2 and 1 by which One walks
    /// through the lists, so it uses every entry. With ten shirts, a step of 4 would reach just
    /// five of them.
    /// </summary>
    private static readonly string[] s_shirts = [Red, Blue, Yellow, White, Green, Pink, "#f2934a", "#8d6bc0", "#5cc0c9"];
    private static readonly string[] s_skins = ["#f0c29a", "#dba077", "#a8714c", "#7b5138"];
    private static readonly string[] s_hair = ["#3a2a22", "#7a4e2c", "#d9a94e", "#2a2a33", "#b5502e"];
    private static readonly string[] s_trousers = ["#46566e", "#7d6a55", "#3c3f4a", "#b9a888", "#5d7489"];

    /// <summary>A seated row along z. Some throw their arms up.</summary>
    public static void Row(Sculptor s, float x, float height, float width, int row)
    {
        // Coarser levels seat about half as many people, half as large again, so the row still
        // looks full. A width of 10 gives 15 seats or 7; a width below one gap gives none.
        float gap = s.Level == 0 ? 0.66f : 1.3f, size = s.Level == 0 ? 1 : 1.5f;
        // Kept and put back at the end, because the row's own wind starts at its seats and would
        // be wrong for whatever the caller adds next.
        var before = s.Wind;
        s.Wind = place => Math.Max(0, place.Y - height) * 0.09f;
        for (int i = 0; i < (int)(width / gap); i++)
        {
            // Mixes seat and row so that rows don't repeat each other. Seat 3 of row 2 gives 21 +
            // 26 + 4 = 51: taken, arms up, shirt 6. Multiples of 8 leave the seat empty. The row
            // must not be negative, as a negative remainder can't index the lists.
            int pick = (i * 7 + row * 13 + i * i % 5) % 97;
            if (pick % 8 == 0)
                continue;
            // Shifts a person by up to a fifth of a gap, so neighbours stay at least 0.6 of a gap
            // apart.
            float z = -width / 2 + (i + 0.5f + 0.2f * MathF.Sin(pick)) * gap, tall = 0.95f + 0.1f * MathF.Sin(pick * 1.7f);
            string shirt = s_shirts[pick % s_shirts.Length], skin = s_skins[pick % s_skins.Length];
            var hip = new Vector3(x, height + 0.05f, z);
            var neck = hip + new Vector3(0.04f, 0.72f * tall, 0);
            s.Rod(hip, neck, 0.17f * size, shirt, 0.2f * size, sides: 6);
            s.Ball(neck + new Vector3(0.03f, 0.19f, 0), new Vector3(0.13f, 0.17f, 0.13f) * size, skin, s_hair[pick % s_hair.Length], detail: s.Level);
            if (s.Level > 0)
                continue;
            bool cheers = pick % 3 == 0;
            foreach (float side in new[] { -0.21f, 0.21f })
                s.Rod(neck + new Vector3(0, -0.06f, side), neck + new Vector3(cheers ? 0.12f : 0.26f, cheers ? 0.55f : -0.36f, side * 1.2f), 0.06f, cheers ? skin : shirt, 0.045f, sides: 3);
        }

        s.Wind = before;
    }

    /// <summary>A loose row along z of people who stand and look on; they lean a little with the wind.</summary>
    public static void Standing(Sculptor s, int count, float width)
    {
        var before = s.Wind;
        s.Wind = static place => Math.Max(0, place.Y - 0.5f) * 0.05f;
        // Depth goes 0.5, -0.4, 0.05 and over again, which makes three loose lines. Along z people
        // are spread evenly, then moved by up to 0.25.
        for (int i = 0; i < count; i++)
            One(s, new(0.5f - i * 5 % 3 * 0.45f, 0, ((i + 0.5f) / count - 0.5f) * width + 0.25f * MathF.Sin(i * 2.3f)), 0, i);
        s.Wind = before;
    }

    /// <summary>One that is seen from some metres away. Who differs in number differs in looks; every fourth is a child.</summary>
    /// <param name="shirt">Null for one of many colours.</param>
    public static void One(Sculptor s, Vector3 place, float turn, int number, bool isSeated = false, string? shirt = null)
    {
        // Remainders 0, 1 and 2 give sizes 0.95, 1.1 and 1.05; 3 is the child.
        float size = number % 4 == 3 ? 0.68f : 0.95f + 0.05f * (number * 3 % 4), hip = isSeated ? 0.5f : 0.85f;
        string skin = s_skins[number * 3 % s_skins.Length], trousers = s_trousers[number % s_trousers.Length];
        shirt ??= s_shirts[number * 4 % s_shirts.Length];
        // Scales first and moves last, so a child is smaller but its place isn't drawn towards the
        // origin.
        s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(place), () =>
        {
            // Far away both legs are one, and the arms are gone.
            foreach (float side in s.Level > 1 ? [0] : new[] { -0.1f, 0.1f })
            {
                // For one who stands this is the foot, and a single rod makes the leg. For one who
                // sits it lies 0.42 in front of the hip, and a second rod goes down to the floor.
                var knee = new Vector3(isSeated ? 0.42f : 0, isSeated ? hip : 0, side);
                s.Rod(knee, new(0, hip, side), 0.08f, trousers, 0.1f, sides: 5);
                if (isSeated)
                    s.Rod(knee with { Y = 0 }, knee, 0.06f, trousers, 0.08f, sides: 5);
            }

            s.Rod(new(0, hip - 0.05f, 0), new(0, hip + 0.57f, 0), 0.17f, shirt, 0.2f, sides: 7);
            s.Ball(new(0, hip + 0.77f, 0), new(0.13f, 0.16f, 0.13f), skin, s_hair[number * 2 % s_hair.Length], detail: 1);
            bool cheers = number % 3 == 1 && !isSeated;
            foreach (float side in s.Level > 1 ? [] : new[] { -0.22f, 0.22f })
                s.Rod(new(0, hip + 0.51f, side), new(0.15f, hip + (cheers ? 1.1f : 0.01f), side * (cheers ? 1.5f : 1.2f)), 0.065f, shirt, 0.05f, sides: 4);
        });
    }

    /// <summary>
    /// Seven people at the rail, on 6 m along z. Each has three bones: body and arms, see <see cref="Joints"/>.
    /// </summary>
    public static void AtTheRail(Sculptor s)
    {
        for (int i = 0; i < Fans; i++)
        {
            var foot = Foot(i);
            float tall = Tall(i);
            string shirt = s_shirts[i * 4 % s_shirts.Length], skin = s_skins[i * 3 % s_skins.Length], hair = s_hair[i * 2 % s_hair.Length];
            bool hasHat = i % 3 == 1, wearsDress = i % 4 == 2;
            s.At(foot, i * 37 % 30 - 15, () =>
            {
                // Parts belong to the bone set before them. Fan 2 has 7 for the body, then 8 and 9
                // for the arms, the same as the positions in Joints.
                s.Bone = 1 + i * 3;
                foreach (float side in new[] { -0.1f, 0.1f })
                {
                    s.Rod(new(0, 0.05f, side), new(0, 0.82f * tall, side), 0.065f, wearsDress ? skin : s_trousers[i % s_trousers.Length], 0.1f, sides: 7);
                    s.Ball(new(0.05f, 0.05f, side), new(0.14f, 0.06f, 0.07f), Dark, detail: 1);
                }

                if (wearsDress)
                    s.Rod(new(0, 0.5f * tall, 0), new(0, 0.95f * tall, 0), 0.3f, shirt, 0.15f, sides: 10);
                s.Ball(new(0, 0.95f * tall, 0), new(0.15f, 0.2f, 0.19f), shirt);
                s.Ball(new(0, 1.22f * tall, 0), new(0.16f, 0.26f, 0.22f), shirt);
                s.Rod(new(0, 1.4f * tall, 0), new(0.01f, 1.55f * tall, 0), 0.055f, skin, sides: 6);
                // Both hats match the shirt: fan 1 gets entry 4 and fan 4 entry 7 from either
                // formula.
                Head(s, new(0.02f, 1.66f * tall, 0), skin, hair, hasHat ? s_shirts[(i + 3) % s_shirts.Length] : null, isLong: wearsDress);
                for (int side = 0; side < 2; side++)
                {
                    s.Bone = 2 + i * 3 + side;
                    float outward = side == 0 ? -1 : 1;
                    var shoulder = new Vector3(0, 1.38f * tall, outward * 0.21f);
                    var elbow = shoulder + new Vector3(0.1f, 0.22f, outward * 0.14f);
                    var hand = elbow + new Vector3(0.05f, 0.28f, -outward * 0.03f);
                    s.Ball(shoulder, new(0.085f), shirt, detail: 1);
                    s.Rod(shoulder, elbow, 0.07f, shirt, 0.06f, sides: 7);
                    s.Rod(elbow, hand, 0.05f, skin, 0.04f, sides: 6);
                    s.Ball(hand + Vector3.UnitY * 0.04f, new(0.055f, 0.07f, 0.05f), skin, detail: 1);
                    // Fans 0, 3 and 6 hold a flag. It is built on the right arm's bone and so
                    // waves with it.
                    if (i % 3 == 0 && side == 1)
                    {
                        s.Rod(hand, hand + new Vector3(0, 0.65f, 0), 0.015f, White, sides: 4);
                        s.Block(hand + new Vector3(0, 0.5f, 0.24f), new(0.02f, 0.3f, 0.46f), i % 2 == 0 ? Red : Yellow, 0);
                    }
                }
            });
        }
    }

    /// <summary>Names and joints of the bones: a ground that stays, then body, left arm and right arm of each.</summary>
    public static (string Name, Vector3 Joint)[] Joints() =>
    [
        ("ground", Vector3.Zero),
        .. Enumerable.Range(0, Fans).SelectMany(i => new[]
        {
            ($"body_{i}", Foot(i)),
            ($"left_{i}", Foot(i) + new Vector3(0, 1.38f * Tall(i), -0.21f)),
            ($"right_{i}", Foot(i) + new Vector3(0, 1.38f * Tall(i), 0.21f)),
        }),
    ];

    /// <summary>Everyone jumps and waves in a time of their own.</summary>
    public static PoseClip Cheer()
    {
        const int Steps = 13;
        var tracks = new List<(int Bone, string Axis, float[] Values)>();
        for (int i = 0; i < Fans; i++)
        {
            // Whole numbers of jumps and waves, so that the clip closes.
            int jumps = 3 + i % 3, waves = 2 + i * 2 % 3;
            // Shifts each fan's waves against the others', so they don't jump together.
            float late = i * 1.9f;
            // Cutting off the lower half of the wave keeps feet on the ground between jumps. Fan 3
            // stays down and just waves.
            float[] hop = Keys(share => i % 4 == 3 ? 0 : 0.13f * MathF.Max(0, MathF.Sin(share * jumps * MathF.Tau + late)));
            tracks.Add((1 + i * 3, "py", hop));
            foreach (int side in new[] { 1, 2 })
            {
                // The arms need the hop as well: Joints names no parent that would carry them up
                // with the body.
                tracks.Add((1 + i * 3 + side, "py", hop));
                // The phase differs between left and right by the fan's number, so arms swing out
                // of step, except for fan 0.
                tracks.Add((1 + i * 3 + side, "x", Keys(share => 16 * MathF.Sin(share * waves * MathF.Tau + late + side * i))));
                tracks.Add((1 + i * 3 + side, "z", Keys(share => -14 + 18 * MathF.Sin(share * jumps * MathF.Tau + late))));
            }
        }

        return PropClips.Clip("Cheer", 2.4f, true, 1 + Fans * 3, [.. tracks]);

        // Gives 26 values with shares from 0 to 1, both ends included. Whole waves make the last
        // equal the first, and a looping Clip samples up to just before the end, so that value
        // isn't held twice.
        static float[] Keys(Func<float, float> at) => [.. Enumerable.Range(0, Steps * 2).Select(i => at(i / (Steps * 2f - 1)))];
    }

    private static void Head(Sculptor s, Vector3 centre, string skin, string hair, string? hat, bool isLong)
    {
        s.Ball(centre, new(0.115f, 0.14f, 0.105f), skin);
        // Set back and up, the hair ends 0.08 in front of the centre and the skin at 0.115, which
        // leaves the face free.
        s.Ball(centre + new Vector3(-0.035f, 0.045f, 0), new(0.115f, 0.125f, 0.12f), hair);
        if (isLong)
            s.Ball(centre + new Vector3(-0.08f, -0.08f, 0), new(0.06f, 0.17f, 0.1f), hair, detail: 1);
        if (hat != null)
        {
            s.Rod(centre + new Vector3(0, 0.07f, 0), centre + new Vector3(0, 0.09f, 0), 0.21f, hat, sides: 12);
            s.Rod(centre + new Vector3(0, 0.08f, 0), centre + new Vector3(0, 0.2f, 0), 0.125f, hat, 0.1f, sides: 10);
        }

        // What follows is the face, for the finest level alone; parts that must show from afar
        // belong above.
        if (s.Level > 0)
            return;
        foreach (float side in new[] { -0.042f, 0.042f })
            s.Ball(centre + new Vector3(0.104f, 0.015f, side), new(0.016f, 0.022f, 0.016f), Dark, detail: 0);
        s.Ball(centre + new Vector3(0.118f, -0.015f, 0), new(0.018f), skin, detail: 0);
        s.Ball(centre + new Vector3(0.1f, -0.062f, 0), new(0.014f, 0.024f, 0.034f), "#8c3b3b", detail: 0);
    }

    /// <summary>
    /// Dividing by 2f centres the row on z = 0, from -2.58 to 2.58. Depth steps through 0, -0.72,
    /// -0.48 and -0.24.
    /// </summary>
    private static Vector3 Foot(int i) => new(i * 3 % 4 * -0.24f, 0, (i - (Fans - 1) / 2f) * 0.86f);

    /// <summary>
    /// Gives 0.94 to 1.12, and 0.74 for fan 4, the child. It stretches heights, not widths.
    /// </summary>
    private static float Tall(int i) => 0.94f + 0.06f * (i * 5 % 4) - (i == 4 ? 0.2f : 0);
}
