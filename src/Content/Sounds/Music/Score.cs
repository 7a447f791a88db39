using System.Globalization;

namespace Fernhoof.Content.Sounds.Music;

/// <summary>
/// A piece of music as a text that people can read:
/// <code>
/// tempo 96                  beats a minute
/// beats 4                   beats in a bar
/// loud horn 1.3 | bass 0.5  how loud instruments are in this piece; 1 without a word
/// play A A B                parts in their order; the whole repeats for ever
///
/// part A
/// chords  G | D | Em | C D
/// flute   b4 d5 . e5 | - . d5 .     notes share their bar evenly; a dot holds, a dash rests
/// guitar  @roll                     a figure that follows the chords
/// kick    x . . . | x . x .         x strong, o soft
/// </code>
/// A line that begins with | goes on with the one before. A line for an instrument that has fewer bars than its part is played again from its start.
/// </summary>
public sealed class Score
{
    private readonly List<ScoreNote> _notes = [];
    private readonly Dictionary<string, float> _loudness = [];

    public IReadOnlyList<ScoreNote> Notes => _notes;
    public float Tempo { get; private set; } = 100f;
    public float BeatsInBar { get; private set; } = 4f;

    /// <summary>Share of a beat by which off-beats come late.</summary>
    public float Swing { get; private set; }

    public float Beats { get; private set; }

    public float Seconds => Beats * 60f / Tempo;

    /// <exception cref="ScoreException">The text breaks the rules above.</exception>
    public static Score Read(IReadOnlyList<string> lines)
    {
        var score = new Score();
        var parts = new Dictionary<string, ScorePart>();
        string[] order = [];
        int orderLine = 0;
        ScorePart? part = null;
        for (int i = 0; i < lines.Count; i++)
        {
            string line = lines[i].Split("  #")[0].Trim();
            if (line.Length == 0 || line[0] == '#')
                continue;
            if (line[0] == '|')
            {
                (part ?? throw new ScoreException(i + 1, "There is nothing to go on with.")).Continue(line[1..], i + 1);
                continue;
            }
            string[] words = line.Split(' ', 2, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            string text = words.Length > 1 ? words[1] : throw new ScoreException(i + 1, $"'{words[0]}' says nothing.");
            switch (words[0])
            {
                case "tempo":
                    score.Tempo = Number(text, i);
                    break;
                case "beats":
                    score.BeatsInBar = Number(text, i);
                    break;
                case "swing":
                    score.Swing = Number(text, i);
                    break;
                case "loud":
                    foreach (string[] each in text.Split('|').Select(static each => each.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
                        score._loudness[each[0]] = Number(each[^1], i);
                    break;
                case "play":
                    order = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                    orderLine = i + 1;
                    break;
                case "part":
                    parts[text] = part = new ScorePart(score.BeatsInBar);
                    break;
                default:
                    (part ?? throw new ScoreException(i + 1, "Music belongs into a part.")).Add(words[0], text, i + 1);
                    break;
            }
        }
        foreach (string name in order)
        {
            if (!parts.TryGetValue(name, out var next))
                throw new ScoreException(orderLine, $"There is no part '{name}'.");
            score._notes.AddRange(next.Play().Select(note => note with { Start = score.Swung(note.Start) + score.Beats, Strength = note.Strength * score._loudness.GetValueOrDefault(note.Instrument, 1f) }));
            score.Beats += next.Beats;
        }
        return score;
    }

    private float Swung(float beat)
    {
        float within = beat - MathF.Floor(beat);
        return MathF.Abs(within - 0.5f) < 0.01f ? beat + Swing : beat;
    }

    private static float Number(string text, int line) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && value >= 0f ? value : throw new ScoreException(line + 1, $"'{text}' is no number.");
}
