/*
 * Builds what the player sees close up at work: a smithy wall, a tiled washing place, lather and
 * mud for a coat, and heaps of straw. The public methods send shapes to the sculptor they are
 * given and keep nothing, so their order does not matter. Places, sizes and colours come from loop
 * counters instead of random numbers, so the same call gives the same arrangement. In the rooms x
 * points from the wall to the viewer, y up and z along the wall. Forge, Anvil, Shelf and Towel are
 * built about their own origin and put in place by At, while the straw methods all go through
 * Straws.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Rooms in which the player works with the hands, and what lies about there. Each is seen from its front only.</summary>
public static class WorkRooms
{
    /// <summary>
    /// From dark to light. Straws gives the first two to the core of the heap and the last three to
    /// the single straws, so a set of shades needs at least four.
    /// </summary>
    private static readonly string[] s_cleanStraw = ["#b98d3a", "#dcb455", "#eecb70", "#fbe39a"];

    /// <summary>
    /// The back of the smithy, as far as it is seen behind a hoof: a wall 74 wide with the forge, the anvil and a window. It
    /// has the scale of <see cref="HoofCare"/>.
    /// </summary>
    public static void Smithy(Sculptor s)
    {
        string[] stones = ["#a89a8c", "#9a8c80", "#b3a494", "#a08f80"];
        for (int row = 0; row < 14; row++)
        {
            for (int i = 0; i < 20; i++)
            {
                // Twenty stones of 3.7 make the 74 of the wall. Odd rows are shifted by 1.8, about
                // half a stone, so that the upright joints do not run through from row to row.
                float length = 3.7f, z = (i - 9.5f) * length + row % 2 * 1.8f;
                // Stones are 0.1 smaller than their step both ways, which leaves the joints. The
                // depth runs through 0.8, 1.04 and 0.92 along a row. The colour moves on by 3 of 4
                // along the row and by 1 for the same i one row up, so these neighbours differ.
                s.Block(new(-0.3f, -9.2f + row * 1.62f, z), new(0.8f + i * 5 % 3 * 0.12f, 1.52f, length - 0.1f), stones[(i * 3 + row * 5) % 4], 0.14f);
            }
        }

        // Fills the joints from behind: its front is at x = -0.25, while the stones come out to
        // 0.1 or further.
        s.Block(new(-0.5f, 2, 0), new(0.5f, 26, 76), "#7d7068", 0);
        // The top of the floor is at -9.9. The forge ends exactly there and the block of the anvil
        // goes 0.1 below it, so move them along with the floor.
        s.Block(new(6, -10.2f, 0), new(14, 0.6f, 76), "#6d5a4a", 0);
        for (int i = 0; i < 5; i++)
            s.Block(new(1, 9.4f, (i - 2) * 15), new(1.6f, 7.4f, 1.5f), DarkTimber, 0.2f);
        s.Block(new(1.2f, 6.2f, 0), new(1.8f, 1.5f, 76), Timber, 0.2f);

        Forge(s, new(3, -9, 11.5f));
        Anvil(s, new(5, -10, -10.5f));
        // The scale comes first and the shift second, so the shift is in units of the wall and is
        // not multiplied by 4.4. In the other order the window would land at z = -50.6.
        s.Within(Matrix4x4.CreateScale(4.4f) * Matrix4x4.CreateTranslation(0.3f, 1.2f, -11.5f), () => s.Window(Vector3.Zero, 1.1f, 1, flowers: false));

        // Finished shoes on the beam.
        for (int i = 0; i < 5; i++)
        {
            var at = new Vector3(2.5f, 4.5f, 5.6f - i * 2.8f);
            // The peg starts at x = 1.5 inside the beam, whose front is at 2.1, and comes out to
            // 2.7, past the shoe at 2.5.
            s.Rod(at + new Vector3(-1, 1.3f, 0), at + new Vector3(0.2f, 1.1f, 0), 0.12f, Iron, sides: 6);
            s.At(at, 0, () => s.ShoeEmblem(0.95f, i % 2 == 0 ? "#a9b2bf" : "#8b94a2"));
        }
    }

    /// <summary>The washing place of the stable: 12 m of tiled wall and a wet floor.</summary>
    public static void WashRoom(Sculptor s)
    {
        const float Tile = 0.4f;
        // The front of this wall is at x = -0.05 and shows as the grout between the tiles, which
        // come forward to x = 0.
        s.Block(new(-0.1f, 2, 0), new(0.1f, 4.4f, 12), "#9fc2cc", 0);
        for (int row = 0; row < 5; row++)
        {
            for (int i = 0; i < 30; i++)
            {
                // The fifth row is a blue border; below it the sum of column and row gives a
                // chequerboard.
                string colour = row == 4 ? "#3f8fb4" : (i + row) % 2 == 0 ? "#eaf5f6" : "#d3e9ee";
                s.Block(new(-0.03f, row * Tile + 0.2f, (i - 14.5f) * Tile), new(0.06f, Tile - 0.02f, Tile - 0.02f), colour, 0.012f);
            }
        }

        // The planks begin at 2.025, just above the tiles, which end at 5 * 0.4 = 2. Here too 24
        // planks of 0.5 fill the 12 m.
        for (int i = 0; i < 24; i++)
            s.Block(new(-0.03f, 3, (i - 11.5f) * 0.5f), new(0.06f, 1.95f, 0.48f), i % 2 == 0 ? "#f0dfc0" : "#e8d3af", 0.02f);
        for (int row = 0; row < 7; row++)
        {
            // The tops of the floor tiles are at y = 0, so whatever stands in the room starts from
            // 0.
            for (int i = 0; i < 15; i++)
                s.Block(new(0.4f + row * 0.8f, -0.04f, (i - 7) * 0.8f), new(0.78f, 0.08f, 0.78f), (i + row) % 2 == 0 ? "#a9c6cf" : "#bcd5dc", 0.015f);
        }

        s.Window(new(0.02f, 2.75f, -2.3f), 1.2f, 0.9f, flowers: false);
        s.Window(new(0.02f, 2.75f, 2.3f), 1.2f, 0.9f, flowers: false);

        s.Rod(new(0.12f, 0.5f, 0.2f), new(0.12f, 2.9f, 0.2f), 0.035f, Steel, sides: 8);
        s.Rod(new(0.12f, 2.9f, 0.2f), new(0.62f, 2.9f, 0.2f), 0.035f, Steel, sides: 8);
        // The second radius is that of the lower end, so the head widens from 0.05 to 0.17
        // downwards.
        s.Rod(new(0.62f, 2.92f, 0.2f), new(0.62f, 2.8f, 0.2f), 0.05f, Steel, 0.17f, sides: 14);
        s.Ball(new(0.16f, 1.15f, 0.2f), new(0.07f), Red);

        Shelf(s, new(0.16f, 1.95f, 1.15f));
        Towel(s, new(0.12f, 1.9f, -1.1f));
        s.At(new(0.5f, 0, 2.35f), 20, () => Tools.Bucket(s));
        s.Rod(new(0.7f, 0, -2.45f), new(0.7f, 0.62f, -2.45f), 0.3f, Timber, 0.38f, sides: 14);
        // The tub is 0.326 to 0.334 in radius at this height; the hoop is a little wider, or it
        // would vanish in the wood.
        s.Rod(new(0.7f, 0.2f, -2.45f), new(0.7f, 0.26f, -2.45f), 0.34f, Iron, 0.345f, sides: 14);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The suds sit at 0, 0.12 or 0.24 from the middle and grow with the distance. The
            // outermost reach 0.24 + 0.14 = 0.38, just the radius of the rim.
            s.Ball(new(0.7f + 0.24f * cos * (i % 3) / 2, 0.66f, -2.45f + 0.24f * sin * (i % 3) / 2), new(0.1f + 0.02f * (i % 3)), "#d8f1fa", White, detail: 1);
        }
    }

    /// <summary>Lather on a coat; half a ball, 0.4 m wide.</summary>
    public static void Foam(Sculptor s)
    {
        s.Ball(Vector3.Zero, new(0.1f, 0.17f, 0.17f), "#e4f3f9", White, rough: 0.08f, detail: 3);
        for (int i = 0; i < 15; i++)
        {
            // Five rings from 0.055 to 0.163, each with its own size because both values depend on
            // i % 5: ring 2 has the largest bubbles, 0.096.
            float far = 0.055f + i % 5 * 0.027f, size = 0.052f + i * 7 % 5 * 0.011f;
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The further out a bubble is, the lower it sits, from x = 0.067 down to 0.022, so
            // that the bubbles follow the dome.
            s.Ball(new(0.09f - far * 0.42f, far * sin, far * cos), new(size), i % 4 == 1 ? "#cfeaf6" : "#eef8fc", White, detail: 2);
        }
    }

    /// <summary>A splash of mud on a coat.</summary>
    public static void Mud(Sculptor s)
    {
        // The middle is at x = 0, so half of the splash sinks into the coat and only a flat bulge
        // shows.
        s.Ball(Vector3.Zero, new(0.03f, 0.075f, 0.12f), "#4d3a28", "#6b5036", rough: 0.22f, detail: 3);
        s.Ball(new(0, -0.05f, 0.07f), new(0.028f, 0.06f, 0.07f), "#4d3a28", "#6b5036", rough: 0.2f, detail: 3);
        s.Ball(new(0, 0.04f, -0.09f), new(0.026f, 0.05f, 0.06f), "#4d3a28", "#6b5036", rough: 0.2f, detail: 3);
        // These last two lie clear of the three larger balls and read as single drops.
        s.Ball(new(0, 0.1f, 0.1f), new(0.015f, 0.014f, 0.02f), "#4d3a28", "#6b5036", detail: 1);
        s.Ball(new(0, -0.11f, -0.04f), new(0.015f, 0.018f, 0.014f), "#4d3a28", "#6b5036", detail: 1);
    }

    /// <summary>
    /// A heap 1 m across. DirtyStraw uses the same half axes and count, so its straws lie in the
    /// same places and one can stand in for the other.
    /// </summary>
    public static void CleanStraw(Sculptor s) => Straws(s, new(0.5f, 0.19f, 0.5f), 260, s_cleanStraw);

    /// <summary>A flat bed for a foal, 2 m long. Where it lies the straw is pressed and dark.</summary>
    public static void StrawBed(Sculptor s)
    {
        Straws(s, new(0.9f, 0.036f, 0.58f), 560, s_cleanStraw);
        // Smaller but higher than the bed, 0.056 against 0.036, so the dark straw comes through in
        // the middle and the light rim stays free.
        Straws(s, new(0.56f, 0.056f, 0.3f), 150, ["#6e5120", "#86662b", "#997636", "#ad8943"]);
    }

    public static void DirtyStraw(Sculptor s)
    {
        Straws(s, new(0.5f, 0.19f, 0.5f), 260, ["#4f4527", "#6a5d33", "#7c6c3c", "#94824e"]);
        for (int i = 0; i < 6; i++)
        {
            // Three steps of 2.1 come to 6.3, almost a full turn, so ball 3 lies nearly under ball
            // 0 and the six make three lumps.
            var (sin, cos) = MathF.SinCos(i * 2.1f);
            s.Ball(new(0.2f * cos, 0.2f - i % 2 * 0.03f, 0.22f * sin), new(0.075f, 0.06f, 0.07f), "#3f2f1d", "#5d4529", rough: 0.08f, detail: 1);
        }
    }

    /// <summary>Litter or hay to be seen from a few steps away: fewer and longer straws.</summary>
    public static void Litter(Sculptor s, Vector3 half, int count) => Straws(s, half, count, s_cleanStraw, size: 2);

    /// <summary>Straws lie across each other on a heap of these half axes, and at its foot on the floor.</summary>
    private static void Straws(Sculptor s, Vector3 half, int count, string[] shades, float size = 1)
    {
        // The core is a little narrower than the heap, so the straws hide its edge. With a count
        // of 0 it is all that is built.
        s.Ball(Vector3.Zero, half * new Vector3(0.92f, 1, 0.92f), shades[0], shades[1], rough: 0.1f);
        for (int i = 0; i < count; i++)
        {
            // The root spreads the straws evenly over the area. Beyond 1 they lie on the floor: of
            // 260 these are the last 73. Max keeps the root from a negative number there.
            float far = 1.18f * MathF.Sqrt((i + 0.5f) / count), rise = MathF.Sqrt(Math.Max(0, 1 - far * far));
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Five small steps in height keep crossing straws out of one plane.
            var middle = half * new Vector3(far * cos, rise, far * sin) + Vector3.UnitY * (0.008f + i % 5 * 0.004f);
            // Dividing by the half axes gives the normal of the ellipsoid, so none of them may be
            // 0. The floor of 0.25 keeps the normals at the foot from lying flat.
            var up = Vector3.Normalize(new Vector3(far * cos, Math.Max(rise, 0.25f), far * sin) / half);
            var (across, along) = MathF.SinCos(i * 1.7f);
            // Takes away the part along the normal, so that the straw lies on the slope. This is
            // half its length, 0.09 to 0.156 before size.
            var lie = Vector3.Normalize(new Vector3(along, 0, across) - up * Vector3.Dot(new Vector3(along, 0, across), up)) * (0.09f + i % 7 * 0.011f) * size;
            var side = Vector3.Normalize(Vector3.Cross(lie, up)) * 0.009f * size;
            // One triangle, broad at one end and pointed at the other, with a different shade on
            // each side.
            s.Leaf(middle - lie - side, middle - lie + side, middle + lie, up, shades[1 + i % 3], shades[1 + (i + 1) % 3]);
        }
    }

    private static void Forge(Sculptor s, Vector3 at) => s.At(at, 0, () =>
    {
        s.Block(new(0, 1.6f, 0), new(5, 5, 8), "#6b6460", 0.3f);
        s.Block(new(0, 4.3f, 0), new(5.6f, 0.8f, 8.8f), "#8a827b", 0.2f);
        s.Ball(new(0.4f, 4.6f, 0), new(1.9f, 0.7f, 3), "#d9431c", "#ffb02e", rough: 0.14f, detail: 3);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Coals lie at 0, 1, 2 or 3 thirds of the way to the edge of the fire; every third is
            // burnt out and dark.
            s.Ball(new(0.4f + 1.6f * cos * (i % 4) / 3, 5.1f, 2.6f * sin * (i % 4) / 3), new(0.36f), i % 3 == 0 ? "#ffe27a" : i % 3 == 1 ? "#ff8a2a" : "#43332d", rough: 0.15f, detail: 1);
        }

        s.Plate([new(10.2f, -4.6f), new(13.4f, -2), new(13.4f, 2), new(10.2f, 4.6f)], -2, 2.4f, "#5c5552", 0.2f);
        // Begins at 13, while the hood ends at 13.4, so no gap shows between them.
        s.Block(new(0, 17, 0), new(3.6f, 8, 4.2f), "#5c5552", 0.2f);
    });

    private static void Anvil(Sculptor s, Vector3 at) => s.At(at, 0, () =>
    {
        s.Rod(Vector3.Zero, new(0, 4.2f, 0), 2.1f, DarkTimber, 1.9f, sides: 16);
        // Wider than the block of wood at this height, which is about 1.94, so the hoop stands out
        // by 0.1.
        s.Rod(new(0, 3.2f, 0), new(0, 3.6f, 0), 2.06f, Iron, 2.03f, sides: 16);
        s.Block(new(0, 4.7f, 0), new(2.2f, 1, 3), "#4a505c", 0.2f);
        s.Block(new(0, 5.7f, 0), new(1.2f, 1.2f, 1.7f), "#4a505c", 0.2f);
        s.Block(new(0, 6.8f, -0.3f), new(1.7f, 1.1f, 3.8f), "#666d7b", 0.16f);
        // The horn starts 0.1 inside the head, which ends at z = 1.6, and runs to a point.
        s.Rod(new(0, 6.85f, 1.5f), new(0, 7.1f, 4), 0.62f, "#666d7b", 0.06f, sides: 12);
    });

    private static void Shelf(Sculptor s, Vector3 at) => s.At(at, 0, () =>
    {
        s.Block(Vector3.Zero, new(0.26f, 0.05f, 1), Timber);
        string[] colours = [Pink, "#7fc4a0", Yellow, Blue];
        for (int i = 0; i < colours.Length; i++)
        {
            // The spacing is centred for four bottles. A fifth would stand at z = 0.6, past the
            // end of the board at 0.5.
            float z = -0.36f + i * 0.24f, high = 0.2f + i % 2 * 0.07f;
            s.Rod(new(0, 0.02f, z), new(0, high, z), 0.065f, colours[i], sides: 10);
            s.Rod(new(0, high, z), new(0, high + 0.06f, z), 0.03f, White, sides: 8);
        }
    });

    private static void Towel(Sculptor s, Vector3 at) => s.At(at, 0, () =>
    {
        s.Rod(new(0, 0, -0.42f), new(0, 0, 0.42f), 0.025f, Steel, sides: 8);
        // Reaches up to 0.03, just over the top of the rail at 0.025, so the towel seems to hang
        // over it.
        s.Block(new(0.02f, -0.3f, 0), new(0.06f, 0.66f, 0.62f), "#f6a8ba", 0.025f);
        foreach (float y in new[] { -0.46f, -0.54f })
            s.Block(new(0.025f, y, 0), new(0.065f, 0.035f, 0.63f), White, 0.01f);
    });
}
