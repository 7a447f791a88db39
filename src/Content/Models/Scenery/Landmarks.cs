/*
 * Builds large, simple landmarks from blocks, rods, balls and hipped roofs, added to the Sculptor
 * that is passed in. Height is y, fronts look along x and long buildings stretch along z. The
 * public methods set the measures, and shared helpers such as Tower, PointedTower, Pavilion, Cone
 * and Mound turn them into shapes. Parts are joined by plain numbers, with one often starting at
 * or inside the top of the part below, so a changed height has to be carried on to what stands on
 * it. Rows of towers take their variety from remainders, so they come out the same at each call.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Great buildings and mountains by which one knows a country from afar. They face x and are seen from 200 m or more.</summary>
public static class Landmarks
{
    private const string OldStone = "#d9c8a4";

    /// <summary>
    /// The steps rise 4.8 and draw in 4 on each side, from 74 wide to 18, and end at 38.4, where
    /// the temple stands. The stairs take their angle from the same 4.8 and 4, about 50 degrees,
    /// turned so that the x end goes down. Their length of 50 then covers heights 0.4 to 38.8. New
    /// step sizes need a new angle, length and middle.
    /// </summary>
    public static void StepPyramid(Sculptor s)
    {
        const int Steps = 8;
        for (int i = 0; i < Steps; i++)
            s.Block(new(0, 2.4f + i * 4.8f, 0), new(74 - i * 8, 4.8f, 74 - i * 8), i % 2 == 0 ? "#d3b587" : "#c4a376", 0.2f);
        s.Block(new(0, Steps * 4.8f + 3.5f, 0), new(12, 7, 14), "#cdae80");
        // The door reaches from x 5.9 to 6.3, across the temple's wall at 6, so it stands out and
        // is seen.
        s.Block(new(6.1f, Steps * 4.8f + 2.6f, 0), new(0.4f, 5, 4), Dark);
        s.Block(new(0, Steps * 4.8f + 7.4f, 0), new(14, 1.2f, 16), "#b9966a");
        // The stairs lean on the steps.
        s.Within(Matrix4x4.CreateRotationZ(-MathF.Atan2(4.8f, 4)) * Matrix4x4.CreateTranslation(23.5f, 19.6f, 0), () =>
            s.Block(Vector3.Zero, new(50, 1.6f, 11), "#e6d0a4"));
    }

    /// <summary>Towers of a great city around one that ends in a spire.</summary>
    public static void Skyline(Sculptor s)
    {
        string[] walls = ["#c9d3da", "#d8c6b2", "#a9bccb", "#c8a58c", "#b6c3c4"];
        for (int i = 0; i < 15; i++)
        {
            // The remainders vary the towers without chance: widths go 12, 14.5, 17, 19.5 and
            // start again, and heights lie between 34 and 98.
            float width = 12 + i * 5 % 4 * 2.5f, height = 34 + i * 7 % 9 * 8;
            // The minus belongs to i, and a remainder keeps the sign of its left side: i 1 gives
            // −3 % 4 = −3 and x −48, then come −32, −16 and 0. So the rows go back from x 0, not
            // forward.
            Tower(s, new(-i * 3 % 4 * 16, 0, -105 + i * 15), width, height, walls[i % walls.Length]);
        }

        // The middle tower is stacked by hand: 78, then 22 to 100, then 12 to 112, where the spire
        // starts.
        Tower(s, new(10, 0, 6), 22, 78, "#cfc4b4");
        Tower(s, new(10, 78, 6), 16, 22, "#cfc4b4");
        Tower(s, new(10, 100, 6), 10, 12, "#bfb4a6");
        s.Rod(new(10, 112, 6), new(10, 140, 6), 2.2f, Steel, 0.2f, sides: 6);
    }

    /// <summary>Slim towers, close together, in the pale colours of a harbour town.</summary>
    public static void HarbourTowers(Sculptor s)
    {
        string[] walls = ["#e3d6cc", "#c6d6d6", "#e0c2b4", "#cfd0dc", "#dcdcc4", "#b7cdda"];
        // The 26 towers are 9 apart, in five rows from x 0 back to −44. As 11 and 13 have no
        // common factor, i * 11 % 13 gives thirteen different heights, 42 to 106.8, before they
        // repeat.
        for (int i = 0; i < 26; i++)
            Tower(s, new(-i * 3 % 5 * 11, 0, -112 + i * 9), 7.5f, 42 + i * 11 % 13 * 5.4f, walls[i % walls.Length]);
        Tower(s, new(14, 0, -30), 13, 118, "#9dbdcd");
        s.Rod(new(14, 118, -30), new(14, 134, -30), 4, "#dfe9ee", 0.3f, sides: 4);
        Tower(s, new(16, 0, 44), 14, 98, "#b9cdd2");
        s.Rod(new(16, 98, 44), new(16, 110, 44), 7, "#e6eef0", 5, sides: 8);
    }

    /// <summary>Four legs that meet in a slender tip.</summary>
    public static void IronTower(Sculptor s)
    {
        const string Metal = "#8d7259";
        (float Height, float Half)[] form = [(0, 17), (14, 12.5f), (30, 8), (55, 4), (85, 2), (108, 1.1f)];
        // Each pass joins one row of the form to the next, hence the Length - 1. Rows must go
        // upwards; another row means another section, and the thickness below loses 0.45 for each.
        for (int i = 0; i < form.Length - 1; i++)
        {
            var (low, wide) = form[i];
            var (high, narrow) = form[i + 1];
            float thick = 2.6f - i * 0.45f;
            for (int corner = 0; corner < 4; corner++)
            {
                // Corner wraps round, so corner + 1 also works for the last side, which joins
                // corner 3 to corner 0.
                var (a, b) = (Corner(corner), Corner(corner + 1));
                // Corner gives ±1 in x and z, so multiplying by the half width puts the leg on the
                // square's corner at that height. The next two rods cross on the side between a
                // and b.
                s.Rod(a * wide + Vector3.UnitY * low, a * narrow + Vector3.UnitY * high, thick, Metal, thick * 0.8f, sides: 4);
                s.Rod(a * wide + Vector3.UnitY * low, b * narrow + Vector3.UnitY * high, thick * 0.35f, Metal, sides: 3);
                s.Rod(b * wide + Vector3.UnitY * low, a * narrow + Vector3.UnitY * high, thick * 0.35f, Metal, sides: 3);
            }
        }

        // These platforms lie 1 m above a row of the form and are wider than the tower there: at
        // 15 the legs are about 12.2 from the middle, against 13.5.
        foreach (var (height, half) in new[] { (15f, 13.5f), (31f, 8.8f), (86f, 2.8f) })
            s.Block(new(0, height, 0), new(half * 2, 2, half * 2), "#a3876a");
        s.Rod(new(0, 108, 0), new(0, 122, 0), 0.7f, Metal, 0.15f, sides: 4);
    }

    /// <summary>White walls under steep slate roofs, a round tower at each corner.</summary>
    public static void Chateau(Sculptor s)
    {
        s.Block(new(0, 7, 0), new(18, 14, 58), "#efe6d2");
        // Hip takes half sizes, unlike Block: 9.8 and 30 over walls of 18 by 58 leave eaves of 0.8
        // and 1.
        s.Hip(new(0, 14, 0), new(9.8f, 30), new(0.6f, 24), 10, Slate);
        s.Block(new(3, 10, 0), new(16, 20, 15), "#f4ecda");
        s.Hip(new(3, 20, 0), new(8.8f, 8.3f), new(2.5f, 2), 13, Slate);
        foreach (float z in new[] { -30f, -16f, 16f, 30f })
            PointedTower(s, new(6, 0, z), 4.6f, 19, 13, "#efe6d2", Slate);
        // The level is part of the loop's condition, so at any level but 0 the loop ends before
        // the first window.
        for (int i = 0; i < 13 && s.Level == 0; i++)
        {
            // Windows 5 to 7, at z −4, 0 and 4, lie on the middle block, whose front is at x 11;
            // the others lie on the wings at 9. The extra 0.1 keeps them in front of the wall.
            foreach (float y in new[] { 4f, 10f })
                s.Block(new(i is > 4 and < 8 ? 11.1f : 9.1f, y, i * 4 - 24), new(0.3f, 3.2f, 1.5f), "#7189a0");
        }
    }

    /// <summary>A castle on a wooded rock.</summary>
    public static void HillCastle(Sculptor s)
    {
        Mound(s, 44, 36, "#4c7f5c", "#5e9166");
        // The rock's top is at 36, so a base at 34 sinks the castle into it. The towers go 4 lower
        // still, because the rock falls away from its middle.
        s.At(new(0, 34, 0), 0, () =>
        {
            s.Block(new(0, 8, 0), new(16, 18, 30), "#efe9de");
            s.Block(new(0, 17.5f, 0), new(17, 2, 31), "#d9d0c0");
            s.Hip(new(0, 18, 0), new(8.5f, 15.5f), new(0.4f, 12), 10, BlueRoof);
            PointedTower(s, new(6, -4, -17), 4, 30, 16, "#f2ece2", BlueRoof);
            PointedTower(s, new(-3, -4, 16), 5, 40, 20, "#f2ece2", BlueRoof);
            PointedTower(s, new(8, -4, 9), 3, 22, 12, "#e8e0d2", BlueRoof);
            PointedTower(s, new(7, -4, -6), 2.4f, 26, 10, "#e8e0d2", BlueRoof);
        });
    }

    /// <summary>A tall bell tower with a clock on each side, beside a long hall of pale stone.</summary>
    public static void ClockTower(Sculptor s)
    {
        const string Gold = "#cfb27a";
        s.Block(new(0, 26, 0), new(12, 52, 12), Gold);
        for (int i = 0; i < 4; i++)
        {
            s.Block(Corner(i) * 6 + Vector3.UnitY * 33, new(2, 66, 2), "#dcc391");
            s.Rod(Corner(i) * 6 + Vector3.UnitY * 66, Corner(i) * 6 + Vector3.UnitY * 72, 1.3f, "#dcc391", 0.1f, sides: 4);
        }

        s.Block(new(0, 58, 0), new(13.4f, 14, 13.4f), "#dcc391");
        // The same face is drawn for four directions; 6.7 is half of the clock block's 13.4, so it
        // starts on the wall.
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
        {
            var face = way * 6.7f + Vector3.UnitY * 58;
            s.Rod(face, face + way * 0.5f, 5.2f, "#6b5a44", sides: 20);
            // The dial comes 0.8 out and the darker disc 0.5, so the wider disc shows as a ring.
            // The hands lie 1 m out, in front of both.
            s.Rod(face, face + way * 0.8f, 4.5f, "#fbf6e6", sides: 20);
            // Swapping x and z gives a level direction at right angles to way, as way lies along
            // one axis: (1, 0, 0) becomes (0, 0, 1).
            var across = new Vector3(way.Z, 0, way.X);
            s.Rod(face + way, face + way + Vector3.UnitY * 3.6f, 0.35f, Dark, sides: 4);
            s.Rod(face + way, face + way + across * 2.4f + Vector3.UnitY * 0.8f, 0.35f, Dark, sides: 4);
        }

        // The lower roof narrows to 3.4 at 65 + 11 = 76, which is just the foot and half width of
        // the steeper one above.
        s.Hip(new(0, 65, 0), new(7), new(3.4f), 11, Slate);
        s.Hip(new(0, 76, 0), new(3.4f), new(0.1f), 17, Slate);
        // The hall is centred at 44 and 76 long, so it begins at z 6, against the tower's side,
        // and ends at 82 with the last buttress.
        s.Block(new(-4, 11, 44), new(22, 22, 76), "#d6bd8b");
        for (int i = 0; i < 9; i++)
            s.Rod(new(8, 0, 10 + i * 9), new(8, 29, 10 + i * 9), 1.4f, "#e0c998", 0.2f, sides: 4);
        s.Hip(new(-4, 22, 44), new(11, 38), new(0.5f, 34), 8, Slate);
    }

    /// <summary>A slim tower with a round head, on a green hill over the town.</summary>
    public static void HillTower(Sculptor s)
    {
        Mound(s, 70, 46, "#55885a", "#6fa069");
        // Starts at 42, 4 below the hill's top, so no gap shows at the foot.
        s.Rod(new(0, 42, 0), new(0, 84, 0), 3.2f, "#dfe3e6", 2.2f, sides: 12);
        s.Rod(new(0, 78, 0), new(0, 84, 0), 4, "#cfd5da", 8, sides: 14);
        s.Rod(new(0, 84, 0), new(0, 90, 0), 8, "#8fa9bb", 7.4f, sides: 14);
        s.Rod(new(0, 90, 0), new(0, 93, 0), 8, "#eef1f3", 5, sides: 14);
        // Four pieces of 8 m go from 93 to 125, each 0.25 thinner than the one below.
        for (int i = 0; i < 4; i++)
            s.Rod(new(0, 93 + i * 8, 0), new(0, 101 + i * 8, 0), 1.3f - i * 0.25f, i % 2 == 0 ? White : Red, sides: 6);
    }

    /// <summary>The slimmest and highest of towers, over a lakeside town.</summary>
    public static void NeedleTower(Sculptor s)
    {
        const string Concrete = "#d9dcdb";
        string[] walls = ["#b9c8d2", "#d5cdbf", "#a7bac6", "#c9b7a4"];
        // As in Skyline, the remainder of a negative number sends the rows back, to x −39 at most.
        // Widths are 11, 15 and 13 in turn, and heights 22 to 57, well under the needle.
        for (int i = 0; i < 11; i++)
            Tower(s, new(-i * 3 % 4 * 13, 0, -80 + i * 16), 11 + i * 5 % 3 * 2, 22 + i * 7 % 6 * 7, walls[i % walls.Length]);
        for (int i = 0; i < 3; i++)
        {
            // Three legs, 120 degrees apart around the shaft at x 18, lean in from 7 m out to 1 m
            // at a height of 92.
            float turn = i * MathF.Tau / 3;
            s.Rod(new(18 + MathF.Cos(turn) * 7, 0, MathF.Sin(turn) * 7), new(18 + MathF.Cos(turn), 92, MathF.Sin(turn)), 2.4f, Concrete, 1.4f, sides: 5);
        }

        s.Rod(new(18, 0, 0), new(18, 118, 0), 5, Concrete, 1.8f, sides: 8);
        s.Rod(new(18, 91, 0), new(18, 95, 0), 5, "#f4f6f6", 9.5f, sides: 16);
        s.Rod(new(18, 95, 0), new(18, 99, 0), 9.5f, "#5f7c90", 9, sides: 16);
        s.Rod(new(18, 99, 0), new(18, 102, 0), 9.5f, "#f4f6f6", 5, sides: 16);
        s.Rod(new(18, 117, 0), new(18, 120, 0), 3.6f, "#5f7c90", 3, sides: 12);
        for (int i = 0; i < 4; i++)
            s.Rod(new(18, 120 + i * 7, 0), new(18, 127 + i * 7, 0), 1.4f - i * 0.28f, i % 2 == 0 ? White : Red, sides: 6);
    }

    /// <summary>A palace gate: red pillars on a stone base, two roofs with lifted corners.</summary>
    public static void PalaceGate(Sculptor s)
    {
        s.Block(new(0, 4, 0), new(16, 8, 46), "#cfc7b8");
        foreach (float z in new[] { -10f, 0f, 10f })
            s.Block(new(8, 3, z), new(0.4f, 6, 4.6f), Dark);
        Pavilion(s, new(0, 8, 0), 12, 36, 6, "#4d5f66");
        // A pavilion with its roofs is 1.78 times its height, so the lower one ends near 18.7.
        // Starting at 17.5 sets this one into that roof.
        Pavilion(s, new(0, 17.5f, 0), 9, 29, 5, "#4d5f66");
    }

    /// <summary>A temple tower of five roofs.</summary>
    public static void Pagoda(Sculptor s)
    {
        // A storey with its roofs is about 8.2 high but the next starts after 7.4, so each sits in
        // the roof below it. Sides shrink from 11 to 5.8.
        for (int i = 0; i < 5; i++)
            Pavilion(s, new(0, i * 7.4f, 0), 11 - i * 1.3f, 11 - i * 1.3f, 4.6f, "#59616b");
        s.Rod(new(0, 39, 0), new(0, 52, 0), 0.5f, "#c9a24c", 0.15f, sides: 6);
    }

    /// <summary>One lonely mountain, even on all sides, with a white cap.</summary>
    public static void SnowCone(Sculptor s) => Cone(s, 150, "#6f87a6", "#8095b0", "#f8fbff");

    /// <summary>
    /// Shares Cone with SnowCone, so it too is capped from 0.6 of its height, here 72, and has the
    /// tongues of snow; size and colours differ.
    /// </summary>
    public static void Volcano(Sculptor s) => Cone(s, 120, "#a58272", "#8d7480", "#f2f4f8");

    /// <summary>A red rock, alone on the plain.</summary>
    public static void RedRock(Sculptor s)
    {
        // Balls take half sizes from their middle, and these middles are at or below the ground,
        // so about the upper half shows. The three overlap along z into one long ridge.
        s.Ball(new(-10, 0, 0), new(42, 41, 112), "#a94f32", "#d9764a", rough: 0.035f, detail: 3);
        s.Ball(new(-6, -2, 66), new(36, 32, 56), "#a94f32", "#cf6c43", rough: 0.05f, detail: 3);
        s.Ball(new(-4, -2, -70), new(36, 34, 50), "#a94f32", "#cf6c43", rough: 0.05f, detail: 3);
    }

    /// <summary>A white needle of stone.</summary>
    public static void Obelisk(Sculptor s)
    {
        s.Block(new(0, 1.5f, 0), new(14, 3, 14), OldStone);
        s.Rod(new(0, 2, 0), new(0, 64, 0), 6, "#f3efe6", 4.2f, sides: 4);
        s.Rod(new(0, 64, 0), new(0, 70, 0), 4.2f, "#f3efe6", 0.2f, sides: 4);
    }

    /// <summary>One steep dome of rock over the bay.</summary>
    public static void SugarDome(Sculptor s)
    {
        // The middle lies at −6, so the peak is at 104 - 6 = 98. The next three reach 72, 42 and
        // 30.
        s.Ball(new(0, -6, -6), new(44, 104, 46), "#5f8a62", "#a39c92", rough: 0.05f, detail: 3);
        s.Ball(new(4, -6, 18), new(42, 78, 44), "#55895c", "#8f9a84", rough: 0.05f, detail: 3);
        s.Ball(new(6, -4, 62), new(36, 46, 52), "#4c9157", "#7da370", rough: 0.05f, detail: 3);
        s.Ball(new(0, -4, -66), new(34, 34, 50), "#4c9157", "#6f9f68", rough: 0.05f, detail: 3);
    }

    /// <summary>White shells beside each other, like sails before the wind.</summary>
    public static void Shells(Sculptor s)
    {
        s.Block(new(0, 3, 0), new(34, 6, 96), "#c9a793");
        foreach (var (z, size) in new[] { (-36f, 19f), (-18f, 28f), (3f, 34f), (24f, 25f), (39f, 16f) })
        {
            // The shell is tilted first, about 29 degrees towards z, and then moved; in the other
            // order its place would swing round too. Its middle is at 5, inside the base that ends
            // at 6, which hides the cut.
            s.Within(Matrix4x4.CreateRotationX(0.5f) * Matrix4x4.CreateTranslation(0, 5, z), () =>
                s.Ball(Vector3.Zero, new(size * 0.42f, size, size * 0.34f), "#efeae0", "#ffffff", detail: 3));
        }
    }

    private static void Tower(Sculptor s, Vector3 foot, float width, float height, string wall)
    {
        s.Block(foot + Vector3.UnitY * height / 2, new(width, height, width), wall);
        // Bands of windows come every 5 m from 4 and stop short of the top: a height of 12 gets
        // them at 4 and 9. They are 0.3 wider than the wall, so they stand 0.15 out on each side.
        for (float floor = 4; floor < height - 2; floor += 5)
            s.Block(foot + Vector3.UnitY * floor, new(width + 0.3f, 2, width + 0.3f), "#7c97ab", 0);
    }

    private static void PointedTower(Sculptor s, Vector3 foot, float radius, float height, float tip, string wall, string roof)
    {
        // Height is that of the wall alone; the tip is added to it, and the roof's foot is a
        // quarter wider to make eaves.
        s.Rod(foot, foot + Vector3.UnitY * height, radius, wall, sides: 12);
        s.Rod(foot + Vector3.UnitY * height, foot + Vector3.UnitY * (height + tip), radius * 1.25f, roof, 0.1f, sides: 12);
    }

    /// <summary>Red pillars under a tiled roof whose corners rise.</summary>
    public static void Pavilion(Sculptor s, Vector3 foot, float depth, float width, float height, string tiles)
    {
        s.At(foot, 0, () =>
        {
            s.Block(new(0, height / 2, 0), new(depth * 0.86f, height, width * 0.9f), "#e9dcc2");
            // The gap is a seventh of the width but at least 2.5, so narrow pavilions are not
            // crowded: a width of 11 puts pillars at −5, −2.5, 0, 2.5 and 5. They stand along the
            // x front.
            for (float z = -width / 2 + 0.5f; z <= width / 2; z += Math.Max(2.5f, width / 7))
                s.Rod(new(depth / 2, 0, z), new(depth / 2, height, z), 0.05f * height, "#b5473a", sides: 6);
            s.Block(new(0, height - 0.1f * height, 0), new(depth * 1.05f, height * 0.16f, width * 1.02f), "#3f8a72");
            float eaves = height * 0.55f;
            // Two slopes, the lower one flatter: from afar that is a curve.
            s.Hip(new(0, height, 0), new(depth / 2 + eaves, width / 2 + eaves), new(depth / 2 - 0.1f * depth, width / 2 - 0.1f * depth), height * 0.28f, tiles);
            // Its foot repeats the lower roof's top, height * 1.28 and half sizes of 0.4 depth and
            // width / 2 - 0.1 depth, so the slopes meet without a step.
            s.Hip(new(0, height * 1.28f, 0), new(depth * 0.4f, width / 2 - 0.1f * depth), new(0.06f * depth, width / 2 - 0.3f * depth), height * 0.5f, tiles);
            foreach (float x in new[] { -1f, 1f })
            {
                foreach (float z in new[] { -1f, 1f })
                {
                    var corner = new Vector3(x * (depth / 2 + eaves), height, z * (width / 2 + eaves));
                    // Starts inside the eaves' corner at 0.1 of the height above it and climbs to
                    // 0.17 at the corner itself, which makes the corner seem to lift.
                    s.Rod(corner * new Vector3(0.75f, 1, 0.9f) + Vector3.UnitY * height * 0.1f, corner + Vector3.UnitY * height * 0.17f, height * 0.06f, tiles, height * 0.03f, sides: 4);
                }
            }
        });
    }

    private static void Cone(Sculptor s, float height, string foot, string flank, string snow)
    {
        (float Up, float Wide)[] form = [(-0.02f, 1.6f), (0.14f, 1.1f), (0.34f, 0.72f), (0.6f, 0.4f), (0.84f, 0.2f), (1, 0.11f)];
        // One paint for each section, so one fewer than the rows of the form. Snow starts with the
        // fourth section, at 0.6 of the height.
        string[] paints = [foot, flank, flank, snow, snow];
        for (int i = 0; i < form.Length - 1; i++)
            s.Rod(new(0, height * form[i].Up, 0), new(0, height * form[i + 1].Up, 0), height * form[i].Wide, paints[i], height * form[i + 1].Wide, sides: 26);
        // Tongues of snow run down between the ribs.
        for (int i = 0; i < 13; i++)
        {
            // The remainder gives the tongues four lengths in turn, ending at 0.42, 0.47, 0.52 and
            // 0.57 of the height, so the snow has a ragged edge.
            float turn = i * MathF.Tau / 13, low = 0.42f + 0.05f * (i * 5 % 4);
            var outward = new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn));
            // The 1.2 follows the flank, which widens by 0.32 over a drop of 0.26. The tongue's
            // middle line thus runs a little under the surface, and as the rod thins it sinks into
            // the slope.
            s.Rod(outward * height * 0.36f + Vector3.UnitY * height * 0.6f, outward * height * (0.69f - (low - 0.34f) * 1.2f) + Vector3.UnitY * height * low, height * 0.06f, snow, height * 0.008f, sides: 5);
        }
    }

    /// <summary>
    /// The middle is 0.2 of the height below ground and the half height 1.2 times it, so the top
    /// comes out at just height. Along z it is a quarter longer.
    /// </summary>
    private static void Mound(Sculptor s, float radius, float height, string shade, string light) =>
        s.Ball(new(0, -height * 0.2f, 0), new(radius, height * 1.2f, radius * 1.25f), shade, light, rough: 0.05f, detail: 3);

    /// <summary>
    /// Goes round the square as (1, 1), (−1, 1), (−1, −1), (1, −1), so neighbours share a side. It
    /// wraps after 3 but needs i of 0 or more, since −1 % 4 stays −1.
    /// </summary>
    private static Vector3 Corner(int i) => new(i % 4 is 0 or 3 ? 1 : -1, 0, i % 4 < 2 ? 1 : -1);
}
