/*
 * Builds small groups of people, animals, vehicles and stalls by adding shapes to the Sculptor it
 * is given; the methods return nothing, so the sculptor holds the result. Height is y, and figures
 * with a turn of 0 face x. Most groups place their parts through At or Within, whose callback
 * draws in a local frame, and share the private helpers for sunshades, picnics, guests and dogs.
 * Several callbacks use a for counter of the loop around them, so they count on being run before
 * that loop moves on. Wind is state on the sculptor, and the methods that use it set it just
 * before the shapes it is meant for.
 */
using System.Numerics;
using static Fernhoof.Content.Models.Scenery.Paints;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Who spends the day on the grass inside the track, a group of some 12 m in one model. They look at the runners.</summary>
public static class Infield
{
    /// <summary>A lorry and a trailer side by side with their ramps down, and hay before them.</summary>
    public static void HorseBoxes(Sculptor s)
    {
        // The callback draws the lorry about its own origin; At supplies the place and the turn in
        // degrees.
        s.At(new(0, 0, -2.6f), 25, () => Vehicles.HorseLorry(s));
        s.At(new(-0.6f, 0, 2.8f), -15, () => Vehicles.HorseTrailer(s));
        s.At(new(2.4f, 0, 0.3f), 60, () => FarmThings.HayBale(s));
        s.At(new(2.9f, 0, 1.4f), 10, () => FarmThings.HayBale(s));
    }

    public static void Tractor(Sculptor s) => s.At(Vector3.Zero, 70, () => Vehicles.Tractor(s));

    /// <summary>Horses at grass behind a fence.</summary>
    public static void Paddock(Sculptor s)
    {
        // The four lengths stand at z −4.5, −1.5, 1.5 and 4.5, so the row is centred on the group
        // and lies on the side the horses' watchers would face, x 1.8.
        for (int i = 0; i < 4; i++)
            s.At(new(1.8f, 0, i * 3 - 4.5f), 0, () => FarmThings.Fence(s));
        Herds.Horses(s);
    }

    /// <summary>A family day out: people behind a rope, two sunshades, a blanket with a basket.</summary>
    public static void Onlookers(Sculptor s)
    {
        foreach (float z in new[] { -5f, -1.7f, 1.7f, 5f })
            s.Rod(new(1, RaceCourse.InGround, z), new(1, 0.95f, z), 0.05f, White, sides: 5);
        // The rope shares x 1 and the end values ±5 with the posts above, and hangs at 0.88, just
        // under their tops at 0.95. Move posts and rope together.
        s.Rod(new(1, 0.88f, -5), new(1, 0.88f, 5), 0.025f, Red, sides: 4);
        People.Standing(s, 9, 9);
        Sunshade(s, new(-2.2f, 0, -2.8f), Red);
        Sunshade(s, new(-1.9f, 0, 3.3f), Yellow);
        Picnic(s, new(-2.1f, 0, 0.2f));
    }

    /// <summary>Small round tables under sunshades.</summary>
    public static void Cafe(Sculptor s)
    {
        for (int table = 0; table < 3; table++)
        {
            // Tables 0, 1 and 2 land at z −3.6, 0 and 3.6; the remainder pushes the middle one
            // back to x −1.6, and the turns 0, 50 and 100 keep the seats from lining up.
            s.At(new(table % 2 * -1.6f, 0, table * 3.6f - 3.6f), table * 50, () =>
            {
                Sunshade(s, Vector3.Zero, table == 1 ? Blue : Red);
                s.Rod(new(0, 0.72f, 0), new(0, 0.78f, 0), 0.5f, White, sides: 10);
                // Turning about the table's middle carries a guest round it: seats come at 0, 115
                // and 230 degrees, which leaves a wider gap of 130 before the first. The numbers
                // run from 0 to 8 with no repeat.
                for (int i = 0; i < 3; i++)
                    s.At(Vector3.Zero, i * 115, () => Guest(s, new(-0.85f, 0, 0), table * 3 + i));
            });
        }
    }

