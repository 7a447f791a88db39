using System.Numerics;

namespace Fernhoof.Content.Models.Scenery;

/// <summary>
/// The land that closes the view all around a race course, one closed ring without gaps. Several of them stand behind each other.
/// </summary>
public static class Ranges
{
    private const int RocksBelowSnow = 5;

    /// <summary>Soft green hills.</summary>
    public static void Hills(Sculptor s) => Build(s, new(330, 130, 9, 34, 3), "#7fab6c", "#8cb876", "#a0c984");

    /// <summary>Rolling fields, each in its own green.</summary>
    public static void Fields(Sculptor s) =>
        Build(s, new(320, 170, 10, 30, 7) { IsPatched = true }, "#86b562", "#a9c96a", "#6fa25a", "#c9c77a", "#93bd66");

    /// <summary>Hills under dark firs, whose tops make a ragged edge.</summary>
    public static void Firs(Sculptor s) => Build(s, new(325, 140, 20, 48, 1) { Ragged = 5 }, "#3f7257", "#467c5c", "#548a64");

    /// <summary>Grass as far as one sees, hardly a rise.</summary>
    public static void Plain(Sculptor s) => Build(s, new(360, 220, 3, 10, 5), "#a9b26a", "#bcbf7a", "#cdca8c");

    /// <summary>Sharp peaks of grey rock, white from half way up.</summary>
    public static void Alps(Sculptor s) => Build(s, new(440, 190, 52, 128, 2) { Sharp = 1, Ragged = 10, Snow = 62 }, "#4f7560", "#5d7482", "#64798a", "#6c8193");

    /// <summary>The highest of all: brown and violet walls with little snow.</summary>
    public static void Andes(Sculptor s) => Build(s, new(420, 230, 80, 165, 4) { Sharp = 1, Ragged = 12, Snow = 112 }, "#a57c58", "#8c6454", "#765766", "#6b5468");

    /// <summary>Tables of red rock in layers.</summary>
    public static void Mesas(Sculptor s) => Build(s, new(390, 90, 4, 52, 6) { IsFlatTopped = true }, "#dcae78", "#c9855a", "#b5694a", "#cf8d60", "#dba274");

    /// <summary>Steep domes of rock with green on their shoulders.</summary>
    public static void Domes(Sculptor s) => Build(s, new(370, 130, 6, 96, 8) { IsRound = true }, "#4f9a5c", "#5fa765", "#7c9a7c", "#9a9a92");

    /// <summary>Ridge behind ridge of steep green mountains.</summary>
    public static void Ridges(Sculptor s) => Build(s, new(390, 170, 34, 78, 9) { Sharp = 0.5f, Ragged = 4 }, "#5c9260", "#689c6c", "#7ca583", "#a9aea6");

    /// <summary>A long, even wall of blue hills behind dry grass.</summary>
    public static void Escarpment(Sculptor s) => Build(s, new(470, 150, 26, 46, 11), "#b7a765", "#8f9a6c", "#7f9282");

    private static void Build(Sculptor s, Shape shape, params string[] colours)
    {
        bool hasSnow = shape.Snow > 0;
        // Bare rock looks best in large pieces.
        int columns = hasSnow ? 140 : 210, rows = hasSnow ? RocksBelowSnow + 3 : 7;
        var places = new Vector3[columns, rows];
        var paints = new string[columns, rows];
        for (int i = 0; i < columns; i++)
        {
            var (foot, outward, turn) = Oval.Around(i / (float)columns);
            float snowLine = hasSnow ? shape.FindSnowLine(turn, i) : 1;
            for (int row = 0; row < rows; row++)
            {
                bool isSnow = hasSnow && row >= RocksBelowSnow;
                // Rock and snow have a row each where they meet, so that the line between them is sharp.
                float share = isSnow ? float.Lerp(snowLine, 1, (row - RocksBelowSnow) / 2f) : snowLine * row / ((hasSnow ? RocksBelowSnow : rows) - 1f);
                float rough = shape.Rough(turn, share), height = shape.Height(turn, share);
                places[i, row] = foot + outward * (shape.Distance + shape.Depth * share * (0.9f + 0.1f * rough)) + new Vector3(0, row == 0 ? -1 : height, 0);
                float tint = shape.IsPatched
                    ? (i / 7 * 5 + row / 2 * 3) % colours.Length
                    : height / (shape.High * 0.8f) * colours.Length + rough * 0.35f;
                paints[i, row] = isSnow ? "#fbfdff" : colours[Math.Clamp((int)tint, 0, colours.Length - 1)];
            }
        }

        s.Ring(places, paints, hasEdges: hasSnow);
    }

    /// <param name="Distance">Metres from the middle line of the course to the foot.</param>
    /// <param name="Depth">Metres from the foot to the crest.</param>
    /// <param name="Low">Metres of the lowest part of the crest.</param>
    /// <param name="High">Metres of the highest part.</param>
    /// <param name="Seed">Another ring has other mountains.</param>
    private sealed record Shape(float Distance, float Depth, float Low, float High, int Seed)
    {
        /// <summary>1 makes peaks, 0 soft backs.</summary>
        public float Sharp { get; init; }

        /// <summary>Metres by which the ground is uneven.</summary>
        public float Ragged { get; init; }

        /// <summary>Metres above which it is white; 0 for no snow.</summary>
        public float Snow { get; init; }

        public bool IsFlatTopped { get; init; }
        public bool IsRound { get; init; }
        public bool IsPatched { get; init; }

        /// <summary>Height of the crest, for a turn from 0 to tau. It ends where it began.</summary>
        public float Crest(float turn)
        {
            float soft = 0.5f + 0.5f * Noise(turn, 6);
            float peaks = 1 - MathF.Abs(Noise(turn, 11));
            float share = float.Lerp(soft, peaks * (0.65f + 0.35f * soft), Sharp);
            if (IsFlatTopped)
                share = Math.Clamp((Noise(turn, 8) - 0.05f) * 7, 0, 1) * (0.75f + 0.25f * soft);
            if (IsRound)
                share = MathF.Sqrt(Math.Max(0, Noise(turn, 9))) * (0.55f + 0.45f * soft);
            return float.Lerp(Low, High, share);
        }

        /// <summary>Height of the ground, at a share of the way from the foot to the crest.</summary>
        public float Height(float turn, float share) => (Crest(turn) + Ragged * Rough(turn, share)) * Rise(share);

        public float Rough(float turn, float share) => Noise(turn * 9 + share * 12.6f, 4);

        /// <summary>Share of the way up at which the snow begins: a little higher or lower from column to column.</summary>
        public float FindSnowLine(float turn, int column)
        {
            float height = Snow * (0.86f + column * 5 % 7 * 0.05f), share = 0;
            while (share < 1 && Height(turn, share) < height)
                share += 0.01f;
            return MathF.Min(share, 1);
        }

        public float Rise(float share) => IsFlatTopped ? Math.Clamp(share * 2.2f, 0, 1) : IsRound ? MathF.Sin(share * MathF.PI / 2) : share * (0.55f + 0.45f * share);

        /// <summary>From -1 to 1, the same again after a whole turn.</summary>
        public float Noise(float turn, int waves) =>
            (MathF.Sin(turn * waves + Seed * 1.7f) + 0.6f * MathF.Sin(turn * (waves * 2 + 1) + Seed * 2.9f) + 0.3f * MathF.Sin(turn * (waves * 4 + 3) + Seed)) / 1.9f;
    }
}
