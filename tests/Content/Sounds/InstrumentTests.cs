using Fernhoof.Content.Sounds;
using Fernhoof.Content.Sounds.Music;

namespace Fernhoof.Tests.Content.Sounds;

public class InstrumentTests
{
    // A twentieth of a half tone: more is heard as out of tune when two play together.
    private const double Tolerance = 5.0;

    [Test]
    public void everybodyPlaysInTune([Values("guitar", "banjo", "bass", "piano", "flute", "clarinet", "fiddle", "strings", "horn", "marimba", "bell")] string player,
        [Values(-8, 2, 14)] int note)
    {
        if (player == "bass")
            note -= 12;
        var sound = Instruments.All[player].Play(note, 1.2f);
        double wanted = 261.6256 * Math.Pow(2, note / 12.0);

        double cents = 1200.0 * Math.Log2(measurePitch(sound, wanted) / wanted);

        Assert.That(cents, Is.EqualTo(0.0).Within(Tolerance));
    }

    // The delay at which the sound resembles itself most, over ten swings.
    private static double measurePitch(Signal sound, double near)
    {
        float[] samples = sound.Samples;
        const int swings = 10, from = Signal.Rate / 10, window = Signal.Rate / 4;
        double Likeness(int delay)
        {
            double sum = 0;
            for (int i = from; i < from + window; i++)
                sum += samples[i] * samples[i + delay];
            return sum;
        }

        int middle = (int)(swings * Signal.Rate / near), spread = Math.Max(middle / (swings * 4), 2);
        int best = Enumerable.Range(middle - spread, 2 * spread).MaxBy(Likeness);
        double before = Likeness(best - 1), at = Likeness(best), after = Likeness(best + 1);
        double delay = best + (0.5 * (before - after) / (before - (2 * at) + after));
        return swings * Signal.Rate / delay;
    }
}
