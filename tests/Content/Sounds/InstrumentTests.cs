using Fernhoof.Content.Sounds;
using Fernhoof.Content.Sounds.Music;

namespace Fernhoof.Tests.Content.Sounds;

public class InstrumentTests
{
    // Cents. More is heard as out of tune when two play together.
    private const double Tolerance = 10.0;

    // A section of strings and a bell have no single pitch that could be measured.
    [Test]
    public void everybodyPlaysInTune([Values("guitar", "banjo", "bass", "piano", "flute", "clarinet", "fiddle", "horn", "marimba")] string player, [Values(-8, 2, 14)] int note)
    {
        if (player == "bass")
            note -= 24;
        var sound = Instruments.All[player].Play(note, 1.2f);
        double wanted = 261.6256 * Math.Pow(2, note / 12.0);

        // Vibrato goes up and down around the note.
        double cents = Enumerable.Range(0, 12).Average(window => 1200.0 * Math.Log2(measurePitch(sound, wanted, 0.1f + (0.025f * window)) / wanted));

        Assert.That(cents, Is.EqualTo(0.0).Within(Tolerance));
    }

    [Test]
    public void aLongNoteIsHeldWithoutAGap()
    {
        float[] note = Instruments.All["flute"].Play(2f, 6f).Samples;
        float[] strengths = [.. note.Chunk(Signal.Rate / 10).Skip(2).Take(55).Select(static part => part.Max(MathF.Abs))];
        Assert.That(strengths.Min(), Is.GreaterThan(strengths.Max() * 0.35f));
    }

    // The delay at which the sound resembles itself most, over ten swings.
    private static double measurePitch(Signal sound, double near, float start)
    {
        float[] samples = sound.Samples;
        const int swings = 10, window = Signal.Rate / 8;
        int from = (int)(start * Signal.Rate);
        double Likeness(int delay)
        {
            double sum = 0, power = 1e-9;
            for (int i = from; i < from + window; i++)
            {
                sum += samples[i] * samples[i + delay];
                power += samples[i + delay] * samples[i + delay];
            }
            return sum / Math.Sqrt(power);
        }

        int middle = (int)(swings * Signal.Rate / near), spread = Math.Max(middle / (swings * 4), 2);
        int best = Enumerable.Range(middle - spread, 2 * spread).MaxBy(Likeness);
        double before = Likeness(best - 1), at = Likeness(best), after = Likeness(best + 1);
        double delay = best + (0.5 * (before - after) / (before - (2 * at) + after));
        return swings * Signal.Rate / delay;
    }
}
