/*
 * Draws plants around the origin, with the ground at y = 0 and y upwards, in metres. Trunks and
 * bare limbs come first and s.Wind is set after them, because it acts on the shapes added from
 * then on: wood stands still while leaves sway. The order of these statements therefore matters.
 * Cactus, Agave and Topiary set no wind. Palm and TreeFern share Fronds, which draws a crown
 * around its own origin and is moved to the top of the trunk by s.At.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Plants by which one knows a country.</summary>
public static class TreesOfTheWorld
{
    /// <summary>A broad tree whose leaves have a colour of their own: maples in autumn, jacarandas in bloom.</summary>
    public static void Coloured(Sculptor s, string shade, string light)
    {
        Nature.Trunk(s, 2.4f, 0.2f);
        s.Wind = Nature.Sway(2, 0.05f);
        s.Ball(new(0, 3.8f, 0), new(1.6f, 1.4f, 1.6f), shade, light, rough: 0.1f);
        s.Ball(new(0.7f, 3, 1), new(1, 0.8f, 1), shade, light, rough: 0.1f);
        s.Ball(new(-0.6f, 3.1f, -1), new(1.1f, 0.9f, 1), shade, light, rough: 0.1f);
    }

    public static void Cactus(Sculptor s)
    {
        const string Green = "#5f9a5c";
        s.Rod(new(0, -0.1f, 0), new(0, 4.2f, 0), 0.36f, Green, 0.32f);
        // As wide as the top of the stem, 0.32, so it closes the rod with a smooth dome.
        s.Ball(new(0, 4.2f, 0), new(0.32f), Green, "#8cbf78", detail: 1);
        // Height is where an arm leaves the stem, and reach how far above that its tip ends: the
        // first leaves at 1.5 and ends at 3, the second goes from 2.1 to 3.2.
        foreach (var (side, height, reach) in new[] { (1f, 1.5f, 1.5f), (-1f, 2.1f, 1.1f) })
        {
            s.Rod(new(0, height, 0), new(0, height + 0.1f, side * 0.95f), 0.22f, Green, sides: 7);
            // Slightly thicker than the arm's 0.22, to cover the elbow where two rods meet at an
            // angle.
            s.Ball(new(0, height + 0.1f, side * 0.95f), new(0.24f), Green, detail: 1);
            s.Rod(new(0, height + 0.1f, side * 0.95f), new(0, height + reach, side * 0.95f), 0.22f, Green, sides: 7);
            s.Ball(new(0, height + reach, side * 0.95f), new(0.22f), Green, "#8cbf78", detail: 1);
        }
    }

    public static void Agave(Sculptor s)
    {
        for (int i = 0; i < 14; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, keep leaves from lying above one
            // another. Rise grows from 0.35 to 1.13, so later leaves are steeper; as outward is
            // not normalised they are longer too, while the tips stay 1.05 from the axis.
            float turn = i * 2.4f, rise = 0.35f + i * 0.06f;
            var outward = new Vector3(MathF.Cos(turn), rise, MathF.Sin(turn));
            s.Rod(outward * 0.1f, outward * 1.05f, 0.11f, i % 2 == 0 ? "#6f9f8a" : "#86b59c", 0.01f, sides: 4);
        }
    }

    public static void Palm(Sculptor s)
    {
        // Points on a curved trunk: the height grows evenly and the lean with the square of i, up
        // to (1.25, 5.75, 0.5) at i = 5.
        Vector3 At(int i) => new(0.05f * i * i, i * 1.15f, 0.02f * i * i);
        // At coarser levels one straight rod replaces five. The step has to divide 5, or the last
        // rod would miss the point where the crown sits.
        int step = s.Level > 1 ? 5 : 1;
        for (int i = 0; i < 5; i += step)
            s.Rod(At(i), At(i + step), 0.22f - i * 0.02f, i % 2 == 0 ? "#a98a64" : "#9a7b57", 0.2f - i * 0.02f, sides: 7);
        s.Wind = Nature.Sway(4, 0.12f);
        s.At(At(5), 0, () => Fronds(s, 11, 2.7f, "#3f8f4a", "#86c457"));
    }

    public static void TreeFern(Sculptor s)
    {
        s.Rod(new(0, -0.1f, 0), new(0.1f, 2.5f, 0), 0.2f, "#5b4636", 0.14f, sides: 7);
        s.Wind = Nature.Sway(2, 0.1f);
        // The same point as the end of the trunk; move both together.
        s.At(new(0.1f, 2.5f, 0), 0, () => Fronds(s, 13, 1.9f, "#3f8a45", "#93cf62"));
    }

    /// <summary>Tiers like umbrellas on a bare trunk.</summary>
    public static void Araucaria(Sculptor s)
    {
        s.Rod(new(0, -0.1f, 0), new(0, 6, 0), 0.24f, "#77685c", 0.12f);
        s.Wind = Nature.Sway(3, 0.03f);
        foreach (var (height, radius) in new[] { (4.2f, 1.7f), (5.1f, 1.5f), (5.9f, 1.05f) })
            s.Ball(new(0, height, 0), new(radius, 0.36f, radius), "#2f6b50", "#5c9a68", rough: 0.07f);
    }

    /// <summary>Pale limbs and thin, greyish leaves.</summary>
    public static void Gum(Sculptor s)
    {
        const string Skin = "#e3d8c8";
        s.Rod(new(0, -0.1f, 0), new(0.1f, 2.4f, 0), 0.24f, Skin, 0.17f);
        // Both limbs start 0.1 below the trunk's end to hide the fork, and end inside the balls of
        // leaves below.
        s.Rod(new(0.1f, 2.3f, 0), new(0.2f, 4.2f, 1.1f), 0.14f, Skin, 0.07f, sides: 6);
        s.Rod(new(0.1f, 2.3f, 0), new(-0.2f, 4.6f, -1), 0.14f, Skin, 0.07f, sides: 6);
        s.Wind = Nature.Sway(3, 0.05f);
        s.Ball(new(0.2f, 4.6f, 1.3f), new(1.25f, 0.75f, 1.2f), "#6c8c66", "#a9bf8a", rough: 0.12f);
        s.Ball(new(-0.2f, 5.2f, -0.9f), new(1.35f, 0.8f, 1.3f), "#6c8c66", "#a9bf8a", rough: 0.12f);
        s.Ball(new(0.6f, 3.5f, -0.1f), new(0.8f, 0.5f, 0.8f), "#6c8c66", "#a9bf8a", rough: 0.12f, detail: 1);
    }

    /// <summary>A flat roof of leaves over the savanna.</summary>
    public static void Acacia(Sculptor s)
    {
        s.Rod(new(0, -0.1f, 0), new(0, 1.5f, 0), 0.22f, "#7b5a3e", 0.16f, sides: 7);
        foreach (var (x, z) in new[] { (1f, 1.4f), (-0.9f, 1f), (0.3f, -1.7f) })
            s.Rod(new(0, 1.4f, 0), new(x, 3.5f, z), 0.12f, "#7b5a3e", 0.06f, sides: 5);
        s.Wind = Nature.Sway(2.5f, 0.04f);
        s.Ball(new(0.5f, 3.7f, 1.1f), new(2.1f, 0.42f, 2.2f), "#6f8c3f", "#a9bd58", rough: 0.08f);
        // The two discs overlap between y = 3.58 and 4.12, so they join into one roof with a
        // slight step.
        s.Ball(new(-0.2f, 4, -0.9f), new(2.2f, 0.42f, 2.3f), "#6f8c3f", "#a9bd58", rough: 0.08f);
    }

    /// <summary>Clipped into a cone, as in the garden of a castle.</summary>
    public static void Topiary(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 0.5f, 0), 0.12f, Bark, sides: 6);
        // The clipped cone is a single tapering rod, which starts 0.1 below the end of the trunk.
        s.Rod(new(0, 0.4f, 0), new(0, 3.3f, 0), 0.85f, "#3f8252", 0.06f, sides: 12);
        s.Ball(new(0, 3.35f, 0), new(0.26f), "#4f9560", LightLeaf, detail: 1);
    }

    /// <summary>Rows of lavender, vines or tea, 12 m long and 5 m deep.</summary>
    public static void Rows(Sculptor s, string shade, string light)
    {
        s.Wind = Nature.Sway(0.2f, 0.04f);
        for (int row = 0; row < 4; row++)
        {
            for (int i = 0; i < 6; i++)
                s.Ball(new(row * 1.4f - 2, 0.35f, i * 2 - 5), new(0.5f, 0.5f, 1.15f), shade, light, rough: 0.08f, detail: 1);
        }
    }

    private static void Fronds(Sculptor s, int count, float reach, string green, string tip)
    {
        for (int i = 0; i < count; i++)
        {
            // Lift repeats as 0.35, 0.6, 0.85, which gives the crown three layers.
            float turn = i * 2.4f, lift = 0.35f + 0.25f * (i % 3);
            var outward = new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn));
            // Level and at right angles to outward; the frond is twice this wide, about 0.7 for a
            // reach of 2.7.
            var side = new Vector3(-outward.Z, 0, outward.X) * reach * 0.13f;
            var middle = outward * reach * 0.55f + Vector3.UnitY * lift;
            // The tip hangs 0.42 of the reach below the middle: for the palm 1.13, so the lowest
            // fronds end 0.78 beneath the crown's origin.
            var end = outward * reach + Vector3.UnitY * (lift - reach * 0.42f);
            var up = Vector3.Normalize(Vector3.UnitY + outward * 0.3f);
            // Two triangles share the wide line at the middle, one pointing back to the trunk and
            // one out to the tip. The frond thus bends there, and the equal up vector lets both
            // halves be treated alike.
            s.Leaf(middle - side, middle + side, Vector3.Zero, up, green, green);
            s.Leaf(middle - side, middle + side, end, up, green, tip);
        }
    }
}
