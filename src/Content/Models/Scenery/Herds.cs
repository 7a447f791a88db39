/*
 * Models small groups of animals from balls, rods and blocks, each animal in a space of its own
 * with its feet near y 0 and its head towards positive x. The public methods place the animals and
 * vary their turn, size or coat. Horse also serves the zebras and donkeys, which add stripes or
 * loads by entering the same Standing space again. Legs gives straight legs and BentLegs jointed
 * ones. The neck points at the top are shared by Horse and Zebras, so that the stripes stay on the
 * neck.
 */
using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Animals that graze beside a course, a few in one model.</summary>
public static class Herds
{
    // Where the neck of a horse begins, and where it ends while the horse grazes.
    private static readonly Vector3 s_withers = new(0.55f, 1.3f, 0), s_grazingPoll = new(1.25f, 0.72f, 0);

    public static void Sheep(Sculptor s)
    {
        for (int i = 0; i < 6; i++)
        {
            // The remainder spreads the flock over four rows: i from 0 to 5 gives x -2.5, -0.8,
            // 0.9, 2.6, -2.5 and -0.8, while z grows steadily by 2.1. The result is the same on
            // each build, as nothing is random.
            s.At(new(i * 5 % 4 * 1.7f - 2.5f, 0, i * 2.1f - 5), i * 77, () =>
            {
                s.Ball(new(0, 0.62f, 0), new(0.52f, 0.36f, 0.34f), "#d9d2c2", "#fbf7ee", rough: 0.08f);
                // Even sheep have the head down at 0.4 to graze, odd ones hold it up at 0.8.
                s.Ball(new(0.58f, i % 2 == 0 ? 0.4f : 0.8f, 0), new(0.18f, 0.13f, 0.11f), "#4a4241", detail: 1);
                Legs(s, 0.32f, 0.15f, 0.4f, 0.05f, "#4a4241");
            });
        }
    }

