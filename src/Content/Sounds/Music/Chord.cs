namespace Fernhoof.Content.Sounds.Music;

/// <summary>A chord by its usual name: C, F#m, G7, Dsus, Am7, C/E.</summary>
public sealed class Chord
{
    private const string Letters = "C D EF G A B";

    private Chord(int root, int bass, int[] steps)
    {
        Root = root;
        Bass = bass;
        Steps = steps;
    }

    /// <summary>Half tones above C, 0 to 11.</summary>
    public int Root { get; }

    /// <summary>The lowest note; the root unless another is named after a slash.</summary>
    public int Bass { get; }

    /// <summary>Half tones above the root.</summary>
    public int[] Steps { get; }

    /// <summary>Null for what is no chord.</summary>
    public static Chord? Parse(string text)
    {
        string[] halves = text.Split('/');
        int at = 0;
        if (halves.Length > 2 || ReadLetter(halves[0], ref at) is not { } root)
            return null;
        int[]? steps = halves[0][at..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "sus" => [0, 5, 7],
            "add9" => [0, 4, 7, 14],
            "6" => [0, 4, 7, 9],
            _ => null,
        };
        int bassAt = 0;
        int? bass = halves.Length == 2 ? ReadLetter(halves[1], ref bassAt) : root;
        return steps is null || bass is null ? null : new Chord(root, bass.Value, steps);
    }

    /// <summary>A note such as d5 or f#4, in half tones above the middle C; null for anything else.</summary>
    public static int? ParseNote(string text)
    {
        int at = 0;
        if (ReadLetter(text, ref at) is not { } letter || at != text.Length - 1 || !char.IsAsciiDigit(text[at]))
            return null;
        return letter + ((text[at] - '4') * 12);
    }

    /// <summary>The notes of the chord, the lowest of them at or above a given one.</summary>
    public int[] Voice(int lowest, int count)
    {
        var notes = new List<int>();
        for (int octave = -36; notes.Count < count; octave += 12)
        {
            foreach (int step in Steps)
            {
                if (Root + step + octave >= lowest)
                    notes.Add(Root + step + octave);
            }
        }
        return [.. notes.Order().Take(count)];
    }

    private static int? ReadLetter(string text, ref int at)
    {
        int letter = at < text.Length ? Letters.IndexOf(char.ToUpperInvariant(text[at])) : -1;
        if (letter < 0 || text[at] == ' ')
            return null;
        at++;
        if (at < text.Length && text[at] is '#' or 'b' && at < text.Length)
            letter += text[at++] == '#' ? 1 : -1;
        return (letter + 12) % 12;
    }
}
