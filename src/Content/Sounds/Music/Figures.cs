/*
 * Turns a list of chords with start and length, counted in beats, into the single notes of an
 * accompaniment. Play first looks for the figure in the table of broken chords and steps through
 * its pattern; other names go to PlayWhole, which has one case for each. Pitches come from
 * Chord.Voice, or from Deep for the bass figures.
 */
namespace Fernhoof.Content.Sounds.Music;

/// <summary>Ways to accompany: each turns chords into notes.</summary>
internal static class Figures
{
    // Which note of the chord sounds in each half beat; -1 rests.
    private static readonly Dictionary<string, (int Lowest, float Step, int[] Order)> s_broken = new()
    {
        ["roll"] = (-8, 0.5f, [0, 2, 3, 4, 2, 3, 4, 3]),
        ["banjo"] = (-1, 0.25f, [0, 2, 3, 1, 2, 3, 0, 3, 2, 0, 3, 1, 2, 3, 2, 3]),
        ["waltz"] = (-8, 0.5f, [0, 2, 3, 4, 3, 2]),
        ["drops"] = (11, 1f, [2, -1, 1, 3]),
        ["gallop"] = (-13, 0.25f, [0, -1, 0, 0]),
    };

    /// <summary>
    /// The body runs only while the result is read, so an unknown figure throws then and not at the
    /// call, and not at all without chords. The line serves only that message.
    /// </summary>
    public static IEnumerable<ScoreNote> Play(string figure, string instrument, List<(Chord Chord, float Start, float Length)> chords, int line)
    {
        foreach (var (chord, start, length) in chords)
        {
            if (s_broken.TryGetValue(figure, out var broken))
            {
                // Five notes are asked for, so the numbers in an Order must stay from -1 to 4.
                int[] notes = chord.Voice(broken.Lowest, 5);
                // The pattern starts anew with each chord and is cut or repeated to fit: 4 beats
                // of roll make 8 steps, 2 beats only the first 4.
                int steps = (int)MathF.Round(length / broken.Step);
                for (int i = 0; i < steps; i++)
                {
                    int which = broken.Order[i % broken.Order.Length];
                    // Each note lasts three steps and so rings into the next ones, as on open
                    // strings.
                    if (which >= 0)
                        yield return new ScoreNote(instrument, notes[which], start + (i * broken.Step), broken.Step * 3f, i == 0 ? 1f : i % 2 == 0 ? 0.8f : 0.62f);
                }
                continue;
            }
            foreach (var note in PlayWhole(figure, instrument, chord, start, length, line))
                yield return note;
        }
    }

    /// <summary>Where a bass plays: from its second lowest string on.</summary>
    private static int Deep(int tone) => tone - (tone > 7 ? 36 : 24);

    private static IEnumerable<ScoreNote> PlayWhole(string figure, string instrument, Chord chord, float start, float length, int line)
    {
        // Deep folds 0 to 11 into -28 to -17: 7 becomes -17, but 8 becomes -28.
        int low = Deep(chord.Bass);
        switch (figure)
        {
            case "hold":
                foreach (int note in chord.Voice(-5, 4))
                    yield return new ScoreNote(instrument, note, start, length, 0.8f);
                break;
            case "strum":
                for (float beat = 0f; beat < length; beat++)
                {
                    // Played on the half beat, lowest note first, each 0.02 beats after the other,
                    // as a hand crosses the strings.
                    foreach (var (note, i) in chord.Voice(-8, 5).Select(static (note, i) => (note, i)))
                        yield return new ScoreNote(instrument, note, start + beat + 0.5f + (i * 0.02f), 0.4f, 0.55f);
                }
                break;
            case "chop":
                // Only the second beat of each pair sounds, so a chord of one beat gets nothing.
                for (float beat = 1f; beat < length; beat += 2f)
                {
                    foreach (int note in chord.Voice(-3, 3))
                        yield return new ScoreNote(instrument, note, start + beat, 0.25f, 0.8f);
                }
                break;
            case "root":
                yield return new ScoreNote(instrument, low, start, length, 1f);
                break;
            case "two":
                // Root and fifth by turns, as a walking bass player does.
                int fifth = chord.Root + chord.Steps[2];
                // The fifth may lie above 11, and Deep expects 0 to 11, hence the remainder: for
                // G, 7 + 7 = 14 becomes 2, then -22.
                for (float beat = 0f; beat < length; beat += 2f)
                    yield return new ScoreNote(instrument, beat % 4f < 2f ? low : Deep(fifth % 12), start + beat, 1.6f, beat == 0f ? 1f : 0.85f);
                break;
            case "pulse":
                // The small margin keeps a length that is a hair too long from adding one more
                // note at the end.
                for (float beat = 0f; beat < length - 0.01f; beat += 0.5f)
                    yield return new ScoreNote(instrument, low, start + beat, 0.45f, beat % 1f == 0f ? 1f : 0.7f);
                break;
            default:
                throw new ScoreException(line, $"There is no figure '{figure}'.");
        }
    }
}