    public static void Giraffes(Sculptor s)
    {
        foreach (var (z, turn, size) in new[] { (-3f, 20f, 1f), (2.5f, 160f, 0.85f) })
        {
            // Scale comes first and translation last, so a smaller animal shrinks towards its own
            // feet and still stands on the ground at the full distance z.
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Ball(new(0, 2.3f, 0), new(1, 0.55f, 0.42f), "#d59a4e", "#e8b866");
                s.Rod(new(0.7f, 2.4f, 0), new(1.6f, 4.7f, 0), 0.34f, "#e0ac58", 0.17f);
                s.Ball(new(1.85f, 4.75f, 0), new(0.42f, 0.19f, 0.17f), "#d59a4e", detail: 1);
                foreach (float side in new[] { -0.1f, 0.1f })
                    s.Rod(new(1.62f, 4.85f, side), new(1.58f, 5.15f, side), 0.04f, "#7d5330", sides: 4);
                Legs(s, 0.62f, 0.24f, 2.1f, 0.12f, "#e0b76d");
                // The patches are built at level 0 only; other levels keep the plain body and
                // neck.
                for (int i = 0; i < 16 && s.Level == 0; i++)
                {
                    // Patches on body and neck.
                    float side = i % 2 == 0 ? 1 : -1;
                    // The first ten lie on the body, the last six on the neck. Integer division
                    // gives each even and odd pair the same place on opposite sides: 4 and 5 both
                    // have x 0 and y 2.35, and 12 and 13 both have x 1.2 and y 3.62.
                    var spot = i < 10 ? new Vector3(i / 2 * 0.36f - 0.72f, 2.35f + 0.16f * (i / 2 % 2), side * 0.36f) : new(0.95f + (i - 10) / 2 * 0.25f, 3 + (i - 10) / 2 * 0.62f, side * 0.19f);
                    s.Ball(spot, new(0.16f, 0.15f, 0.09f), "#9b5f2e", detail: 1);
                }
            });
        }
    }

    public static void Elephants(Sculptor s)
    {
        foreach (var (z, turn, size) in new[] { (-3.4f, 10f, 1f), (1.6f, -20f, 0.6f) })
        {
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Ball(new(0, 2, 0), new(1.7f, 1.1f, 0.95f), "#7f8085", "#9a9aa0");
                s.Ball(new(1.8f, 2.5f, 0), new(0.75f, 0.75f, 0.6f), "#7f8085", "#9a9aa0");
                s.Rod(new(2.4f, 2.4f, 0), new(2.75f, 1.2f, 0), 0.26f, "#85868b", 0.17f);
                // The lower trunk starts at the end point and end radius of the upper one, so the
                // bend shows no step. Change both rods together.
                s.Rod(new(2.75f, 1.2f, 0), new(2.65f, 0.4f, 0), 0.17f, "#85868b", 0.1f);
                foreach (float side in new[] { -1f, 1f })
                {
                    s.Ball(new(1.45f, 2.45f, side * 0.75f), new(0.5f, 0.75f, 0.1f), "#8d8a8f", detail: 2);
                    s.Rod(new(2.2f, 2, side * 0.3f), new(2.95f, 1.7f, side * 0.38f), 0.08f, "#f4eddc", 0.02f, sides: 6);
                }

                Legs(s, 1, 0.5f, 1.7f, 0.33f, "#7b7c81");
            });
        }
    }

    public static void Kangaroos(Sculptor s)
    {
        const string Fur = "#b07a4e";
        foreach (var (z, turn, size) in new[] { (-2f, 30f, 1f), (0.4f, 140f, 0.85f), (2.4f, -50f, 1.05f) })
        {
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(0, 0, z), () =>
            {
                s.Rod(new(-0.1f, 0.6f, 0), new(0.2f, 1.25f, 0), 0.3f, Fur, 0.15f);
                s.Ball(new(-0.1f, 0.55f, 0), new(0.33f, 0.35f, 0.27f), Fur, "#c9976a");
                s.Ball(new(0.32f, 1.45f, 0), new(0.2f, 0.12f, 0.1f), Fur, detail: 1);
                s.Rod(new(-0.3f, 0.4f, 0), new(-1.15f, 0.08f, 0), 0.14f, Fur, 0.05f);
                // Ears, arms and feet share one loop; the factors widen the stance from 0.07 at
                // the ears to 0.14 at the arms and about 0.18 at the feet.
                foreach (float side in new[] { -0.07f, 0.07f })
                {
                    s.Rod(new(0.22f, 1.5f, side), new(0.16f, 1.75f, side * 1.4f), 0.05f, Fur, 0.02f, sides: 5);
                    s.Rod(new(0.25f, 1.1f, side * 2), new(0.42f, 0.85f, side * 2), 0.05f, Fur, sides: 5);
                    s.Block(new(0.15f, 0.07f, side * 2.6f), new(0.6f, 0.1f, 0.1f), Fur);
                }
            });
        }
    }

    /// <summary>Two mares and a foal at grass.</summary>
    public static void Horses(Sculptor s)
    {
        Horse(s, new(-1, 0, -3.4f), 70, 1, "#8a4f2c", "#2f2320");
        // At a size of 0.62 this one is the foal.
        Horse(s, new(-2.2f, 0, 0.4f), 200, 0.62f, "#b9783f", "#5a3a26");
        Horse(s, new(-1.2f, 0, 3.2f), -60, 1, "#cfc6ba", "#f1ece2");
    }

    public static void Zebras(Sculptor s)
    {
        foreach (var (x, z, turn, size) in new[] { (0.4f, -4.4f, 20f, 0.85f), (-1.6f, -1.4f, 75f, 0.9f), (0.2f, 1.4f, -80f, 0.55f), (-1, 4f, -120f, 0.88f) })
        {
            Horse(s, new(x, 0, z), turn, size, "#f4efe6", "#2c2a2c");
            // Place, turn and size must be the same as in the Horse call above, or the stripes
            // part from the body.
            s.Within(Standing(new(x, 0, z), turn, size), () =>
            {
                const string Stripe = "#2c2a2c";
                // These are thin upright discs with radii 0.42 and 0.355, a little more than the
                // 0.4 and 0.33 of the barrel in Horse, so that a rim shows around it.
                for (int i = 0; i < 7; i++)
                    s.Ball(new(i * 0.22f - 0.8f, 1.25f, 0), new(0.05f, 0.42f, 0.355f), Stripe, detail: 1);
                for (int i = 0; i < 4; i++)
                {
                    // Rings sit at 0.32 to 0.92 of the way from withers to poll. This relies on
                    // Horse being called with its grazing pose, since the raised neck ends
                    // elsewhere.
                    var (place, ahead) = (Vector3.Lerp(s_withers, s_grazingPoll, 0.32f + (i * 0.2f)), Vector3.Normalize(s_grazingPoll - s_withers));
                    // The ring radius shrinks with the neck and stays about 0.013 above it: at
                    // 0.32 of the way the neck measures 0.222 and the ring 0.235.
                    s.Rod(place, place + (ahead * 0.07f), 0.235f - (i * 0.024f), Stripe, sides: 8);
                }
            });
        }
    }

    /// <summary>With coloured blankets, and baskets on both sides.</summary>
    public static void Donkeys(Sculptor s)
    {
        foreach (var (x, z, turn, size, blanket) in new[] { (0f, -2.2f, 35f, 0.75f, Paints.Red), (-0.6f, 1.6f, -30f, 0.7f, Paints.Blue) })
        {
            // The head has to be up, because the long ears below are placed at fixed points beside
            // the raised poll.
            Horse(s, new(x, 0, z), turn, size, "#8f8178", "#564a45", grazes: false);
            s.Within(Standing(new(x, 0, z), turn, size), () =>
            {
                s.Ball(new(-0.05f, 1.28f, 0), new(0.4f, 0.4f, 0.37f), blanket, detail: 1);
                foreach (float side in new[] { -0.5f, 0.5f })
                {
                    // The end radius is the larger one, so the basket widens towards its rim.
                    s.Rod(new(-0.05f, 0.9f, side), new(-0.05f, 1.35f, side), 0.2f, Paints.DarkStraw, 0.26f);
                    s.Ball(new(-0.05f, 1.38f, side), new(0.22f, 0.14f, 0.22f), Paints.Yellow, detail: 1);
                    s.Rod(new(0.98f, 1.95f, side * 0.18f), new(0.9f, 2.3f, side * 0.3f), 0.06f, "#8f8178", 0.03f, sides: 5);
                }
            });
        }

        People.One(s, new(1.2f, 0, -0.4f), 10, 5, shirt: Paints.White);
    }

    public static void Moose(Sculptor s)
    {
        Moose(s, new(-0.4f, 0, -2f), 25, 1.1f, hasAntlers: true);
        Moose(s, new(-1.4f, 0, 2.2f), 130, 0.9f, hasAntlers: false);
    }

    public static void Alpacas(Sculptor s)
    {
        string[] coats = ["#f3ead9", "#a9713f", "#f3ead9", "#5d4536", "#d7b78a"];
        for (int i = 0; i < coats.Length; i++)
        {
            // The remainder deals out the five rows as 0, 3, 1, 4, 2, so no two animals share an
            // x. The lambda reads the loop's single i, so it has to run before the loop moves on;
            // after the end, coats[i] would be out of range.
            s.At(new(i * 3 % 5 * 0.7f - 1.8f, 0, i * 2 - 4), i * 83 - 40, () =>
            {
                s.Ball(new(0, 0.92f, 0), new(0.62f, 0.4f, 0.36f), coats[i], rough: 0.06f);
                s.Rod(new(0.45f, 1, 0), new(0.62f, 1.72f, 0), 0.2f, coats[i], 0.15f);
                s.Ball(new(0.7f, 1.78f, 0), new(0.22f, 0.15f, 0.14f), coats[i], detail: 1);
                s.Ball(new(0.62f, 1.35f, 0), new(0.2f, 0.06f, 0.2f), Paints.Red, detail: 1);
                foreach (float side in new[] { -0.07f, 0.07f })
                    s.Rod(new(0.6f, 1.85f, side), new(0.56f, 2.05f, side * 1.3f), 0.035f, coats[i], 0.02f, sides: 4);
                Legs(s, 0.36f, 0.18f, 0.75f, 0.08f, coats[i]);
            });
        }
    }

    public static void Emus(Sculptor s)
    {
        for (int i = 0; i < 4; i++)
        {
            // Here the rows come as 0, 3, 2, 1, which puts neighbours in z on different x.
            s.At(new(i * 3 % 4 * 0.8f - 1.4f, 0, i * 2.1f - 3.2f), i * 100 - 30, () =>
            {
                s.Ball(new(0, 1.1f, 0), new(0.55f, 0.4f, 0.34f), "#5f4f43", "#8d7560", rough: 0.1f);
                s.Rod(new(0.4f, 1.2f, 0), new(0.62f, 1.95f, 0), 0.11f, "#4b5a6b", 0.06f, sides: 6);
                s.Ball(new(0.68f, 2, 0), new(0.15f, 0.09f, 0.08f), "#4b4038", detail: 1);
                // The side is used for x as well as z, so one foot stands 0.13 ahead and the other
                // 0.13 behind, as in a stride.
                foreach (float side in new[] { -0.13f, 0.13f })
                    s.Rod(new(side, 0, side), new(0, 0.85f, side), 0.045f, "#4b4038", 0.09f, sides: 5);
            });
        }
    }

    public static void Cattle(Sculptor s)
    {
        string[] coats = ["#8c5334", "#3c3331", "#e9e0d0", "#a66a3e"];
        for (int i = 0; i < 4; i++)
        {
            s.At(new(i * 3 % 4 * 1.6f - 2, 0, i * 3 - 4.5f), i * 95 + 20, () =>
            {
                s.Ball(new(0, 1, 0), new(0.95f, 0.46f, 0.4f), coats[i]);
                s.Ball(new(1.1f, i % 2 == 0 ? 0.75f : 1.2f, 0), new(0.3f, 0.2f, 0.17f), coats[i], detail: 1);
                // The muzzle makes the same choice as the head and stays 0.05 below it; a new head
                // height needs a new value here too.
                s.Ball(new(1.33f, i % 2 == 0 ? 0.7f : 1.15f, 0), new(0.1f, 0.12f, 0.13f), "#e2b9a2", detail: 1);
                Legs(s, 0.62f, 0.22f, 0.8f, 0.09f, coats[i]);
            });
        }
    }

    /// <summary>
    /// Scaling about the origin keeps the hooves on the ground, and the translation comes last so
    /// that place is neither scaled nor turned.
    /// </summary>
    private static Matrix4x4 Standing(Vector3 place, float turn, float size) =>
        Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(place);

    /// <summary>Or whoever is built like one.</summary>
    internal static void Horse(Sculptor s, Vector3 place, float turn, float size, string coat, string hair, bool grazes = true) => s.Within(Standing(place, turn, size), () =>
    {
        // Poll and nose together set the pose, and neck, mane, ears and head all follow from them.
        // The barrel and legs are the same in both poses.
        Vector3 poll = grazes ? s_grazingPoll : new(1.02f, 1.92f, 0), nose = grazes ? new(1.42f, 0.24f, 0) : new(1.5f, 1.7f, 0);
        s.Ball(new(-0.05f, 1.22f, 0), new(0.86f, 0.4f, 0.33f), coat);
        s.Rod(s_withers, poll, 0.26f, coat, 0.14f);
        s.Ball(poll, new(0.15f, 0.15f, 0.13f), coat, detail: 1);
        // A negative amount carries the point beyond the poll, away from the nose, so the skull
        // reaches behind the joint with the neck. While grazing it starts near (1.22, 0.79)
        // instead of (1.25, 0.72).
        s.Rod(Vector3.Lerp(poll, nose, -0.15f), nose, 0.15f, coat, 0.09f);
        s.Ball(nose, new(0.1f, 0.1f, 0.09f), hair, detail: 1);
        foreach (float side in new[] { -0.08f, 0.08f })
            s.Rod(poll + new Vector3(0, 0.1f, side), poll + new Vector3(grazes ? -0.08f : 0, 0.28f, side * 1.4f), 0.05f, coat, 0.015f, sides: 4);
        s.Rod(new(0.5f, 1.54f, 0), poll + new Vector3(-0.02f, 0.2f, 0), 0.09f, hair, 0.05f, sides: 5);
        s.Rod(new(-0.85f, 1.38f, 0), new(-1.02f, 0.6f, 0), 0.09f, hair, 0.05f, sides: 5);
        // This ball and the next fill out chest and hindquarters, where the barrel alone would
        // taper and leave the tops of the legs bare.
        s.Ball(new(0.5f, 1.26f, 0), new(0.36f, 0.36f, 0.29f), coat, detail: 1);
        s.Ball(new(-0.6f, 1.3f, 0), new(0.38f, 0.37f, 0.32f), coat, detail: 1);
        BentLegs(s, 1.15f, 0.15f, coat, hair);
    });

    private static void Moose(Sculptor s, Vector3 place, float turn, float size, bool hasAntlers) => s.Within(Standing(place, turn, size), () =>
    {
        const string Coat = "#5b4030", Back = "#7a5a44", Antler = "#d8c19a";
        s.Ball(new(-0.1f, 1.5f, 0), new(0.95f, 0.5f, 0.4f), Coat, Back);
        s.Ball(new(0.5f, 1.68f, 0), new(0.5f, 0.52f, 0.36f), Coat, Back);
        s.Rod(new(0.7f, 1.68f, 0), new(1.25f, 1.98f, 0), 0.32f, Coat, 0.2f);
        s.Rod(new(1.15f, 2.04f, 0), new(1.82f, 1.7f, 0), 0.2f, Coat, 0.15f);
        s.Ball(new(1.84f, 1.68f, 0), new(0.2f, 0.17f, 0.16f), Back, detail: 1);
        s.Rod(new(1.28f, 1.85f, 0), new(1.24f, 1.4f, 0), 0.12f, Coat, 0.02f, sides: 5);
        BentLegs(s, 1.4f, 0.17f, Coat, "#a58a70");
        for (int side = -1; side < 2; side += 2)
        {
            s.Rod(new(1.1f, 2.12f, side * 0.12f), new(0.98f, 2.3f, side * 0.34f), 0.07f, Coat, 0.03f, sides: 5);
            if (!hasAntlers)
                continue;

            // A broad shovel, and its points along the outer edge.
            s.Rod(new(1.12f, 2.16f, side * 0.1f), new(1.05f, 2.3f, side * 0.55f), 0.06f, Antler, sides: 5);
            // The turn has the opposite sign on each side, which lifts the outer edge of both
            // shovels. It happens about the shovel's own centre, before the move to the head, and
            // inside the space of the whole animal.
            s.Within(Matrix4x4.CreateRotationX(side * -0.7f) * Matrix4x4.CreateTranslation(0.95f, 2.5f, side * 0.82f), () => s.Ball(Vector3.Zero, new(0.42f, 0.07f, 0.36f), Antler, detail: 1));
            for (int i = 0; i < 5; i++)
            {
                // The points run from front to back, x 1.32 down to 0.56, and each is 0.05 lower
                // than the one before. Their tips lean out by 1.16 and 1.2 in turn.
                float along = 1.32f - (i * 0.19f);
                s.Rod(new(along, 2.62f, side * 0.98f), new(along + 0.04f, 2.98f - (0.05f * i), side * (1.16f + (0.04f * (i % 2)))), 0.055f, Antler, 0.015f, sides: 4);
            }
        }
    });

    /// <summary>Broad at the top, with knees, and hocks that bend back.</summary>
    private static void BentLegs(Sculptor s, float height, float thick, string colour, string foot)
    {
        foreach (float side in new[] { -0.18f, 0.18f })
        {
            // Front legs bend forward by 0.03, hind legs back by 0.14. The x values are fixed, so
            // a body that uses these legs has to cover 0.56 and -0.6.
            foreach (var (x, bend) in new[] { (0.56f, 0.03f), (-0.6f, -0.14f) })
            {
                // For a horse with a height of 1.15 the joint lies at y 0.53, and the hock at x
                // -0.74. Both leg rods use this point and the same radius, so they meet cleanly.
                var joint = new Vector3(x + bend, height * 0.46f, side);
                s.Rod(new(x, height, side), joint, thick, colour, thick * 0.48f, sides: 6);
                s.Rod(joint, new(x, 0.12f, side), thick * 0.48f, colour, thick * 0.36f, sides: 6);
                // The foot is always 0.12 high, whatever the leg, and flares towards the ground.
                s.Rod(new(x, 0.12f, side), new(x + 0.03f, 0, side), thick * 0.4f, foot, thick * 0.55f, sides: 6);
            }
        }
    }

    private static void Legs(Sculptor s, float along, float across, float height, float thick, string colour)
    {
        // The legs are plain rods, slightly thicker at the top. The height should end inside the
        // body, as with the sheep, where 0.4 is above the belly at 0.26.
        foreach (float x in new[] { -along, along })
        {
            foreach (float z in new[] { -across, across })
                s.Rod(new(x, 0, z), new(x, height, z), thick * 0.8f, colour, thick, sides: 6);
        }
    }
}
