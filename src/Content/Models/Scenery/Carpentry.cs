/*
 * Adds parts of buildings to a sculptor as extension methods, from whole houses down to doors,
 * signs and painted digits. House sets up walls and gable ends and then calls Roof; the other
 * parts are put on afterwards by the caller, at a place on or just before the front wall. Parts
 * are layered along x, each a few centimetres further out than the one behind, so that both stay
 * visible. At and Within run the given action in a moved or turned frame, so coordinates inside
 * them are local. Higher values of Level leave out small pieces.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>What buildings are put together from. Fronts look along x; width runs along z.</summary>
public static class Carpentry
{
    /// <summary>Four walls on a stone foot, timber at the corners, and a gabled roof whose ridge runs along the width.</summary>
    public static void House(this Sculptor s, float depth, float width, float height, float rise, string wall, string roof)
    {
        s.Block(new(0, height / 2, 0), new(depth, height, width), wall);
        // The foot stands out 0.08 beyond the walls on each side and reaches 0.05 below the
        // ground, so no gap shows under it.
        if (s.Level < 2)
            s.Block(new(0, 0.12f, 0), new(depth + 0.16f, 0.34f, width + 0.16f), Stone);
        // An empty array skips the timber from level 2 on without another branch around the loop.
        foreach (float x in s.Level < 2 ? [-depth / 2, depth / 2] : Array.Empty<float>())
        {
            foreach (float z in new[] { -width / 2, width / 2 })
                s.Block(new(x, height / 2, z), new(0.2f, height, 0.2f), Timber, 0.04f);
            s.Block(new(x, height - 0.08f, 0), new(0.16f, 0.18f, width), Timber);
        }

        foreach (float side in new[] { -1f, 1f })
        {
            // A plate's points are given as height and z, so it faces along x; the quarter turn
            // makes it close the end of the house.
            s.At(new(0, height, side * width / 2), -90, () =>
            {
                // The feet reach 0.05 down into the wall and the tip stays 0.05 under the ridge,
                // so the gable neither leaves a slit nor pokes through the roof.
                s.Plate([new(-0.05f, -depth / 2), new(rise - 0.05f, 0), new(-0.05f, depth / 2)], -0.05f, 0.05f, wall);
                // Both gables are turned the same way, so the sign of side is needed to push the
                // beam outwards at either end.
                if (s.Level < 2)
                    s.Block(new(0.07f * side, 0.05f, 0), new(0.1f, 0.16f, depth), Timber);
            });
        }

        s.Roof(new(0, height, 0), depth, width, rise, roof);
    }

    /// <summary>Two slopes of overlapping rows of tiles that stand out over the walls.</summary>
    public static void Roof(this Sculptor s, Vector3 place, float depth, float width, float rise, string colour)
    {
        const float Overhang = 0.45f;
        // The slope is measured from ridge to wall and the overhang added along it. A depth of 4.4
        // and a rise of 2.1 give a run of 2.2 and a length of 3.04 + 0.45 = 3.49, which makes six
        // rows at level 0.
        float run = depth / 2, slope = MathF.Atan2(rise, run), length = MathF.Sqrt(run * run + rise * rise) + Overhang;
        int rows = s.Level == 0 ? Math.Max(3, (int)(length / 0.55f)) : 1;
        foreach (float side in new[] { -1f, 1f })
        {
            // The tilt must come before the half turn, so that local x runs from the ridge down to
            // the eaves on either side.
            var lean = Matrix4x4.CreateRotationZ(-slope) * Matrix4x4.CreateRotationY(side > 0 ? 0 : MathF.PI);
            s.Within(lean * Matrix4x4.CreateTranslation(place + new Vector3(0, rise, 0)), () =>
            {
                for (int i = 0; i < rows; i++)
                {
                    float from = length * i / rows, to = length * (i + 1) / rows;
                    // Each row is 0.09 longer than its share and tipped by 0.05 radians about its
                    // own middle, which lifts its lower edge over the top of the next row.
                    s.Within(Matrix4x4.CreateRotationZ(0.05f) * Matrix4x4.CreateTranslation((from + to) / 2, 0.09f, 0), () =>
                        s.Block(Vector3.Zero, new(to - from + 0.09f, 0.11f, width + 0.8f), colour, 0.04f));
                }

                foreach (float end in new[] { -1f, 1f })
                    s.Block(new(length / 2, 0.02f, end * (width / 2 + 0.38f)), new(length, 0.2f, 0.1f), White, 0.02f);
            });
        }

        // The ridge pole covers the seam where the two slopes meet, and ends 0.02 beyond the
        // tiles.
        s.Rod(place + new Vector3(0, rise + 0.14f, -width / 2 - 0.42f), place + new Vector3(0, rise + 0.14f, width / 2 + 0.42f), 0.13f, colour);
    }

    /// <summary>A small roof of its own over a door or window; the place is the middle of its foot.</summary>
    public static void Gable(this Sculptor s, Vector3 place, float width, float rise, string roof)
    {
        s.At(place, 0, () =>
        {
            s.Plate([new(0, -width / 2), new(rise, 0), new(0, width / 2)], 0, 0.2f, White);
            foreach (float side in new[] { -1f, 1f })
            {
                // Half the width is the run here. The piece is centred halfway up its slope, and
                // the extra 0.2 lets the two sides meet at the top and hang over at the foot.
                float slope = MathF.Atan2(rise, width / 2), length = MathF.Sqrt(rise * rise + width * width / 4) + 0.2f;
                s.Within(Matrix4x4.CreateRotationX(side * slope) * Matrix4x4.CreateTranslation(0.1f, rise / 2 + 0.06f, side * width / 4), () =>
                    s.Block(Vector3.Zero, new(0.6f, 0.12f, length), roof, 0.04f));
            }
        });
    }

    /// <summary>A closed door of planks in a white frame; the place is the middle of its sill, just in front of the wall.</summary>
    public static void Door(this Sculptor s, Vector3 sill, float width, float height, string colour)
    {
        // The frame is one solid board behind the leaf; being 0.24 wider and 0.1 taller, it shows
        // as a rim of 0.12 at the sides and 0.1 above.
        s.Block(sill + new Vector3(0, height / 2 + 0.05f, 0), new(0.1f, height + 0.1f, width + 0.24f), White);
        s.Block(sill + new Vector3(0.05f, height / 2, 0), new(0.08f, height, width), colour);
        if (s.Level > 0)
            return;
        foreach (float y in new[] { 0.16f, 0.84f })
            s.Block(sill + new Vector3(0.1f, height * y, 0), new(0.05f, 0.14f, width * 0.94f), White, 0.015f);
        s.Ball(sill + new Vector3(0.14f, height * 0.47f, width * 0.36f), new(0.045f), Yellow, detail: 1);
    }

    /// <summary>A stall door whose upper half stands open, so that a horse can look out.</summary>
    public static void StallDoor(this Sculptor s, Vector3 sill, string colour)
    {
        const float Width = 1.5f, Height = 2.35f, Lower = 1.15f;
        s.Block(sill + new Vector3(0, Height / 2 + 0.05f, 0), new(0.1f, Height + 0.12f, Width + 0.26f), White);
        // The dark board stands for the inside of the stall. It comes 0.01 in front of the frame's
        // board, which would otherwise hide it, and the lower leaf then covers its lower part.
        s.Block(sill + new Vector3(0.035f, Height / 2, 0), new(0.05f, Height, Width), Dark, 0.01f);
        s.Block(sill + new Vector3(0.09f, Lower / 2, 0), new(0.09f, Lower, Width), colour);
        if (s.Level > 0)
            return;
        s.Block(sill + new Vector3(0.14f, Lower - 0.1f, 0), new(0.05f, 0.13f, Width), White, 0.015f);
        s.Block(sill + new Vector3(0.14f, 0.12f, 0), new(0.05f, 0.13f, Width), White, 0.015f);
        // At 0.6 radians the brace spans heights of about 0.14 to 1.01 above the sill, from one
        // cross board to the other.
        s.Within(Matrix4x4.CreateRotationX(0.6f) * Matrix4x4.CreateTranslation(sill + new Vector3(0.14f, Lower / 2, 0)), () =>
            s.Block(Vector3.Zero, new(0.04f, 0.11f, Width * 1.02f), White, 0.015f));
        // The open upper half, folded back against the wall.
        s.Block(sill + new Vector3(0.06f, Lower + 0.6f, Width / 2 + 0.52f), new(0.07f, 1.12f, 0.72f), colour);
    }

    public static void Window(this Sculptor s, Vector3 middle, float width = 0.9f, float height = 0.9f, bool flowers = true)
    {
        s.Block(middle, new(0.1f, height + 0.2f, width + 0.2f), White);
        // The glass comes 0.02 in front of the frame's board, leaving a white rim of 0.1 all
        // round.
        s.Block(middle + new Vector3(0.04f, 0, 0), new(0.06f, height, width), Glass, 0.01f);
        if (s.Level > 0)
            return;
        s.Block(middle + new Vector3(0.07f, 0, 0), new(0.05f, height, 0.05f), White, 0.01f);
        s.Block(middle + new Vector3(0.07f, 0, 0), new(0.05f, 0.05f, width), White, 0.01f);
        if (!flowers)
            return;
        s.Block(middle + new Vector3(0.14f, -height / 2 - 0.14f, 0), new(0.26f, 0.16f, width + 0.2f), DarkTimber);
        // (i - 1.5) / 3.6 centres the four plants: at a width of 0.9 they stand at -0.375, -0.125,
        // 0.125 and 0.375.
        for (int i = 0; i < 4; i++)
            s.Ball(middle + new Vector3(0.16f, -height / 2 - 0.02f, width * (i - 1.5f) / 3.6f), new(0.12f), i % 2 == 0 ? Pink : LightLeaf, rough: 0.1f, detail: 1);
    }

    /// <summary>A round sign on the gable or over a door.</summary>
    public static void Sign(this Sculptor s, Vector3 middle, float radius, string colour, Action emblem)
    {
        s.Rod(middle, middle + new Vector3(0.08f, 0, 0), radius, White, sides: 16);
        // A smaller disc that reaches 0.04 further forward, so the white one remains as a ring
        // around it.
        s.Rod(middle + new Vector3(0.04f, 0, 0), middle + new Vector3(0.12f, 0, 0), radius * 0.84f, colour, sides: 16);
        // The emblem is drawn in a frame 0.01 before the disc, so its action should build around
        // the origin. From level 1 on it isn't called.
        if (s.Level == 0)
            s.At(middle + new Vector3(0.13f, 0, 0), 0, emblem);
    }

    /// <summary>A horseshoe that lies in the plane of a sign, open to the top.</summary>
    public static void ShoeEmblem(this Sculptor s, float size, string colour)
    {
        const int Pieces = 9;
        Vector3 At(int i)
        {
            // The arc runs from -235 to 55 degrees, which leaves 70 degrees open around 90, the
            // top. Nine pieces need ten points, hence At(i + 1) below.
            float turn = float.DegreesToRadians(-235 + 290f * i / Pieces);
            return new Vector3(0, MathF.Sin(turn) * size * 1.08f, MathF.Cos(turn) * size * 0.86f);
        }

        for (int i = 0; i < Pieces; i++)
            s.Rod(At(i), At(i + 1), size * 0.2f, colour, sides: 5);
    }

    /// <summary>A painted horseshoe, for what is only seen from afar.</summary>
    public static void FlatShoe(this Sculptor s, float size, string colour)
    {
        // Both arcs use the same ten angles, so the cloth between them is a band of even
        // proportion, without the rods of the raised emblem.
        s.Cloth(Arc(size), Arc(size * 0.62f), colour);

        static Vector3[] Arc(float radius) => [.. Enumerable.Range(0, 10).Select(i => float.DegreesToRadians(-235 + 290f * i / 9)).Select(turn =>
            new Vector3(0, MathF.Sin(turn) * radius * 1.08f, MathF.Cos(turn) * radius * 0.86f))];
    }

    /// <summary>A painted number that is read from where x points.</summary>
    public static void Number(this Sculptor s, Vector3 middle, float height, int number, string colour)
    {
        // Bars of each digit: top, upper and lower right, bottom, lower and upper left, middle.
        int[] bars = [0b0111111, 0b0000110, 0b1011011, 0b1001111, 0b1100110, 0b1101101, 0b1111101, 0b0000111, 0b1111111, 0b1101111];
        float half = height / 2, wide = height * 0.26f, thick = height * 0.09f;
        string digits = FormattableString.Invariant($"{number}");
        for (int place = 0; place < digits.Length; place++)
        {
            // Needs a number that isn't negative: a minus sign would give the index -3 and throw.
            int shown = bars[digits[place] - '0'];
            // Centres the digits about the middle: two digits of height 1 stand at -0.38 and 0.38.
            float left = (place - ((digits.Length - 1) / 2f)) * height * 0.76f;
            // A one has bars only on its right side, so it is moved left by that distance to stand
            // in the middle of its place.
            if (digits[place] == '1')
                left -= wide;
            Bar(0, -wide, half, wide, half);
            Bar(1, wide, half, wide, 0);
            Bar(2, wide, 0, wide, -half);
            Bar(3, -wide, -half, wide, -half);
            Bar(4, -wide, 0, -wide, -half);
            Bar(5, -wide, half, -wide, 0);
            Bar(6, -wide, 0, wide, 0);

            void Bar(int bar, float fromRight, float fromUp, float toRight, float toUp)
            {
                // The lowest bit is bar 0. Seven is 0b0000111, so only the top and the two right
                // bars are drawn.
                if ((shown >> bar & 1) == 0)
                    return;
                // Widening by the thickness at both ends makes bars overlap at the corners, and
                // gives level bars, whose ends share one height, a height at all.
                float above = Math.Max(fromUp, toUp) + thick, below = Math.Min(fromUp, toUp) - thick;
                // Seen from where x points, right is towards negative z, so both offsets are
                // subtracted; otherwise numbers would read mirrored.
                Vector3 At(float right, float up) => middle + new Vector3(0, up, -left - right);
                s.Cloth([At(fromRight - thick, above), At(toRight + thick, above)], [At(fromRight - thick, below), At(toRight + thick, below)], colour);
            }
        }
    }

    public static void HeartEmblem(this Sculptor s, float size, string colour)
    {
        const int Corners = 18;
        s.Plate([.. Enumerable.Range(0, Corners).Select(At)], -0.02f, size * 0.16f, colour, size * 0.08f);

        // Begins at the tip: from the notch above, the plate's triangles would reach beyond the heart.
        Vector2 At(int i)
        {
            // Starting at half a turn gives the tip, at (-17 + 2) / 17 = -0.88 of the size; the
            // notch, half the corners later, lies at 0.41.
            float turn = MathF.PI + (MathF.Tau * i / Corners), sin = MathF.Sin(turn);
            float up = (13 * MathF.Cos(turn)) - (5 * MathF.Cos(2 * turn)) - (2 * MathF.Cos(3 * turn)) - MathF.Cos(4 * turn);
            return new Vector2((up + 2) / 17, sin * sin * sin * 0.94f) * size;
        }
    }

    public static void Flag(this Sculptor s, Vector3 foot, float height, string colour)
    {
        s.Rod(foot, foot + new Vector3(0, height, 0), 0.045f, White, 0.03f, sides: 6);
        s.Ball(foot + new Vector3(0, height + 0.04f, 0), new(0.08f), Yellow, detail: 1);
        float mast = foot.Z;
        var before = s.Wind;
        // Movement grows with the distance from the mast: close to nothing where the cloth is
        // tied, about 0.31 at its free end. It is set after the pole and put back after the cloth,
        // so neither the pole nor later shapes flutter.
        s.Wind = place => Math.Abs(place.Z - mast) * 0.25f;
        // It narrows towards its end, hangs a little and lies in folds.
        s.Cloth(Edge(height - 0.07f, 0.16f), Edge(height - 0.82f, -0.04f), colour);
        s.Wind = before;

        // The upper edge falls by 0.16 and the lower rises by 0.04, so the cloth narrows from 0.75
        // at the mast to 0.55. The folds are scaled by the distance and vanish at the mast.
        Vector3[] Edge(float top, float fall) => [.. Enumerable.Range(0, 9).Select(i => i / 8f).Select(along =>
            foot + new Vector3(0.07f * along * MathF.Sin(along * 9), top - (fall * along) - (0.05f * along * along), 0.03f + (1.2f * along)))];
    }
}