    /// <summary>Long tables with benches, mugs and many guests.</summary>
    public static void LongTables(Sculptor s)
    {
        for (int table = 0; table < 2; table++)
        {
            // The first table stands at (0, −1.2) and the second at (−2.6, 1.2), so they are
            // staggered rather than in line.
            s.At(new(table * -2.6f, 0, table * 2.4f - 1.2f), 0, () =>
            {
                s.Block(new(0, 0.75f, 0), new(0.8f, 0.07f, 5), Plank, 0.02f);
                foreach (float x in new[] { -0.75f, 0.75f })
                    s.Block(new(x, 0.45f, 0), new(0.3f, 0.06f, 5), Plank, 0.02f);
                // Each trestle is 1.5 wide, enough to reach the middle of both benches at ±0.75,
                // so one board carries table and seats.
                foreach (float z in new[] { -2f, 2f })
                    s.Block(new(0, 0.36f, z), new(1.5f, 0.7f, 0.08f), DarkTimber, 0);
                for (int i = 0; i < 8; i++)
                {
                    // Even i sits on the x side and odd i opposite. The whole-number division i /
                    // 2 gives both the same z: i 4 and 5 give 2 * 1.25 - 1.9 = 0.6.
                    float side = i % 2 == 0 ? 1 : -1, z = i / 2 * 1.25f - 1.9f;
                    // Figures face x when unturned, so those on the x side need 180 to look at the
                    // table. Numbers run 0 to 7 at the first table and 3 to 10 at the second.
                    s.At(new(side * 0.75f, 0, z), side > 0 ? 180 : 0, () => People.One(s, Vector3.Zero, 0, i + table * 3, isSeated: true));
                    s.Rod(new(side * 0.2f, 0.78f, z + 0.2f), new(side * 0.2f, 0.98f, z + 0.2f), 0.07f, Yellow, sides: 6);
                }
            });
        }

        Sunshade(s, new(-1.4f, 0, -3.4f), Red);
        Sunshade(s, new(-1.2f, 0, 3.6f), Yellow);
    }

    /// <summary>Stalls under striped cloth, with fruit in heaps.</summary>
    public static void Market(Sculptor s)
    {
        string[] fruit = ["#f08a2c", "#d6404a", "#8cc152", "#f3d03c"];
        for (int stall = 0; stall < 3; stall++)
        {
            // Stalls 0, 1 and 2 turn by −14, 0 and 14 degrees, and the middle one stands 0.7
            // further back, so the row bends in a shallow arc.
            s.At(new(stall % 2 * -0.7f, 0, stall * 3.5f - 3.5f), stall * 14 - 14, () =>
            {
                s.Block(new(0.3f, 0.42f, 0), new(1, 0.84f, 2.6f), stall == 1 ? Plank : Timber, 0.04f);
                // Heaps are centred at 0.88 over a counter whose top is 0.84, so their lower
                // halves are sunk in it. Adding stall to the index shifts the order of colours by
                // one from stall to stall.
                for (int i = 0; i < 4; i++)
                    s.Ball(new(0.35f, 0.88f, i * 0.62f - 0.93f), new(0.38f, 0.26f, 0.28f), fruit[(i + stall) % 4], rough: 0.08f, detail: 1);
                foreach (float z in new[] { -1.35f, 1.35f })
                {
                    // The cloth falls from 2.65 at x −1 to 1.95 at x 1.2, which puts it near 2.03
                    // here and 2.62 over the back posts. Heights of 2 and 2.6 therefore end just
                    // beneath it; change the slope and the posts together.
                    s.Rod(new(0.95f, 0, z), new(0.95f, 2, z), 0.04f, White, sides: 4);
                    s.Rod(new(-0.9f, 0, z), new(-0.9f, 2.6f, z), 0.04f, White, sides: 4);
                }

                string stripe = stall switch { 0 => Red, 1 => Blue, _ => Yellow };
                for (int i = 0; i < 6; i++)
                {
                    // Six strips of 0.5 cover z −1.5 to 1.5. The end of one is the start of the
                    // next, so the striped roof has no gaps.
                    float from = i * 0.5f - 1.5f;
                    s.Cloth([new(-1, 2.65f, from), new(-1, 2.65f, from + 0.5f)], [new(1.2f, 1.95f, from), new(1.2f, 1.95f, from + 0.5f)], i % 2 == 0 ? stripe : White);
                }

                // The seller stands behind the counter, whose back edge is at 0.3 - 0.5 = −0.2,
                // and looks over it. The numbers are 2, 7 and 12.
                People.One(s, new(-0.45f, 0, 0.3f), 0, stall * 5 + 2);
            });
        }

        People.One(s, new(1.7f, 0, -2.2f), 190, 4);
        People.One(s, new(1.9f, 0, 1.3f), 160, 9);
        People.One(s, new(2, 0, 2), 200, 3);
    }

