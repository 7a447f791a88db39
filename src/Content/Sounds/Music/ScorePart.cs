/*
 * Turns the lines of one part into notes whose starts count from the part's own beginning. Add and
 * Continue gather the lines, and Play reads them once the chords, which alone set the length in
 * beats, are complete. Play changes nothing here, so the same part can be played several times. It
 * is lazy: a word that is no note throws only while the result is enumerated.
 */
namespace Fernhoof.Content.Sounds.Music;

/// <summary>Some bars of a score, for all instruments.</summary>
internal sealed class ScorePart(float beatsInBar)
{
    private readonly List<(string Instrument, string[] Bars, int Line)> _lines = [];
    private readonly List<(Chord Chord, float Start, float Length)> _chords = [];

    public float Beats { get; private set; }

    public void Add(string instrument, string text, int line)
    {
        string[] bars = text.Split('|', StringSplitOptions.TrimEntries);
        if (instrument != "chords")
        {
            _lines.Add((instrument, bars, line));
            return;
        }
        foreach (string bar in bars)
        {
            string[] names = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Chords share their bar evenly: "C D" in four beats gives C at 0 and D at 2, each 2
            // long.
            foreach (string name in names)
            {
                var chord = Chord.Parse(name) ?? throw new ScoreException(line, $"'{name}' is no chord.");
                _chords.Add((chord, Beats, beatsInBar / names.Length));
                Beats += beatsInBar / names.Length;
            }
        }
    }

    /// <summary>More bars for the line before.</summary>
    public void Continue(string text, int line)
    {
        // Bars go to the chords only while there is no instrument line, so chords that run over
        // several lines must stand before the instruments.
        if (_lines.Count == 0)
        {
            Add("chords", text, line);
            return;
        }
        var (instrument, bars, first) = _lines[^1];
        _lines[^1] = (instrument, [.. bars, .. text.Split('|', StringSplitOptions.TrimEntries)], first);
    }

    public IEnumerable<ScoreNote> Play()
    {
        // Rounded, because thirds of a bar may add up to a hair less than a whole, and cutting
        // would lose the last bar.
        int count = (int)MathF.Round(Beats / beatsInBar);
        foreach (var (instrument, bars, line) in _lines)
        {
            if (bars[0].StartsWith('@'))
            {
                foreach (var note in Figures.Play(bars[0][1..], instrument, _chords, line))
                    yield return note;
                continue;
            }
            foreach (var note in ReadNotes(instrument, bars, count, line))
                yield return note;
        }
    }

    private IEnumerable<ScoreNote> ReadNotes(string instrument, string[] bars, int count, int line)
    {
        // The note that still sounds, from one bar into the next too. It is given out only when
        // another note, a rest or the end shows that no dot will lengthen it.
        ScoreNote? held = null;
        for (int bar = 0; bar < count; bar++)
        {
            string[] words = bars[bar % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float step = beatsInBar / Math.Max(words.Length, 1);
            for (int i = 0; i < words.Length; i++)
            {
                if (words[i] == ".")
                {
                    // In four beats "d5 . e5 -" gives d5 two beats and e5 one. A dot after a rest
                    // stays silent.
                    held = held is { } longer ? longer with { Length = longer.Length + step } : null;
                    continue;
                }
                if (held is { } done)
                    yield return done;
                held = words[i] == "-" ? null : Note(instrument, words[i], (bar * beatsInBar) + (i * step), step, line);
            }
        }
        if (held is { } last)
            yield return last;
    }

    /// <summary>
    /// A pitched note that starts on a whole beat gets 1, one between beats 0.85; drums say their
    /// strength themselves.
    /// </summary>
    private static ScoreNote Note(string instrument, string word, float start, float length, int line) => word switch
    {
        "x" => new ScoreNote(instrument, 0f, start, length, 1f),
        "o" => new ScoreNote(instrument, 0f, start, length, 0.5f),
        _ => new ScoreNote(instrument, Chord.ParseNote(word) ?? throw new ScoreException(line, $"'{word}' is no note."), start, length, start % 1f < 0.01f ? 1f : 0.85f),
    };
}
