/*
 * Builds a stable and a training house at a given stage of growth, from 1 to Stages. Each method
 * draws the basic house first and returns as soon as its stage has all it needs, so later
 * additions stand below the returns and include the earlier ones. The last stage also swaps the
 * wall and roof colours and adds corner towers. The private helpers hold the ornaments, and take
 * positions that must fit the house measures of their caller.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>
/// The two houses that the player builds up. Each stage keeps what the one before had, so that the house is known again.
/// </summary>
public static class GrowingHouses
{
    public const int Stages = 4;

    private const string RoyalRed = "#b93a4c";
    private const string RoyalGreen = "#2f8074";

    /// <summary>Three stalls under a red roof.</summary>
    public static void Stable(Sculptor s, int stage)
    {
        string roof = stage < Stages ? RedRoof : RoyalRed;
        s.House(depth: 5, width: 9, height: 3.1f, rise: 1.9f, stage < Stages ? Cream : White, roof);
        // The doors sit at x 2.5, half the depth of 5, which is the front wall.
        foreach (float z in new[] { -2.9f, 0, 2.9f })
            s.StallDoor(new(2.5f, 0.05f, z), GreenRoof);
        s.At(new(3.1f, 0, 4), 20, () => FarmThings.HayBale(s));
        // Whatever stands below this return appears from stage 2 on, and what stands below the
        // next one from stage 3 on.
        if (stage == 1)
            return;

        Cupola(s, roof, stage == Stages);
        Lanterns(s, 2.55f, 1.45f);
        if (stage == 2)
            return;

        s.Gable(new(2.3f, 3.05f, 0), 2.9f, 1.45f, roof);
        s.Sign(new(2.56f, 3.6f, 0), 0.42f, stage < Stages ? GreenRoof : RoyalRed, () => s.ShoeEmblem(0.24f, Yellow));
        // There is no fourth planter at 4.35, since the hay bale already lies near that corner.
        foreach (float z in new[] { -4.35f, -1.5f, 1.5f })
            s.At(new(2.95f, 0, z), 0, () => Planter(s));
        if (stage == Stages)
            Towers(s, 2.3f, 4.75f, 3.9f, roof);
    }

    /// <summary>A wide hall with an arched gate.</summary>
    public static void TrainingHouse(Sculptor s, int stage)
    {
        string roof = stage < Stages ? GreenRoof : RoyalGreen;
        s.House(depth: 6.4f, width: 9.5f, height: 3.6f, rise: 2, stage < Stages ? "#efe3cb" : White, roof);
        // The dark opening is 0.4 narrower and 0.2 lower than this white panel and lies slightly
        // before it, which leaves a white frame around the gate.
        s.Block(new(3.22f, 1.7f, 0), new(0.14f, 3.4f, 4), White);
        s.Block(new(3.28f, 1.6f, 0), new(0.1f, 3.2f, 3.6f), Dark, 0.01f);
        foreach (float side in new[] { -1f, 1f })
        {
            // The origin is moved to the outer edge of the gate and turned there, and the door is
            // then drawn 0.9 further out. The sign of side mirrors both, so the two leaves stand
            // open alike.
            s.At(new(3.35f, 0, side * 1.9f), side * -18, () => s.Door(new(0, 0.05f, side * 0.9f), 1.75f, 3.05f, roof));
            s.Window(new(3.22f, 1.9f, side * 3.75f), 0.8f, 1, flowers: stage > 1);
            // From before the house to the tops of its towers.
            if (stage > 1)
                s.Flag(stage < Stages ? new(3.7f, 0, side * 4.9f) : new(2.7f, 6, side * 5.2f), stage < Stages ? 5.2f : 1.7f, side > 0 ? Yellow : Red);
        }

        if (stage > 2)
            s.Gable(new(3.05f, 3.5f, 0), 4.4f, 1.7f, roof);
        // From stage 3 the sign sits higher and further back, to suit the front gable that is
        // added then.
        s.Sign(new(stage > 2 ? 3.35f : 3.75f, stage > 2 ? 4.2f : 3.9f, 0), stage > 1 ? 0.62f : 0.5f, Yellow, () => s.ShoeEmblem(0.36f, DarkTimber));
        if (stage <= 2)
            return;

        foreach (float z in new[] { -2.75f, 2.75f })
            s.At(new(3.75f, 0, z), 0, () => Planter(s));
        if (stage == Stages)
            Towers(s, 2.7f, 5.2f, 4.4f, roof);
    }

    /// <summary>A little lantern on the ridge, with a weather vane.</summary>
    private static void Cupola(Sculptor s, string roof, bool hasClock)
    {
        s.Roof(new(0.4f, 4.75f, 0), 1.1f, 0.8f, 0.5f, roof);
        s.Block(new(0.4f, 4.5f, 0), new(0.9f, 0.8f, 0.9f), White);
        s.Rod(new(0.4f, 5.2f, 0), new(0.4f, 6, 0), 0.03f, Iron, sides: 5);
        s.Block(new(0.4f, 5.85f, 0.12f), new(0.04f, 0.16f, 0.6f), Yellow, 0.01f);
        if (hasClock)
            s.Sign(new(0.84f, 4.62f, 0), 0.3f, "#fff6d8", () =>
            {
                s.Rod(Vector3.Zero, new(0, 0.17f, 0), 0.02f, Dark, sides: 4);
                s.Rod(Vector3.Zero, new(0, 0.04f, 0.12f), 0.02f, Dark, sides: 4);
            });
    }

    /// <summary>A round tower with a pointed roof and a pennant at each front corner.</summary>
    private static void Towers(Sculptor s, float x, float z, float height, string roof)
    {
        // The pieces overlap a little in height, as the plinth to 0.35 and the shaft from 0.3, so
        // that no seam opens between them. Everything above the shaft is measured from height.
        foreach (float side in new[] { -z, z })
        {
            s.Rod(new(x, 0, side), new(x, 0.35f, side), 0.86f, Stone, sides: 14);
            s.Rod(new(x, 0.3f, side), new(x, height, side), 0.74f, White, 0.7f, sides: 14);
            s.Rod(new(x, height - 0.2f, side), new(x, height + 0.05f, side), 0.84f, Yellow, sides: 14);
            s.Rod(new(x, height, side), new(x, height + 1.7f, side), 1.02f, roof, 0.03f, sides: 14);
            s.Rod(new(x, height + 1.6f, side), new(x, height + 2.1f, side), 0.03f, Yellow, sides: 5);
            s.Ball(new(x, height + 2.1f, side), new(0.09f), Yellow, detail: 1);
            s.Window(new(x + 0.7f, height * 0.62f, side), 0.34f, 0.7f, flowers: false);
        }
    }

    private static void Planter(Sculptor s)
    {
        s.Block(new(0, 0.2f, 0), new(0.42f, 0.4f, 0.95f), Timber, 0.05f);
        // Even balls are pink, odd ones are leaves set 0.05 higher and slightly forward. Their
        // centres run from z -0.38 to 0.38, within the box of 0.95.
        for (int i = 0; i < 5; i++)
            s.Ball(new(0.04f * (i % 2), 0.46f + (0.05f * (i % 2)), (i - 2) * 0.19f), new(0.17f), i % 2 == 0 ? Pink : LightLeaf, rough: 0.1f, detail: 1);
    }

    private static void Lanterns(Sculptor s, float x, float z)
    {
        foreach (float side in new[] { -z, z })
        {
            s.Rod(new(x, 2.75f, side), new(x + 0.35f, 2.75f, side), 0.025f, Iron, sides: 5);
            s.Rod(new(x + 0.33f, 2.45f, side), new(x + 0.33f, 2.7f, side), 0.09f, "#ffe7a0", 0.06f, sides: 6);
        }
    }
}
