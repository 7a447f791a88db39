using System.Globalization;

namespace Fernhoof.Content.Sounds;

/// <summary>
/// Plays any note from recordings of a few: the nearest one, a little faster or slower. A note that is held for longer than it
/// was recorded goes on with its middle.
/// </summary>
internal sealed class RecordedInstrument(string name, bool isHeld, float release)
{
    private const int MiddleC = 60;

    // All notes are equally strong, whoever recorded them.
    private const float Loud = 0.2f;

    // Seconds over which one round of a held note turns into the next.
    private const float Seam = 0.12f;

    // In order: of two notes that are equally near the first is taken, and each computer lists files in its own way.
    private readonly Lazy<(int Note, Signal Sound)[]> _notes = new(() => [.. Directory.GetFiles(Path.Combine(Recording.Instruments, name), "*.wav")
        .Select(static file => (Note: int.Parse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture) - MiddleC, Sound: Recording.Read(file).Even(Loud)))
        .OrderBy(static each => each.Note)]);

    /// <param name="note">Half tones above the middle C.</param>
    /// <param name="seconds">Until it is let go; what is plucked or struck may ring on.</param>
    public Signal Play(float note, float seconds)
    {
        var (recorded, sound) = _notes.Value.MinBy(each => MathF.Abs(each.Note - note));
        var played = new Signal([.. sound.Samples]).Faster(MathF.Pow(2f, (note - recorded) / 12f));
        if (isHeld)
            played = Hold(played, seconds + release, Signal.Rate / (261.63f * MathF.Pow(2f, note / 12f)));
        float length = MathF.Min(seconds + release, played.Seconds);
        return new Signal(played.Samples[..(int)(length * Signal.Rate)]).Fade(0.0005f, MathF.Min(release, length * 0.5f));
    }

    private static Signal Hold(Signal note, float seconds, float period)
    {
        float[] once = note.Samples;
        int seam = (int)(Seam * Signal.Rate), from = once.Length / 3, wanted = (int)(seconds * Signal.Rate);
        // Where the recording is let go.
        int end = once.Length - (Signal.Rate / 25) - seam;
        if (wanted <= end)
            return note;

        // The swings of both ends must meet, or they cancel each other.
        int best = Enumerable.Range(from, (int)period + 1).MaxBy(at => Likeness(once, at, end));
        var held = new List<float>(once[..end]);
        while (held.Count < wanted)
        {
            for (int i = 0; i < seam; i++)
            {
                float share = (float)i / seam;
                held.Add((once[end + i] * (1f - share)) + (once[best + i] * share));
            }
            held.AddRange(once.AsSpan((best + seam)..end));
        }
        return new Signal([.. held]);
    }

    private static float Likeness(float[] samples, int one, int other)
    {
        float sum = 0f;
        for (int i = 0; i < 1500; i++)
            sum += samples[one + i] * samples[other + i];
        return sum;
    }
}