    /// <summary>Red benches under large red parasols.</summary>
    public static void TeaParty(Sculptor s)
    {
        const string Lacquer = "#d8352f";
        for (int i = 0; i < 3; i++)
        {
            float z = i * 3.4f - 3.4f;
            s.Block(new(0, 0.42f, z), new(0.9f, 0.1f, 2.2f), Lacquer, 0.03f);
            s.Block(new(0, 0.2f, z), new(0.7f, 0.4f, 1.7f), DarkTimber, 0);
            // The same colour goes in twice because the second one is White by default, which
            // would make stripes.
            Sunshade(s, new(-0.7f, 0, z + 0.5f), Lacquer, Lacquer);
            People.One(s, new(0.05f, 0, z - 0.5f), 10, i * 4 + 1, isSeated: true, shirt: i == 1 ? "#8d6bc0" : Pink);
            // The middle bench gets one guest and the outer two get a pair.
            if (i != 1)
                People.One(s, new(0.05f, 0, z + 0.45f), -15, i * 4 + 2, isSeated: true, shirt: "#5c7fb8");
        }
    }

    /// <summary>Lanterns of stone among moss and round bushes.</summary>
    public static void StoneLanterns(Sculptor s)
    {
        foreach (var (x, z, size) in new[] { (0f, -3f, 1f), (-1f, 0.6f, 1.2f), (0.2f, 3.6f, 0.9f) })
        {
            // Scale comes before translation, so a lantern grows from its foot and stays at x, z.
            // The other way round, its place would be scaled as well.
            s.Within(Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(x, 0, z), () =>
            {
                s.Rod(Vector3.Zero, new(0, 0.25f, 0), 0.5f, DarkStone, 0.4f, sides: 6);
                s.Rod(new(0, 0.2f, 0), new(0, 1.15f, 0), 0.17f, Stone, sides: 8);
                s.Rod(new(0, 1.1f, 0), new(0, 1.3f, 0), 0.25f, Stone, 0.42f, sides: 6);
                s.Rod(new(0, 1.3f, 0), new(0, 1.7f, 0), 0.26f, "#ffe6a0", sides: 6);
                s.Rod(new(0, 1.7f, 0), new(0, 2.05f, 0), 0.62f, Stone, 0.14f, sides: 6);
                s.Ball(new(0, 2.12f, 0), new(0.13f, 0.17f, 0.13f), Stone, detail: 1);
            });
            // This bush is drawn outside the scaled frame, so it follows the lantern's place but
            // not its size.
            s.Ball(new(x - 0.9f, 0.2f, z + 1.2f), new(0.8f, 0.62f, 0.8f), Petal, OtherPetal, rough: 0.04f);
        }
    }

    /// <summary>Carps of cloth on high poles, the largest on top.</summary>
    public static void CarpStreamers(Sculptor s)
    {
        foreach (var (z, height) in new[] { (-3.5f, 7.5f), (2.5f, 6.4f) })
        {
            // Clears the function left by the pole before, so that this pole and its knob are
            // added without wind.
            s.Wind = null;
            s.Rod(new(0, RaceCourse.InGround, z), new(0, height, z), 0.07f, White, sides: 6);
            s.Ball(new(0, height + 0.1f, z), new(0.16f), Yellow, detail: 1);
            // Sway grows with the distance from this pole: none at the mouth's end, about 0.32 at
            // 2.7 m. The function reads this pass's z, so it has to be set anew for each pole.
            s.Wind = place => MathF.Abs(place.Z - z) * 0.12f;
            for (int i = 0; i < 4; i++)
            {
                // Lower carps are shorter: lengths go 2.7, 2.3, 1.9, 1.5, and each hangs 1.15
                // below the last. On the 6.4 pole the lowest is at 2.45.
                float length = 2.7f - i * 0.4f, up = height - 0.5f - i * 1.15f;
                string colour = new[] { "#2f3d63", "#dc3f38", "#2f7fc4", "#f08a3c" }[i];
                s.Rod(new(0, up, z + 0.1f), new(0, up - 0.15f, z + length), 0.36f - i * 0.04f, colour, 0.14f, sides: 7);
                // The white ring is 0.02 wider than the body's mouth, so it shows around the cloth
                // instead of lying hidden in it.
                s.Rod(new(0, up, z + 0.05f), new(0, up, z + 0.3f), 0.38f - i * 0.04f, White, sides: 7);
                // The tail's third point lies 0.2 short of the body's end, so the fin overlaps the
                // body and no gap opens between them.
                s.Leaf(new(0, up + 0.3f, z + length + 0.5f), new(0, up - 0.6f, z + length + 0.5f), new(0, up - 0.13f, z + length - 0.2f), Vector3.UnitX, colour, colour);
            }
        }
    }

