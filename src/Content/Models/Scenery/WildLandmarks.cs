using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>Mountains and old stones by which one knows a country from afar. Like <see cref="Landmarks"/> they face x.</summary>
public static class WildLandmarks
{
    private static readonly string[] s_fiord = ["#2f7f3f", "#3f8850", "#5d7f66", "#6e7f88", "#7f8f9a", "#f4f8fb", "#fbfdff"];
    private static readonly string[] s_granite = ["#dfe7ec", "#7d7078", "#98807e", "#b3958a", "#cba898", "#dcbca8"];

    /// <summary>A steep green peak that rises out of the water, snow on its tip, with lower ones at its sides.</summary>
    public static void FiordPeak(Sculptor s)
    {
        Peak(s, new(-24, 0, -84), new(62, 88, 70), 1.2f, 3, s_fiord);
        Peak(s, new(-30, 0, 88), new(66, 102, 76), 1.2f, 6, s_fiord);
        Peak(s, new(-6, 0, 2), new(78, 152, 82), 1.35f, 1, s_fiord);
        s.Ball(new(44, -5, -48), new(30, 17, 52), "#4c8f52", "#6cab5c", rough: 0.05f, detail: 3);
        s.Ball(new(46, -6, 56), new(28, 19, 56), "#4c8f52", "#79b562", rough: 0.05f, detail: 3);
    }

    /// <summary>Needles of pale granite side by side above a glacier.</summary>
    public static void GraniteNeedles(Sculptor s)
    {
        s.Ball(new(-14, -12, 0), new(66, 44, 150), "#98a58c", "#eef3f7", rough: 0.06f, detail: 3);
        (float Z, float High, float Wide)[] needles = [(-70, 58, 20), (-46, 84, 22), (-23, 70, 17), (4, 140, 31), (33, 98, 22), (55, 78, 18), (78, 54, 19)];
        for (int i = 0; i < needles.Length; i++)
            Peak(s, new(-12 + i * 5 % 4 * 4, 14, needles[i].Z), new(needles[i].Wide, needles[i].High, needles[i].Wide), 0.8f, i, s_granite);
    }

    /// <summary>A ring of great stones on a green hill; some still carry a beam.</summary>
    public static void StoneRing(Sculptor s)
    {
        const int Stones = 14;
        const string Grey = "#a9a79c";
        s.Ball(new(0, -16, 0), new(74, 32, 96), "#68a04e", "#8cbc62", rough: 0.02f, detail: 3);
        for (int i = 0; i < Stones; i++)
        {
            if (i is 4 or 9)
                continue;
            float turn = i * MathF.Tau / Stones;
            var place = new Vector3(MathF.Cos(turn) * 26, 13, MathF.Sin(turn) * 36);
            s.At(place, -turn * 57.3f, () =>
            {
                s.Block(new(0, 8, 0), new(4.5f, 20, 7.5f), i % 3 == 0 ? "#98968c" : Grey, 0.8f);
                if (i is not (3 or 8 or 11 or 13))
                    s.Block(new(0, 19.5f, 7), new(5.5f, 4, 19), "#b7b5a8", 0.8f);
            });
        }
    }

    /// <summary>A mountain with ribs and gullies that run down from its tip.</summary>
    /// <param name="s">Builds it.</param>
    /// <param name="foot">The middle of the mountain on the ground.</param>
    /// <param name="size">Half its width, its height, and half its depth.</param>
    /// <param name="hollow">1 for straight flanks, more for a wide foot, less for a tower.</param>
    /// <param name="seed">Another one has other ribs.</param>
    /// <param name="colours">From the foot up.</param>
    private static void Peak(Sculptor s, Vector3 foot, Vector3 size, float hollow, int seed, string[] colours)
    {
        const int Columns = 32, Rows = 9;
        var places = new Vector3[Columns, Rows];
        var paints = new string[Columns, Rows];
        for (int i = 0; i < Columns; i++)
        {
            float turn = i * MathF.Tau / Columns;
            float rib = 0.6f * MathF.Sin(turn * 4 + seed * 1.9f) + 0.4f * MathF.Sin(turn * 9 + seed * 3.1f);
            float last = float.PositiveInfinity;
            for (int row = 0; row < Rows; row++)
            {
                float up = row / (Rows - 1f), crag = MathF.Sin(turn * 3 + row * 2.3f + seed);
                float wide = MathF.Max(MathF.Pow(1 - up, hollow), 0.01f) * (1 + 0.3f * rib + 0.1f * crag);
                // Nothing hangs over.
                last = wide = MathF.Min(wide, last * 0.96f);
                // Ribs reach higher than the gullies between them.
                float height = up + (0.07f * rib + 0.04f * crag) * up * (1 - up) * 4;
                places[i, row] = foot + new Vector3(MathF.Cos(turn) * wide * size.X, height * size.Y - (row == 0 ? 4 : 0), MathF.Sin(turn) * wide * size.Z);
                paints[i, row] = colours[Math.Clamp((int)((up - 0.08f * rib) * colours.Length), 0, colours.Length - 1)];
            }
        }

        s.Ring(places, paints);
    }
}
