namespace Fernhoof.Content.Sounds;

/// <summary>
/// A sound in the making: samples of one channel from -1 to 1. Every operation that bends it gives it back, so that a sound
/// reads from its source to its finish.
/// </summary>
public sealed class Signal(float[] samples)
{
    public const int Rate = 32000;

    public float[] Samples { get; private set; } = samples;

    public float Seconds => (float)Samples.Length / Rate;

    public static Signal Silence(float seconds) => new(new float[(int)(seconds * Rate)]);

    /// <summary>From a function of the time in seconds.</summary>
    public static Signal Make(float seconds, Func<float, float> at)
    {
        var made = Silence(seconds);
        for (int i = 0; i < made.Samples.Length; i++)
            made.Samples[i] = at((float)i / Rate);
        return made;
    }

    /// <summary>A tone whose pitch may change; the wave gets the phase from 0 to 1.</summary>
    public static Signal Tone(float seconds, Func<float, float> hertz, Func<float, float>? wave = null)
    {
        wave ??= Waves.Sine;
        double phase = 0;
        return Make(seconds, t =>
        {
            float value = wave((float)phase);
            phase += hertz(t) / Rate;
            phase -= Math.Floor(phase);
            return value;
        });
    }

    /// <summary>Hiss. The same seed gives the same hiss.</summary>
    public static Signal Noise(float seconds, int seed = 1)
    {
        var dice = new Engine.Maths.RandomSource(seed);
        return Make(seconds, _ => (dice.Value * 2f) - 1f);
    }

    /// <summary>Volume over time.</summary>
    public Signal Shape(Func<float, float> volume)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= volume((float)i / Rate);
        return this;
    }

    /// <summary>Begins within a moment and dies away; <paramref name="half"/> is the time in which it halves.</summary>
    public Signal Pluck(float half, float attack = 0.002f) =>
        Shape(t => MathF.Min(t / attack, 1f) * MathF.Pow(0.5f, MathF.Max(t - attack, 0f) / half));

    /// <summary>Fades in and out at its ends.</summary>
    public Signal Fade(float attack, float release)
    {
        float length = Seconds;
        return Shape(t => Math.Clamp(t / attack, 0f, 1f) * Math.Clamp((length - t) / release, 0f, 1f));
    }

    /// <summary>Cuts it to a length, with a fade over the last tenth of a second.</summary>
    public Signal Trim(float seconds)
    {
        Samples = Samples[..Math.Min(Samples.Length, (int)(seconds * Rate))];
        return Fade(0.001f, 0.1f);
    }

    public Signal Gain(float by) => Shape(_ => by);

    /// <summary>Plays it so many times as fast, and as high.</summary>
    public Signal Faster(float by)
    {
        if (by == 1f)
            return this;
        float[] old = Samples;
        float At(int i) => old[Math.Clamp(i, 0, old.Length - 1)];
        Samples = new float[(int)(old.Length / by)];
        for (int i = 0; i < Samples.Length; i++)
        {
            double place = (double)i * by;
            int at = (int)place;
            float t = (float)(place - at), before = At(at - 1), here = At(at), next = At(at + 1), after = At(at + 2);
            // A curve through four points: straight lines between samples are heard as a hiss.
            Samples[i] = here + (0.5f * t * (next - before + (t * ((2f * before) - (5f * here) + (4f * next) - after + (t * ((3f * (here - next)) + after - before))))));
        }
        return this;
    }

    /// <summary>Lays another sound over this one, which grows if need be.</summary>
    public Signal Add(Signal other, float at = 0f, float gain = 1f)
    {
        int start = (int)(at * Rate);
        if (start + other.Samples.Length > Samples.Length)
        {
            float[] longer = new float[start + other.Samples.Length];
            Samples.CopyTo(longer, 0);
            Samples = longer;
        }
        for (int i = 0; i < other.Samples.Length; i++)
            Samples[start + i] += other.Samples[i] * gain;
        return this;
    }

    public Signal LowPass(float hertz, float resonance = 0.7f) => Filter(_ => hertz, resonance, static f => f.Low);

    public Signal HighPass(float hertz, float resonance = 0.7f) => Filter(_ => hertz, resonance, static f => f.High);

    public Signal BandPass(float hertz, float resonance = 2f) => Filter(_ => hertz, resonance, static f => f.Band);

    /// <summary>Lifts the part round a pitch.</summary>
    public Signal Boost(float hertz, float gain) => Add(new Signal([.. Samples]).BandPass(hertz, 1f), gain: gain);

    public Signal LowPass(Func<float, float> hertz, float resonance = 0.7f) => Filter(hertz, resonance, static f => f.Low);

    public Signal BandPass(Func<float, float> hertz, float resonance = 2f) => Filter(hertz, resonance, static f => f.Band);

    /// <summary>Warmth and grit: bends the tops.</summary>
    public Signal Drive(float by)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] = MathF.Tanh(Samples[i] * by) / MathF.Tanh(by);
        return this;
    }

    /// <summary>The sound in a room; its tail makes it longer.</summary>
    public Signal Room(float wet = 0.2f, float seconds = 0.8f)
    {
        var (left, right) = Reverb.Of(Samples, seconds);
        float[] whole = new float[left.Length];
        for (int i = 0; i < whole.Length; i++)
            whole[i] = (i < Samples.Length ? Samples[i] : 0f) + ((left[i] + right[i]) * 0.5f * wet);
        Samples = whole;
        return this;
    }

    /// <summary>Turns the end into the beginning, so that it can be repeated without a seam.</summary>
    public Signal Loop(float overlap)
    {
        int shared = (int)(overlap * Rate), length = Samples.Length - shared;
        float[] loop = Samples[..length];
        for (int i = 0; i < shared; i++)
        {
            float share = (float)i / shared;
            loop[i] = (Samples[i] * MathF.Sqrt(share)) + (Samples[length + i] * MathF.Sqrt(1f - share));
        }
        Samples = loop;
        return this;
    }

    /// <summary>Filters a loop so that it stays one: the filter has heard a whole round before the one that is kept.</summary>
    public Signal Round(Func<Signal, Signal> filter)
    {
        int length = Samples.Length;
        Samples = filter(new Signal([.. Samples, .. Samples])).Samples[length..(2 * length)];
        return this;
    }

    /// <summary>Brings the loudest moment to a level.</summary>
    public Signal Level(float peak = 0.8f)
    {
        float loudest = 1e-6f;
        foreach (float sample in Samples)
            loudest = MathF.Max(loudest, MathF.Abs(sample));
        return Gain(peak / loudest);
    }

    /// <summary>Brings the strongest third of a second to a level: what has it in common is equally loud, whatever its tops.</summary>
    public Signal Even(float level)
    {
        int window = Math.Min(Samples.Length, Rate / 3);
        double power = 0, most = 1e-9;
        for (int i = 0; i < Samples.Length; i++)
        {
            power += Samples[i] * Samples[i];
            if (i >= window)
                power -= Samples[i - window] * Samples[i - window];
            most = Math.Max(most, power);
        }
        return Gain(level / (float)Math.Sqrt(most / window));
    }

    private Signal Filter(Func<float, float> hertz, float resonance, Func<StateFilter, float> output)
    {
        var filter = new StateFilter();
        for (int i = 0; i < Samples.Length; i++)
        {
            if (i % 16 == 0)
                filter.Tune(hertz((float)i / Rate), resonance);
            filter.Feed(Samples[i]);
            Samples[i] = output(filter);
        }
        return this;
    }
}