    /// <summary>Children with kites high above them.</summary>
    public static void Kites(Sculptor s)
    {
        string[] colours = [Red, Yellow, Blue];
        for (int i = 0; i < 3; i++)
        {
            float z = i * 4 - 4;
            s.Wind = null;
            People.One(s, new(i % 2, 0, z), 180, 3 + i * 4);
            // The kites stand at (−5, 7, −1.6), (−7, 8.3, 2.4) and (−5, 9.6, 6.4). They are on the
            // −x side, which is why the children are turned by 180.
            var kite = new Vector3(-5 - i % 2 * 2, 7 + i * 1.3f, z + 2.4f);
            // The string runs from hand height to the kite's middle and is added while there is
            // still no wind.
            s.Rod(new(i % 2, 1.1f, z), kite, 0.012f, White, sides: 3);
            // Max keeps the sway at zero up to 4 m; at 7 m it is 0.21. Kite and tail come after
            // this line and are what it acts on.
            s.Wind = place => MathF.Max(place.Y - 4, 0) * 0.07f;
            // Left is made by subtraction, so its −0.25 turns into a rise: both side corners lie
            // 0.25 above the middle and 0.85 to either side. The two leaves below share the edge
            // between them.
            Vector3 top = kite + new Vector3(0.3f, 1, 0), foot = kite - new Vector3(0.3f, 1.1f, 0), left = kite - new Vector3(0, -0.25f, 0.85f), right = kite + new Vector3(0, 0.25f, 0.85f);
            s.Leaf(left, right, top, Vector3.UnitX, colours[i], colours[i]);
            s.Leaf(left, right, foot, Vector3.UnitX, White, colours[i]);
            // Bows hang 0.4, 0.8 and 1.2 under the foot. The remainder gives the first two the
            // colours of the other kites and the third this kite's own.
            for (int bow = 1; bow < 4; bow++)
                s.Leaf(foot + new Vector3(0, -0.4f * bow, 0.22f), foot + new Vector3(0, -0.4f * bow, -0.22f), foot + new Vector3(0, -0.4f * bow - 0.2f, 0), Vector3.UnitX, colours[(i + bow) % 3], colours[(i + bow) % 3]);
        }
    }

    /// <summary>Small towers of stone roofs between blossoming bushes.</summary>
    public static void StonePagodas(Sculptor s)
    {
        foreach (var (x, z, storeys) in new[] { (0f, -2.6f, 3), (-0.8f, 2.2f, 4) })
        {
            s.Block(new(x, 0.15f, z), new(1.5f, 0.3f, 1.5f), DarkStone);
            for (int i = 0; i < storeys; i++)
            {
                // Storeys start on the base, whose top is 0.3, and rise by 0.62. That is the 0.38
                // to the roof's foot plus the roof's 0.24, so each roof ends where the next storey
                // begins; change the three together.
                float half = 0.42f - i * 0.06f, up = 0.3f + i * 0.62f;
                s.Block(new(x, up + 0.2f, z), new(half * 1.5f, 0.4f, half * 1.5f), Stone);
                s.Hip(new(x, up + 0.38f, z), new(half + 0.3f), new(half * 0.6f), 0.24f, Stone);
            }
        }

        foreach (float z in new[] { -4.6f, -0.3f, 4.4f })
            s.Ball(new(0.4f, 0.25f, z), new(0.9f, 0.7f, 0.9f), Petal, OtherPetal, rough: 0.05f);
    }

    /// <summary>Two lions of cloth dance to a drum.</summary>
    public static void LionDance(Sculptor s)
    {
        foreach (var (z, turn, fur) in new[] { (-2.8f, 25f, "#dc3530"), (1.8f, -30f, "#f4b32c") })
        {
            // The whole lion is built facing x around its own middle, so one turn moves head, body
            // and legs together.
            s.At(new(0, 0, z), turn, () =>
            {
                s.Ball(new(-0.7f, 1.15f, 0), new(1.15f, 0.42f, 0.45f), fur, White, rough: 0.08f);
                s.Ball(new(0.75f, 1.55f, 0), new(0.5f, 0.46f, 0.56f), fur, rough: 0.04f);
                s.Ball(new(1.1f, 1.35f, 0), new(0.32f, 0.16f, 0.42f), White, detail: 1);
                s.Rod(new(0.75f, 1.95f, 0), new(0.7f, 2.25f, 0), 0.1f, Yellow, 0.03f, sides: 5);
                // One pass makes an eye, a front leg and a hind leg on the same side. The legs
                // widen upwards and end inside the body.
                foreach (float side in new[] { -0.25f, 0.25f })
                {
                    s.Ball(new(1.13f, 1.7f, side), new(0.1f, 0.13f, 0.13f), White, Dark, detail: 1);
                    s.Rod(new(0.6f, 0, side), new(0.6f, 1.2f, side), 0.13f, fur, 0.16f, sides: 6);
                    s.Rod(new(-1.3f, 0, side), new(-1.3f, 1.1f, side), 0.13f, fur, 0.16f, sides: 6);
                }
            });
        }

        s.Rod(new(-0.4f, 0.5f, 4.3f), new(-0.4f, 1.2f, 4.3f), 0.55f, "#dc3530", sides: 12);
        // The skin begins where the drum's shell ends, at 1.2, and is 0.05 narrower, so a red rim
        // is left around it.
        s.Rod(new(-0.4f, 1.2f, 4.3f), new(-0.4f, 1.24f, 4.3f), 0.5f, Cream, sides: 12);
        People.One(s, new(-1.2f, 0, 4.3f), 0, 1, shirt: "#f4b32c");
        People.One(s, new(-1.8f, 0, -0.6f), 0, 6);
        People.One(s, new(-2, 0, 0.4f), 0, 7);
        People.One(s, new(-1.9f, 0, 1.4f), 0, 8);
    }

