/*
 * Assembles whole buildings around the origin with their fronts towards x, mostly from the parts
 * in Carpentry. A closed house starts with its shell, and doors, windows and signs are then placed
 * at half its depth or a little beyond, so changing a depth means moving them too. The smithy
 * builds its own walls because its front is open, and the stall is an interior without a roof.
 * Smaller models are added through At, in a frame of their own.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>The houses of the farm. Each has a colour and a sign of its own, to be told apart from afar.</summary>
public static class FarmBuildings
{
    /// <summary>Low and cosy, with a heart on its gable.</summary>
    public static void FoalHouse(Sculptor s)
    {
        s.House(depth: 4.4f, width: 5.6f, height: 2.5f, rise: 2.1f, "#f7e6c9", BlueRoof);
        // Half of the depth 4.4 is 2.2, the front wall. The door ends at 0.05 + 2.35 = 2.4, where
        // the foot of the small gable is set.
        s.StallDoor(new(2.2f, 0.05f, -1), Pink);
        s.Window(new(2.22f, 1.45f, 1.7f));
        s.Gable(new(2.25f, 2.4f, -1), 2.2f, 1.5f, BlueRoof);
        // The gable's board ends at 2.25 + 0.2 = 2.45, so the sign starts just in front of it.
        s.Sign(new(2.5f, 3.1f, -1), 0.42f, White, () => s.HeartEmblem(0.24f, Red));
        s.At(new(3, 0, 2.2f), -15, () => FarmThings.HayBale(s));
    }

    /// <summary>Where mares and stallions meet.</summary>
    public static void MateHouse(Sculptor s)
    {
        s.House(depth: 4.6f, width: 7, height: 2.9f, rise: 1.9f, White, "#d9718f");
        s.StallDoor(new(2.3f, 0.05f, -2), "#8f6bb8");
        s.StallDoor(new(2.3f, 0.05f, 1.4f), "#8f6bb8");
        // The eaves reach to about 2.8 at this height, so the sign hangs clear of them rather than
        // on the wall at 2.3.
        s.Sign(new(2.95f, 2.95f, -0.3f), 0.5f, "#d9718f", () => s.HeartEmblem(0.3f, White));
        foreach (float z in new[] { -3.9f, 3.9f })
            s.At(new(2.6f, 0, z), 0, () => Nature.Bush(s));
    }

    /// <summary>Stone, a big chimney, and an open front with forge and anvil.</summary>
    public static void Smithy(Sculptor s)
    {
        s.Block(new(0, 0.1f, 0), new(5.4f, 0.25f, 6.4f), DarkStone);
        s.Block(new(-1.9f, 1.5f, 0), new(1, 3, 6), Stone);
        foreach (float side in new[] { -1f, 1f })
        {
            // The side walls end at x = 1.5, short of the posts at 2.2, which carry the beam over
            // the open front.
            s.Block(new(-0.4f, 1.5f, side * 2.8f), new(3.8f, 3, 0.35f), Stone);
            s.Block(new(2.2f, 1.5f, side * 2.7f), new(0.3f, 3, 0.3f), DarkTimber, 0.05f);
            // The base of 4.8 equals the depth given to the roof, and the tip stays a little under
            // its ridge.
            s.At(new(0, 2.95f, side * 2.85f), 90, () =>
                s.Plate([new(0, -2.4f), new(1.5f, 0), new(0, 2.4f)], -0.1f, 0.1f, DarkTimber));
        }

        s.Block(new(2.2f, 2.95f, 0), new(0.28f, 0.3f, 6), DarkTimber);
        s.Roof(new(0, 3, 0), 4.8f, 6, 1.6f, Slate);
        // Reaches from 0.2 to 5.8, through the roof, whose ridge is at 4.6; the slab on top is
        // centred on its upper end.
        s.Block(new(-1.3f, 3, -1.5f), new(1.1f, 5.6f, 1.1f), DarkStone, 0.06f);
        s.Block(new(-1.3f, 5.8f, -1.5f), new(1.35f, 0.3f, 1.35f), Stone);
        s.Block(new(-0.9f, 0.6f, -1.5f), new(1.2f, 1.1f, 1.6f), DarkStone);
        // Centred just above the hearth's top at 1.15, so only the upper half of the embers shows.
        s.Ball(new(-0.8f, 1.16f, -1.5f), new(0.45f, 0.16f, 0.6f), "#f2622e", "#ffd04d", rough: 0.12f);
        // Set 0.025 into the floor, whose top is at 0.225, so no gap shows beneath it.
        s.At(new(0.9f, 0.2f, 0.5f), 0, () => Anvil(s));
        s.Sign(new(2.95f, 3.15f, 0), 0.5f, Slate, () => s.ShoeEmblem(0.3f, Yellow));
    }

    /// <summary>Feed and tools.</summary>
    public static void Barn(Sculptor s)
    {
        s.House(depth: 5, width: 6, height: 3.4f, rise: 2.2f, Red, Slate);
        s.Door(new(2.5f, 0.05f, 0), 2.6f, 2.7f, "#b93743");
        // The two braces cross at the middle of the door, 0.05 + 2.7 / 2 = 1.4. They lie 0.02
        // apart along x, as faces in one plane would flicker where they cross.
        s.Within(Matrix4x4.CreateRotationX(0.8f) * Matrix4x4.CreateTranslation(2.64f, 1.4f, 0), () =>
            s.Block(Vector3.Zero, new(0.05f, 0.14f, 3.4f), White, 0.015f));
        s.Within(Matrix4x4.CreateRotationX(-0.8f) * Matrix4x4.CreateTranslation(2.66f, 1.4f, 0), () =>
            s.Block(Vector3.Zero, new(0.05f, 0.14f, 3.4f), White, 0.015f));
        s.At(new(3.2f, 0, 2.4f), 10, () => FarmThings.HayBale(s));
        s.At(new(3.3f, 0, -2.3f), -25, () => FarmThings.HayBale(s));
    }

    /// <summary>A small strong house for the player's chests, which stand in front of it.</summary>
    public static void ChestHouse(Sculptor s)
    {
        s.House(depth: 3.6f, width: 4.4f, height: 2.4f, rise: 1.7f, "#eee3f2", "#7a5bb0");
        s.Door(new(1.82f, 0.05f, 0), 1.5f, 2, "#a8703f");
        // The emblem is a little chest of its own: body, lid and a lock further forward. Sign
        // draws it only at level 0.
        s.Sign(new(2.3f, 2.75f, 0), 0.46f, "#7a5bb0", () =>
        {
            s.Block(new(0, -0.06f, 0), new(0.08f, 0.26f, 0.44f), Yellow, 0.02f);
            s.Block(new(0, 0.13f, 0), new(0.08f, 0.12f, 0.44f), "#d99a2b", 0.04f);
            s.Block(new(0.03f, 0.04f, 0), new(0.08f, 0.12f, 0.1f), White, 0.01f);
        });
        // The chests keep to either side of the door, whose frame ends at 0.87 from the middle.
        foreach (float z in new[] { -1.6f, 1.7f })
        {
            s.Block(new(2.45f, 0.26f, z), new(0.5f, 0.42f, 0.78f), z < 0 ? Blue : Red, 0.05f);
            s.Block(new(2.45f, 0.53f, z), new(0.54f, 0.18f, 0.82f), z < 0 ? "#6d9fdd" : "#e2666f", 0.08f);
            s.Block(new(2.74f, 0.45f, z), new(0.06f, 0.18f, 0.14f), Yellow, 0.02f);
        }
    }

    /// <summary>The inside of a stall for close scenes: three walls, straw and a manger. Its open side looks along x.</summary>
    public static void Stall(Sculptor s, bool isLittered)
    {
        // Above the ground, or the grass would shine through.
        s.Block(new(0, -0.01f, 0), new(4.4f, 0.1f, 4.6f), Soil);
        if (isLittered)
            s.At(new(-0.1f, 0.04f, 0), 0, () => WorkRooms.Litter(s, new(1.75f, 0.08f, 1.85f), 800));
        // Planks are laid only when there is no litter. They are 0.49 wide at steps of 0.51, and i
        // - 4 centres the nine; the soil shows through the gaps of 0.02.
        for (int i = 0; i < 9 && !isLittered; i++)
            s.Block(new(0, 0.01f, (i - 4) * 0.51f), new(4.4f, 0.1f, 0.49f), i % 2 == 0 ? "#b48a62" : "#a87e57", 0.015f);
        // Behind the gaps between the planks.
        s.Block(new(-2.24f, 1.6f, 0), new(0.04f, 3.2f, 4.6f), Dark, 0);
        for (int i = 0; i < 8; i++)
            s.Block(new(-2.2f, 0.2f + i * 0.4f, 0), new(0.14f, 0.38f, 4.6f), i % 2 == 0 ? Plank : "#b57f4b");
        foreach (float side in new[] { -1f, 1f })
        {
            // Four boards end at 1.59, where the bars begin, so one can look through the upper
            // part of the side walls.
            for (int i = 0; i < 4; i++)
                s.Block(new(0, 0.2f + i * 0.4f, side * 2.3f), new(4.4f, 0.38f, 0.14f), i % 2 == 0 ? Plank : "#b57f4b");
            for (int i = 0; i < 7; i++)
                s.Rod(new(-1.8f + i * 0.6f, 1.6f, side * 2.3f), new(-1.8f + i * 0.6f, 2.5f, side * 2.3f), 0.035f, Iron, sides: 5);
            s.Block(new(0, 2.55f, side * 2.3f), new(4.4f, 0.16f, 0.18f), DarkTimber);
            s.Block(new(2.2f, 1.6f, side * 2.3f), new(0.24f, 3.2f, 0.24f), DarkTimber, 0.05f);
            s.Block(new(-2.2f, 1.6f, side * 2.3f), new(0.24f, 3.2f, 0.24f), DarkTimber, 0.05f);
        }

        s.Block(new(-1.85f, 0.95f, -1.3f), new(0.6f, 0.4f, 1.4f), DarkTimber);
        // Starts at 1.15, the top of the manger's block, so the filling lies on it rather than
        // inside.
        s.At(new(-1.85f, 1.15f, -1.3f), 0, () => WorkRooms.Litter(s, new(0.24f, 0.2f, 0.56f), 90));
        // Placed so that its frame stands out from the back wall's boards, which end at x = -2.13.
        s.Window(new(-2.12f, 2.2f, 0.8f), 1, 0.8f, flowers: false);
    }

    private static void Anvil(Sculptor s)
    {
        s.Rod(new(0, 0, 0), new(0, 0.55f, 0), 0.3f, DarkTimber, 0.27f, sides: 10);
        s.Block(new(0, 0.62f, 0), new(0.3f, 0.14f, 0.4f), Iron);
        s.Block(new(0, 0.74f, 0), new(0.16f, 0.16f, 0.22f), Iron);
        s.Block(new(0, 0.87f, -0.04f), new(0.22f, 0.14f, 0.5f), Iron);
        // Narrows from 0.09 almost to a point, and begins inside the top block so that the two
        // join.
        s.Rod(new(0, 0.88f, 0.18f), new(0, 0.91f, 0.52f), 0.09f, Iron, 0.01f);
    }
}
