/*
 * Draws road vehicles and trailers from overlapping blocks and rods, with x forwards, z across and
 * the ground at y = 0, in metres. A body comes first; stripes and panes are blocks a little larger
 * than the body in the directions where they should show, so they stand out of its faces. Wheels
 * sets two pairs symmetrically and Wheel draws a single one, with the hub as high as the radius so
 * that the tyre touches the ground. Ramp adds the open back of the two horse vehicles. All shapes
 * go to the caller's Sculptor.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Cars and what they draw. Their front is x.</summary>
public static class Vehicles
{
    /// <summary>For horses, with its ramp down.</summary>
    public static void HorseLorry(Sculptor s)
    {
        s.Block(new(0, 1.95f, 0), new(4.4f, 2.3f, 2.2f), White, 0.08f);
        // 4 cm longer and wider than the box, so the stripe stands 2 cm out on every side.
        s.Block(new(0, 1.5f, 0), new(4.44f, 0.34f, 2.24f), Red, 0.02f);
        s.Block(new(2.9f, 1.45f, 0), new(1.5f, 1.6f, 2.1f), Red, 0.16f);
        // One pane makes the windscreen and both side windows: it sticks 5 cm out of the cab's
        // front and 2 cm out of its sides, and stays hidden inside.
        s.Block(new(3.2f, 1.85f, 0), new(1, 0.6f, 2.14f), Glass, 0.05f);
        foreach (float side in new[] { -1f, 1f })
            s.Block(new(0.4f, 2.4f, side * 1.1f), new(1.5f, 0.42f, 0.06f), Glass, 0.01f);
        Wheels(s, 2.7f, -1.2f, 0.95f, 0.46f);
        // The box ends at x = -2.2 and its floor is at 1.95 - 1.15 = 0.8; a change of the box must
        // be repeated here.
        Ramp(s, new(-2.2f, 0.8f, 0), 1.9f);
    }

    /// <inheritdoc cref="HorseLorry"/>
    public static void HorseTrailer(Sculptor s)
    {
        s.Block(new(0, 1.4f, 0), new(3, 1.9f, 1.8f), Blue, 0.16f);
        s.Block(new(0, 1.75f, 0), new(3.04f, 0.2f, 1.84f), White, 0.02f);
        s.Rod(new(1.4f, 0.55f, 0), new(2.7f, 0.5f, 0), 0.06f, Iron, sides: 5);
        // The axles stand 0.9 apart, more than twice the radius of 0.36, so the wheels of one side
        // do not touch.
        Wheels(s, 0.4f, -0.5f, 0.92f, 0.36f);
        Ramp(s, new(-1.5f, 0.5f, 0), 1.6f);
    }

    /// <summary>It has just drawn its roller over the grass.</summary>
    public static void Tractor(Sculptor s)
    {
        s.Block(new(0.9f, 1.05f, 0), new(1.7f, 0.7f, 0.8f), Red, 0.1f);
        s.Block(new(-0.3f, 0.95f, 0), new(1.1f, 0.6f, 0.9f), Red, 0.08f);
        s.Block(new(-0.35f, 1.85f, 0), new(1.15f, 1.2f, 1.2f), Glass, 0.06f);
        s.Block(new(-0.35f, 2.5f, 0), new(1.4f, 0.12f, 1.4f), White, 0.04f);
        s.Rod(new(1.1f, 1.3f, 0.25f), new(1.1f, 2.2f, 0.25f), 0.05f, Iron, sides: 6);
        foreach (float side in new[] { -1f, 1f })
        {
            // Placed singly, as Wheels gives both axles one radius: 0.8 behind and 0.45 in front.
            Wheel(s, new(-0.5f, 0.8f, side * 0.8f), 0.8f, 0.36f);
            Wheel(s, new(1.35f, 0.45f, side * 0.65f), 0.45f, 0.26f);
            // Two arms spread from one point behind the tractor to the roller's axis, where they
            // end 5 cm inside its ends at 1.15.
            s.Rod(new(-1.1f, 0.5f, 0), new(-2.6f, 0.5f, side * 1.1f), 0.05f, Iron, sides: 4);
        }

        s.Rod(new(-2.6f, 0.5f, -1.15f), new(-2.6f, 0.5f, 1.15f), 0.5f, Blue, sides: 14);
    }

    /// <summary>With an open back, which the caller may load 0.9 m above the ground.</summary>
    public static void Pickup(Sculptor s, string paint)
    {
        s.Block(new(0, 0.72f, 0), new(4.9f, 0.5f, 1.8f), paint, 0.12f);
        s.Block(new(1.65f, 1.05f, 0), new(1.5f, 0.34f, 1.7f), paint, 0.12f);
        // The cabin is one block of glass, and the painted slab above makes its roof, so there are
        // windows all round.
        s.Block(new(0.3f, 1.35f, 0), new(1.4f, 0.7f, 1.6f), Glass, 0.1f);
        s.Block(new(0.25f, 1.74f, 0), new(1.35f, 0.12f, 1.56f), paint, 0.05f);
        foreach (float side in new[] { -1f, 1f })
            s.Block(new(-1.45f, 1.12f, side * 0.84f), new(2, 0.4f, 0.1f), paint, 0.03f);
        s.Block(new(-2.42f, 1.12f, 0), new(0.1f, 0.4f, 1.7f), paint, 0.03f);
        s.Block(new(2.4f, 0.95f, 0), new(0.1f, 0.2f, 1.4f), White, 0.02f);
        Wheels(s, 1.55f, -1.5f, 0.85f, 0.42f);
    }

    /// <summary>An old one with a long bonnet and no roof.</summary>
    public static void Roadster(Sculptor s, string paint)
    {
        s.Block(new(0, 0.62f, 0), new(3.8f, 0.5f, 1.2f), paint, 0.16f);
        s.Block(new(0.95f, 0.92f, 0), new(1.7f, 0.3f, 0.95f), paint, 0.14f);
        s.Block(new(1.85f, 0.82f, 0), new(0.1f, 0.55f, 0.8f), Steel, 0.04f);
        s.Block(new(-0.55f, 0.92f, 0), new(1.1f, 0.12f, 0.95f), DarkTimber, 0.03f);
        s.Block(new(0.12f, 1.2f, 0), new(0.06f, 0.42f, 1.05f), Glass, 0.01f);
        foreach (float side in new[] { -1f, 1f })
            s.Ball(new(1.95f, 0.95f, side * 0.52f), new(0.14f), "#fff3c4", detail: 1);
        // The wheels begin at z = 0.64 while the body ends at 0.6, so they stand free beside it.
        Wheels(s, 1.35f, -1.2f, 0.76f, 0.42f);
    }

    /// <summary>A small house on wheels: white above, a strong colour below.</summary>
    public static void Camper(Sculptor s, string paint)
    {
        s.Block(new(0, 0.95f, 0), new(4.3f, 0.95f, 1.8f), paint, 0.16f);
        s.Block(new(-0.05f, 1.75f, 0), new(4.1f, 0.8f, 1.7f), White, 0.2f);
        // Wider than the upper body but shorter, so this pane shows at the sides alone.
        s.Block(new(-0.2f, 1.72f, 0), new(3.3f, 0.42f, 1.74f), Glass, 0.02f);
        s.Block(new(1.75f, 1.72f, 0), new(0.5f, 0.46f, 1.5f), Glass, 0.04f);
        s.Rod(new(2.14f, 1.15f, 0), new(2.2f, 1.15f, 0), 0.24f, White, sides: 10);
        Wheels(s, 1.35f, -1.3f, 0.82f, 0.38f);
    }

    /// <summary>Open on all sides, for those who come to see animals.</summary>
    public static void SafariCar(Sculptor s)
    {
        const string Paint = "#6f7f4a";
        s.Block(new(0, 0.95f, 0), new(4.3f, 0.75f, 1.8f), Paint, 0.08f);
        s.Block(new(1.6f, 1.36f, 0), new(1.1f, 0.16f, 1.6f), Paint, 0.05f);
        s.Block(new(0.95f, 1.65f, 0), new(0.06f, 0.6f, 1.6f), Glass, 0.01f);
        foreach (var (x, z) in new[] { (0.9f, 0.8f), (0.9f, -0.8f), (-2f, 0.8f), (-2f, -0.8f) })
            s.Rod(new(x, 1.3f, z), new(x, 2.65f, z), 0.04f, Iron, sides: 4);
        s.Block(new(-0.55f, 2.7f, 0), new(3.2f, 0.1f, 1.9f), "#e6d7a8", 0.04f);
        s.Rod(new(-2.2f, 1, 0), new(-2.4f, 1, 0), 0.42f, Dark, sides: 10);
        Wheels(s, 1.4f, -1.35f, 0.86f, 0.48f);
    }

    /// <summary>
    /// Lays a plank from top, the rear edge of the vehicle's floor, down to the ground 1.7 further
    /// back, and puts the dark doorway above it.
    /// </summary>
    private static void Ramp(Sculptor s, Vector3 top, float width)
    {
        // For the lorry's floor at 0.8 this is about 25 degrees. A positive turn about z lifts the
        // end towards +x, where the vehicle stands.
        float fall = MathF.Atan2(top.Y, 1.7f);
        // The plank is turned about its own centre and then moved halfway between floor and
        // ground; the other order would swing it around the vehicle's origin.
        s.Within(Matrix4x4.CreateRotationZ(fall) * Matrix4x4.CreateTranslation(top + new Vector3(-0.85f, -top.Y / 2, 0)), () =>
            s.Block(Vector3.Zero, new(1.9f, 0.08f, width), Plank, 0.02f));
        // Stands 2 cm out of the closed rear wall, so that it looks like an opening.
        s.Block(top + new Vector3(0.01f, 0.95f, 0), new(0.06f, 1.75f, width * 0.92f), Dark, 0.01f);
    }

    private static void Wheels(Sculptor s, float front, float back, float side, float radius)
    {
        foreach (float x in new[] { front, back })
        {
            Wheel(s, new(x, radius, side), radius, 0.24f);
            Wheel(s, new(x, radius, -side), radius, 0.24f);
        }
    }

    private static void Wheel(Sculptor s, Vector3 hub, float radius, float width)
    {
        // The axis runs along z, with half the width on either side of the hub.
        s.Rod(hub - new Vector3(0, 0, width / 2), hub + new Vector3(0, 0, width / 2), radius, Dark, sides: 12);
        // Hubcaps are drawn at the finest level only. One thin rod through the tyre makes both, as
        // it sticks out 2 cm at each end.
        if (s.Level == 0)
            s.Rod(hub - new Vector3(0, 0, width / 2 + 0.02f), hub + new Vector3(0, 0, width / 2 + 0.02f), radius * 0.5f, White, sides: 8);
    }
}