    /// <summary>Red lanterns on lines between poles.</summary>
    public static void Lanterns(Sculptor s)
    {
        foreach (float z in new[] { -7f, 0f, 7f })
            s.Rod(new(0, RaceCourse.InGround, z), new(0, 4.6f, z), 0.07f, "#8e2f2a", sides: 6);
        // Set after the poles, so it is meant for the lanterns alone. It grows downwards from zero
        // at 4.4: a lantern at 3.75 gets about 0.05, and its tassel more.
        s.Wind = place => MathF.Max(4.4f - place.Y, 0) * 0.08f;
        for (int i = 0; i < 10; i++)
        {
            // i / 5 picks the span and i % 5 the place in it, so z goes −6.1 to −0.9, then 0.9 to
            // 6.1, clear of the poles. The square makes each row sag: 4.03 at its ends, 3.75 in
            // the middle.
            float z = i / 5 * 7 + i % 5 * 1.3f - 6.1f, up = 3.75f + 0.07f * MathF.Pow(i % 5 - 2, 2);
            s.Ball(new(0, up, z), new(0.42f, 0.36f, 0.42f), "#e23b32", detail: 1);
            s.Rod(new(0, up + 0.3f, z), new(0, up + 0.55f, z), 0.1f, Yellow, 0.02f, sides: 4);
            // The tassel reaches up to 0.33 below the lantern's middle, a little inside its half
            // height of 0.36, so the two join.
            s.Rod(new(0, up - 0.7f, z), new(0, up - 0.33f, z), 0.05f, Yellow, sides: 4);
        }
    }

    /// <summary>Children at play before a goal.</summary>
    public static void Football(Sculptor s)
    {
        foreach (float x in new[] { -1.6f, 1.4f })
            s.Rod(new(x, 0, -5), new(x, 1.9f, -5), 0.06f, White, sides: 5);
        s.Rod(new(-1.6f, 1.9f, -5), new(1.4f, 1.9f, -5), 0.06f, White, sides: 5);
        s.Ball(new(0.3f, 0.16f, -0.6f), new(0.17f), White, detail: 1);
        (float X, float Z, float Turn)[] players = [(0, -4.5f, -90), (0.6f, -1.6f, -80), (-0.5f, 0.2f, 80), (1.3f, 1.4f, 100), (-1.6f, 2.2f, 60), (0.2f, 4, 90)];
        // Even places in the list play in yellow with numbers 3, 7 and 11, odd ones in blue with
        // 10, 16 and 22. The first two players are turned the opposite way along z from the rest.
        for (int i = 0; i < players.Length; i++)
            People.One(s, new(players[i].X, 0, players[i].Z), players[i].Turn, i % 2 == 0 ? 3 + i * 2 : 7 + i * 3, shirt: i % 2 == 0 ? Yellow : Blue);
    }

    /// <summary>Three play and sing under very wide hats, and some listen.</summary>
    public static void Band(Sculptor s)
    {
        for (int i = 0; i < 3; i++)
        {
            // The players stand at z −2.6, −0.9 and 0.8 and turn by −18, 0 and 18. Since all three
            // share the number 5, the shirt is what sets the middle one apart.
            s.At(new(0.4f - i % 2 * 0.5f, 0, i * 1.7f - 2.6f), i * 18 - 18, () =>
            {
                People.One(s, Vector3.Zero, 0, 5, shirt: i == 1 ? Red : "#33343f");
                // Brim and crown are placed by height alone, to fit a standing figure at the
                // origin; they do not follow the figure if it is moved or seated.
                s.Rod(new(0, 1.72f, 0), new(0, 1.78f, 0), 0.56f, Yellow, 0.6f, sides: 12);
                s.Rod(new(0, 1.74f, 0), new(0, 2.08f, 0), 0.2f, Yellow, 0.08f, sides: 8);
                s.Ball(new(0.26f, 0.98f, 0.08f), new(0.1f, 0.2f, 0.24f), "#c77a35", detail: 1);
                s.Ball(new(0.26f, 1.1f, -0.16f), new(0.09f, 0.14f, 0.17f), "#c77a35", detail: 1);
                s.Rod(new(0.26f, 1.14f, -0.2f), new(0.26f, 1.42f, -0.75f), 0.04f, DarkTimber, sides: 4);
            });
        }

        Sunshade(s, new(-1.4f, 0, 3), Red, Yellow);
        for (int i = 0; i < 3; i++)
            People.One(s, new(0.1f - i % 2 * 0.5f, 0, 2.2f + i * 0.9f), -40, i * 3 + 1);
    }

