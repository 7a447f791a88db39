/*
 * Makes fences, farm equipment and ornaments, each as a model of its own around the origin, mostly
 * standing on y = 0. Shapes overlap by a few centimetres where they join, and a surface that must
 * show, such as water or a band, is raised slightly over the one it lies on. Fences and flower
 * beds keep to a length of about 3 along z so they can be repeated. The windmill's sails are
 * centred on their hub instead of the ground.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Fences and the small things that stand about a farm.</summary>
public static class FarmThings
{
    /// <summary>A panel of 3 m with a post at its left end; panels are put in a row along z.</summary>
    public static void Fence(Sculptor s)
    {
        // Only the left post is made, as the next panel brings the one at the right; two would
        // stand in the same place. The last panel of a row therefore ends without a post.
        Post(s, -1.5f);
        foreach (float y in new[] { 0.5f, 1 })
            s.Block(new(0.02f, y, 0), new(0.07f, 0.17f, 3), White);
    }

    public static void FenceGate(Sculptor s)
    {
        Post(s, -1.5f);
        // Unlike a panel, the gate has a post at both ends, so it doesn't rely on a neighbour.
        Post(s, 1.5f);
        foreach (float y in new[] { 0.35f, 0.72f, 1.1f })
            s.Block(new(0, y, 0), new(0.06f, 0.13f, 2.7f), Plank);
        foreach (float z in new[] { -1.3f, 1.3f })
            s.Block(new(0.02f, 0.72f, z), new(0.07f, 0.95f, 0.13f), Plank);
        // Over a length of 2.7 this tilt rises from about 0.33 to 1.11, so the brace joins the
        // lowest bar to the highest.
        s.Within(Matrix4x4.CreateRotationX(0.29f) * Matrix4x4.CreateTranslation(0.04f, 0.72f, 0), () =>
            s.Block(Vector3.Zero, new(0.05f, 0.12f, 2.7f), Plank));
    }

    public static void HayBale(Sculptor s)
    {
        s.Block(new(0, 0.3f, 0), new(0.62f, 0.6f, 1.1f), Straw, 0.05f);
        // The bands are 0.01 larger than the bale, just enough to show on its surface.
        foreach (float z in new[] { -0.3f, 0.3f })
            s.Block(new(0, 0.3f, z), new(0.63f, 0.61f, 0.05f), Red, 0.035f);
    }

    public static void HayRoll(Sculptor s)
    {
        s.Rod(new(0, 0.65f, -0.55f), new(0, 0.65f, 0.55f), 0.66f, Straw, sides: 16);
        // Each thinner roll is 0.02 longer at both ends than the one around it, so the ends show
        // rings.
        s.Rod(new(0, 0.65f, -0.57f), new(0, 0.65f, 0.57f), 0.42f, DarkStraw, sides: 14);
        s.Rod(new(0, 0.65f, -0.59f), new(0, 0.65f, 0.59f), 0.2f, Straw, sides: 10);
    }

    public static void Trough(Sculptor s)
    {
        s.Block(new(0, 0.42f, 0), new(0.7f, 0.5f, 1.9f), Timber, 0.06f);
        // The water's top is at 0.68, 0.01 above the trough's solid block, which has no hollow.
        s.Block(new(0, 0.64f, 0), new(0.54f, 0.08f, 1.72f), "#7cc7e6", 0.02f);
        foreach (float z in new[] { -0.7f, 0.7f })
            s.Block(new(0, 0.15f, z), new(0.8f, 0.3f, 0.16f), DarkTimber);
    }

    public static void Jump(Sculptor s)
    {
        foreach (float side in new[] { -1f, 1f })
        {
            s.Block(new(0, 0.6f, side * 1.3f), new(0.12f, 1.2f, 0.12f), White);
            s.Block(new(0, 0.06f, side * 1.3f), new(0.7f, 0.12f, 0.12f), White);
        }

        // Six pieces of 0.42 run from -1.26 to 1.26 and alternate in colour; the outer ends reach
        // 0.02 into the posts, whose inner faces are at 1.24.
        for (int i = 0; i < 6; i++)
            s.Rod(new(0, 0.75f, -1.26f + i * 0.42f), new(0, 0.75f, -0.84f + i * 0.42f), 0.06f, i % 2 == 0 ? Red : White, sides: 7);
    }

    public static void Signpost(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 1.9f, 0), 0.07f, DarkTimber);
        s.Block(new(0.08f, 1.6f, 0.2f), new(0.07f, 0.34f, 1.2f), Plank, 0.04f);
        s.Block(new(0.08f, 1.15f, -0.15f), new(0.07f, 0.3f, 1), Plank, 0.04f);
    }

    public static void Lamp(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 0.25f, 0), 0.16f, Iron, 0.08f);
        s.Rod(new(0, 0.2f, 0), new(0, 2.7f, 0), 0.05f, Iron);
        s.Rod(new(0, 2.65f, 0), new(0, 3.05f, 0), 0.12f, "#fff0b8", 0.17f, sides: 6);
        s.Rod(new(0, 3.05f, 0), new(0, 3.25f, 0), 0.24f, Iron, 0.03f, sides: 6);
    }

    /// <summary>Its sails are a model of their own, for they turn.</summary>
    public static void Windmill(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 5.2f, 0), 1.5f, White, 1, sides: 12);
        s.Rod(new(0, 5.1f, 0), new(0, 6.5f, 0), 1.3f, RedRoof, 0.05f, sides: 12);
        // The tower narrows from 1.5 to 1 over its height, so door and window need their own x: at
        // the window's height of 3.3 the radius is about 1.18.
        s.Door(new(1.42f, 0, 0), 0.9f, 1.8f, BlueRoof);
        s.Window(new(1.2f, 3.3f, 0), 0.6f, 0.6f);
        // The axle starts inside the tower, whose radius here is about 1.03, and ends 0.4 in front
        // of it, leaving room for the sails.
        s.Rod(new(0.9f, 4.9f, 0), new(1.45f, 4.9f, 0), 0.14f, DarkTimber);
    }

    /// <summary>Four sails round their hub.</summary>
    public static void WindmillSails(Sculptor s)
    {
        s.Rod(new(-0.1f, 0, 0), new(0.14f, 0, 0), 0.2f, DarkTimber);
        for (int i = 0; i < 4; i++)
        {
            // Quarter turns about x, the axle. No move is needed, as each arm starts at the hub;
            // the 0.4 keeps the sails from standing as an upright cross.
            s.Within(Matrix4x4.CreateRotationX(0.4f + i * MathF.PI / 2), () =>
            {
                s.Block(new(0, 1.5f, 0), new(0.08f, 3, 0.1f), DarkTimber);
                s.Block(new(0.02f, 1.75f, 0.32f), new(0.04f, 2.3f, 0.56f), Cream);
            });
        }
    }

    /// <summary>Stands over a gate of the fence, with the farm's sign.</summary>
    public static void GateArch(Sculptor s)
    {
        foreach (float side in new[] { -1.75f, 1.75f })
        {
            s.Block(new(0, 0.25f, side), new(0.5f, 0.5f, 0.5f), Stone, 0.05f);
            s.Block(new(0, 1.8f, side), new(0.26f, 3.6f, 0.26f), Timber, 0.05f);
            s.Within(Matrix4x4.CreateRotationX(side > 0 ? -0.8f : 0.8f) * Matrix4x4.CreateTranslation(0, 3.1f, side * 0.78f), () =>
                s.Block(Vector3.Zero, new(0.16f, 0.16f, 0.9f), DarkTimber));
        }

        s.Block(new(0, 3.6f, 0), new(0.3f, 0.28f, 4.5f), DarkTimber, 0.05f);
        // Starts inside the beam, whose front is at 0.15, so that it looks fixed to it.
        s.Sign(new(0.12f, 3.6f, 0), 0.56f, GreenRoof, () => s.ShoeEmblem(0.32f, Yellow));
        for (int i = 0; i < 7; i++)
        {
            // The middle place is left free, or the flowers would run into the sign there.
            if (i != 3)
                s.Ball(new(0.05f, 3.8f, (i - 3) * 0.62f), new(0.28f, 0.18f, 0.36f), i % 2 == 0 ? Leaf : Pink, LightLeaf, rough: 0.1f, detail: 1);
        }
    }

    /// <summary>Three metres of flowers between low boards, to be put in a row along z.</summary>
    public static void FlowerBed(Sculptor s)
    {
        s.Block(new(0, 0.08f, 0), new(0.8f, 0.22f, 2.9f), Timber, 0.04f);
        s.Ball(new(0, 0.14f, 0), new(0.34f, 0.12f, 1.4f), Soil);
        string[] petals = [Pink, Yellow, White, Red, "#9a7fd6"];
        int blooms = s.Level == 0 ? 18 : 7;
        for (int i = 0; i < blooms; i++)
        {
            // The fraction of i * 0.62 scatters heads across the bed, within 0.28 of its middle,
            // while z moves on evenly. For i = 1 of 18 the head is at 0.07, 0.48, -1.08.
            var head = new Vector3((i * 0.62f % 1 - 0.5f) * 0.56f, 0.36f + (i * 3 % 4 * 0.04f), ((i + 0.5f) / blooms - 0.5f) * 2.6f);
            s.Ball(head - new Vector3(0, 0.12f, 0), new(0.14f, 0.15f, 0.14f), DarkLeaf, LightLeaf, rough: 0.1f, detail: 0);
            s.Ball(head, new(0.1f, 0.07f, 0.1f), petals[i % petals.Length], detail: 0);
        }
    }

    /// <summary>Two bowls of water with a golden ball on top.</summary>
    public static void Fountain(Sculptor s)
    {
        s.Rod(Vector3.Zero, new(0, 0.55f, 0), 1.6f, Stone, sides: 20);
        s.Rod(new(0, 0.5f, 0), new(0, 0.62f, 0), 1.68f, White, sides: 20);
        // Ends 0.02 above the white disc and is narrower, so that disc is seen only as a rim
        // around the water.
        s.Rod(new(0, 0.5f, 0), new(0, 0.64f, 0), 1.42f, "#6fc3e2", sides: 20);
        s.Rod(new(0, 0.5f, 0), new(0, 1.5f, 0), 0.26f, Stone, 0.18f, sides: 10);
        // Widens from 0.3 to 0.8 to form the upper bowl; its water again ends a little higher than
        // the bowl, at 1.63.
        s.Rod(new(0, 1.35f, 0), new(0, 1.6f, 0), 0.3f, White, 0.8f, sides: 16);
        s.Rod(new(0, 1.5f, 0), new(0, 1.63f, 0), 0.7f, "#9fe0ef", sides: 16);
        s.Rod(new(0, 1.55f, 0), new(0, 2f, 0), 0.1f, White, 0.06f);
        s.Ball(new(0, 2.05f, 0), new(0.15f), Yellow);
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            // Each stream starts just under the upper water and ends at 0.62, just under the lower
            // surface at 0.64, so neither end is seen. It widens as it falls.
            s.Rod(new(0.72f * cos, 1.58f, 0.72f * sin), new(0.98f * cos, 0.62f, 0.98f * sin), 0.035f, "#d4f3fa", 0.06f, sides: 5);
        }
    }

    /// <summary>
    /// Fence and FenceGate share this post, so panels and gates match in a row. The cap starts
    /// below the post's top at 1.23 and covers it.
    /// </summary>
    private static void Post(Sculptor s, float z)
    {
        s.Block(new(0, 0.6f, z), new(0.15f, 1.26f, 0.15f), White, 0.04f);
        s.Block(new(0, 1.24f, z), new(0.2f, 0.07f, 0.2f), White);
    }
}