    /// <summary>Boats of birch ashore, beside split wood and a fire.</summary>
    public static void Canoes(Sculptor s)
    {
        foreach (var (x, z, turn, colour) in new[] { (0.2f, -3.4f, 80f, Red), (-0.9f, -2.6f, 95f, "#e8a33c"), (-2, -3.2f, 84f, "#3f8f5a") })
        {
            s.At(new(x, 0.28f, z), turn, () =>
            {
                s.Ball(Vector3.Zero, new(2.3f, 0.36f, 0.42f), colour, detail: 2);
                // The brown inside is narrower than the hull but tops out at 0.16 + 0.24 = 0.4,
                // above the hull's 0.36, so it shows along the middle.
                s.Ball(new(0, 0.16f, 0), new(1.8f, 0.24f, 0.3f), "#7a5232", detail: 1);
            });
        }

        // Logs 0 to 4 lie at height 0.2, z 1.3 to 2.98. Logs 5 to 8 lie at 0.54 and count from i -
        // 4.5, so they start at 1.51, half a step along, and rest in the hollows.
        for (int i = 0; i < 9; i++)
            s.Rod(new(-1.8f, i < 5 ? 0.2f : 0.54f, 1.3f + (i < 5 ? i : i - 4.5f) * 0.42f), new(0.2f, i < 5 ? 0.2f : 0.54f, 1.3f + (i < 5 ? i : i - 4.5f) * 0.42f), 0.2f, i % 2 == 0 ? "#b98653" : "#a8703f", sides: 7);
        People.One(s, new(1.4f, 0, 0), 0, 9);
        People.One(s, new(1.5f, 0, 0.9f), 0, 4);
        People.One(s, new(1.2f, 0, 1.8f), 0, 7);
    }

    /// <summary>Casks of wine, piled up.</summary>
    public static void Barrels(Sculptor s)
    {
        for (int i = 0; i < 9; i++)
        {
            int row = i < 4 ? 0 : i < 7 ? 1 : 2;
            // Rows hold 4, 3 and 2 casks. Taking off the row's middle index (1.5, 5, 7.5) centres
            // it: the second row gets z −1.04, 0 and 1.04. With a rise of 0.84, neighbours in two
            // rows are 0.99 apart, just touching at a radius of 0.5.
            float z = (i - (row == 0 ? 1.5f : row == 1 ? 5 : 7.5f)) * 1.04f, up = 0.5f + row * 0.84f;
            // Two tapered halves meet at the widest point and give the cask its belly.
            s.Rod(new(-0.6f, up, z), new(0, up, z), 0.4f, Plank, 0.5f, sides: 9);
            s.Rod(new(0, up, z), new(0.6f, up, z), 0.5f, Plank, 0.4f, sides: 9);
            // The hoop's 0.475 is more than the cask's radius here, which falls from 0.45 to 0.43,
            // so it stands proud of the wood.
            s.Rod(new(0.3f, up, z), new(0.4f, up, z), 0.475f, Iron, sides: 9);
        }

        s.At(new(0.2f, 0, 4), 0, () =>
        {
            s.Block(new(0, 0.75f, 0), new(1, 0.08f, 1.8f), Timber);
            s.Block(new(0, 0.37f, 0), new(0.8f, 0.7f, 0.1f), DarkTimber);
            for (int i = 0; i < 4; i++)
                s.Rod(new(0.1f, 0.79f, i * 0.4f - 0.6f), new(0.1f, 1.1f, i * 0.4f - 0.6f), 0.07f, "#7a2f45", 0.03f, sides: 6);
        });
        People.One(s, new(-0.9f, 0, 3.6f), 0, 2);
        People.One(s, new(1.3f, 0, 4.6f), 190, 5);
    }

    /// <summary>Cattlemen on horseback, in ponchos and hats.</summary>
    public static void Riders(Sculptor s)
    {
        foreach (var (x, z, turn, coat, poncho) in new[] { (0.6f, -3.6f, 40f, "#6f4128", Red), (-0.6f, 0, -25f, "#d8cfc0", Blue), (0.4f, 3.6f, -60f, "#a0622f", "#e8a33c") })
        {
            // Horse and rider are placed separately with the same x, z and turn; change one and
            // the rider leaves the saddle.
            Herds.Horse(s, new(x, 0, z), turn, 1, coat, "#2f2320", grazes: false);
            s.At(new(x, 0, z), turn, () =>
            {
                s.Rod(new(-0.05f, 1.3f, 0), new(0, 2.25f, 0), 0.5f, poncho, 0.12f, sides: 8);
                s.Ball(new(0.02f, 2.4f, 0), new(0.13f, 0.16f, 0.13f), "#c98f66", detail: 1);
                s.Rod(new(0.02f, 2.48f, 0), new(0.02f, 2.51f, 0), 0.34f, Dark, sides: 9);
                s.Rod(new(0.02f, 2.5f, 0), new(0.02f, 2.68f, 0), 0.15f, Dark, 0.12f, sides: 7);
            });
        }
    }

    /// <summary>Two fine old cars on the grass, and what was in their baskets.</summary>
    public static void OldCars(Sculptor s)
    {
        s.At(new(-0.6f, 0, -3.4f), 50, () => Vehicles.Roadster(s, "#2f6b4a"));
        s.At(new(-0.8f, 0, 3.2f), 115, () => Vehicles.Roadster(s, Cream));
        Picnic(s, new(0.7f, 0, -0.1f));
        // The pair sit just behind the blanket, whose near edge is at 0.7 - 0.85 = −0.15.
        People.One(s, new(-0.4f, 0, -0.6f), 10, 2, isSeated: true);
        People.One(s, new(-0.4f, 0, 0.6f), -10, 5, isSeated: true);
        People.One(s, new(1.5f, 0, 2.2f), 0, 4);
        People.One(s, new(1.5f, 0, 3), 0, 3);
    }

    /// <summary>A pickup full of hay, and more of it on the ground.</summary>
    public static void HayPickup(Sculptor s)
    {
        s.At(new(-0.4f, 0, -1.6f), 60, () =>
        {
            Vehicles.Pickup(s, Blue);
            // Inside the pickup's callback, so the bales move and turn with it. Two lie at 0.95
            // and two at 1.52; Shepherd stands its dogs at that same 0.95.
            for (int i = 0; i < 4; i++)
                s.At(new(-1.1f - i % 2 * 0.7f, i < 2 ? 0.95f : 1.52f, 0), 0, () => FarmThings.HayBale(s));
        });
        s.At(new(0.2f, 0, 3), 20, () => FarmThings.HayRoll(s));
        s.At(new(-1.4f, 0, 4.6f), 80, () => FarmThings.HayRoll(s));
        People.One(s, new(1.2f, 0, 1), 0, 4);
        People.One(s, new(1.3f, 0, 1.9f), 0, 7);
    }

    /// <summary>A shepherd's pickup with his dogs, and churns of milk.</summary>
    public static void Shepherd(Sculptor s)
    {
        s.At(new(-0.2f, 0, -1.4f), -70, () =>
        {
            Vehicles.Pickup(s, "#3f7f6a");
            foreach (float x in new[] { -1.1f, -1.8f })
                Dog(s, new(x, 0.95f, 0), 70);
        });
        Dog(s, new(1.4f, 0, 2.2f), -20);
        People.One(s, new(0.6f, 0, 2.8f), 0, 1);
        // Remainder and division make two rows of two: x −0.8 and −0.2, z 4 and 4.6.
        for (int i = 0; i < 4; i++)
            s.Rod(new(-0.8f + i % 2 * 0.6f, 0, 4 + i / 2 * 0.6f), new(-0.8f + i % 2 * 0.6f, 0.75f, 4 + i / 2 * 0.6f), 0.24f, Steel, 0.17f, sides: 8);
    }

    /// <summary>A camper with its awning out, chairs and boards for the surf.</summary>
    public static void Camper(Sculptor s)
    {
        s.At(new(-1.2f, 0, 0), 90, () => Vehicles.Camper(s, "#3fa7a0"));
        for (int i = 0; i < 6; i++)
        {
            // Six strips of 0.55 join edge to edge from z −1.65 to 1.65.
            float from = i * 0.55f - 1.65f;
            s.Cloth([new(-0.3f, 2.15f, from), new(-0.3f, 2.15f, from + 0.55f)], [new(1.7f, 1.85f, from), new(1.7f, 1.85f, from + 0.55f)], i % 2 == 0 ? Yellow : White);
        }

        foreach (float z in new[] { -1.6f, 1.6f })
            s.Rod(new(1.65f, 0, z), new(1.65f, 1.87f, z), 0.03f, White, sides: 4);
        People.One(s, new(0.8f, 0, -0.7f), 0, 5, isSeated: true);
        People.One(s, new(0.8f, 0, 0.6f), 0, 2, isSeated: true);
        foreach (var (z, colour) in new[] { (3.1f, "#f0653a"), (3.8f, "#f6d24a"), (4.5f, "#4fb0d8") })
        {
            s.Rod(new(-0.6f, 0, z), new(-0.6f, 1.2f, z), 0.05f, DarkTimber, sides: 4);
            // The board is a flat ball with a half height of 1.2 centred at 1.2, so it stands on
            // end and just touches the ground.
            s.Ball(new(-0.4f, 1.2f, z), new(0.06f, 1.2f, 0.3f), colour, White);
        }
    }

    /// <summary>An open car on its way to the animals.</summary>
    public static void Safari(Sculptor s)
    {
        s.At(new(-0.4f, 0, -0.6f), 65, () =>
        {
            Vehicles.SafariCar(s);
            // Two rows of two, at x 0.3 and −0.8, raised by 0.65 to sit in the car.
            for (int i = 0; i < 4; i++)
                People.One(s, new(0.3f - i / 2 * 1.1f, 0.65f, i % 2 * 0.8f - 0.4f), 0, i + 4, isSeated: true);
        });
        People.One(s, new(1.4f, 0, 2.8f), 0, 2, shirt: "#d8b46a");
        People.One(s, new(1.2f, 0, 3.7f), 0, 6, shirt: Red);
    }

    /// <summary>
    /// Built with the head towards x and the paws at y 0, so place is where it stands, be it grass
    /// or a load bed.
    /// </summary>
    private static void Dog(Sculptor s, Vector3 place, float turn) => s.At(place, turn, () =>
    {
        s.Ball(new(0, 0.42f, 0), new(0.36f, 0.16f, 0.14f), "#2c2a2c", detail: 1);
        s.Ball(new(0.42f, 0.62f, 0), new(0.17f, 0.12f, 0.11f), "#2c2a2c", White, detail: 1);
        s.Rod(new(0.25f, 0.4f, 0), new(0.36f, 0.6f, 0), 0.12f, White, 0.09f, sides: 5);
        // One block serves for a pair of legs, which is why it is 0.2 wide.
        foreach (float x in new[] { -0.24f, 0.24f })
            s.Block(new(x, 0.17f, 0), new(0.08f, 0.34f, 0.2f), White, 0);
    });

    private static void Guest(Sculptor s, Vector3 place, int number)
    {
        // The seat's top comes to 0.48, as on the benches in LongTables. The figure itself is
        // still placed at ground level.
        s.Block(place + new Vector3(-0.05f, 0.24f, 0), new(0.4f, 0.48f, 0.4f), DarkTimber, 0);
        People.One(s, place, 0, number, isSeated: true);
    }

    private static void Picnic(Sculptor s, Vector3 place)
    {
        // The blanket starts at 0.01, so it does not lie in the same plane as the ground, and ends
        // at 0.05, where the basket stands.
        s.Block(place + new Vector3(0, 0.03f, 0), new(1.7f, 0.04f, 2.2f), Blue, 0);
        s.Block(place + new Vector3(-0.3f, 0.2f, 0.5f), new(0.4f, 0.3f, 0.55f), Plank, 0.04f);
    }

    private static void Sunshade(Sculptor s, Vector3 place, string colour, string other = White)
    {
        // Keep this even: the colours alternate by i % 2, and an odd count would put two of the
        // same side by side where the ring closes.
        const int Sides = 8;
        s.Rod(place, place + new Vector3(0, 2.6f, 0), 0.04f, White, sides: 5);
        var top = place + new Vector3(0, 2.75f, 0);
        Vector3 Edge(int corner)
        {
            // Corner 8 comes round to corner 0, so the last leaf needs no special case. The rim
            // lies 1.5 out and 0.55 below the top, at 2.2 above the foot.
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Sides);
            return top + new Vector3(cos * 1.5f, -0.55f, sin * 1.5f);
        }

        // The direction is the leaf's outward slope lifted by 2.4, which gives about 0.6 out and
        // 0.8 up.
        for (int i = 0; i < Sides; i++)
            s.Leaf(Edge(i), Edge(i + 1), top, Vector3.Normalize((Edge(i) + Edge(i + 1)) / 2 - top + Vector3.UnitY * 2.4f), i % 2 == 0 ? colour : other, i % 2 == 0 ? colour : other);
    }
}
