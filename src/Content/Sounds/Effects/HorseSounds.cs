using Engine.Maths;

namespace Fernhoof.Content.Sounds.Effects;

/// <summary>Hooves and voices.</summary>
internal static class HorseSounds
{
    /// <summary>
    /// Rises fast, trembles, and falls to a grumble. The tremble is what makes it a horse: twelve times a second, stronger
    /// as the breath runs out.
    /// </summary>
    public static Signal whinny(float seconds, float pitch, int seed)
    {
        var dice = new RandomSource(seed);
        float speed = dice.Range(11.5f, 13.5f);
        float Hertz(float t)
        {
            float share = t / seconds;
            float line = share < 0.12f ? 620f + (share / 0.12f * 560f) : 1180f * MathF.Pow(0.36f, MathF.Pow((share - 0.12f) / 0.88f, 1.25f));
            return pitch * line * (1f + (0.1f * MathF.Min(share * 4f, 1f) * MathF.Sin(t * speed * MathF.Tau)));
        }

        float Strength(float t)
        {
            float share = t / seconds;
            float tremble = 1f - (0.62f * MathF.Min(share * 2.4f, 1f) * (0.5f + (0.5f * MathF.Sin((t * speed * MathF.Tau) + 2f))));
            return MathF.Min(share * 16f, 1f) * MathF.Pow(1f - share, 0.7f) * tremble;
        }

        var voice = Signal.Tone(seconds, Hertz, Waves.Saw);
        // Throat and nostrils let some pitches through; breath goes with them.
        var breath = Signal.Noise(seconds, seed).BandPass(static _ => 2100f, 1.1f).Gain(0.3f);
        var open = new Signal([.. voice.Samples]).BandPass(1250f * pitch, 1.5f);
        var nose = new Signal([.. voice.Samples]).BandPass(2700f, 2.5f).Gain(0.55f);
        var chest = voice.LowPass(750f).Gain(0.5f);
        return chest.Add(open).Add(nose).Add(breath).Shape(Strength).Drive(1.4f)
            .Add(snort(0.5f, seed + 7), seconds - 0.12f, 0.1f)
            .Room(0.16f, 0.7f).Level(0.75f);
    }

    /// <summary>Air through loose lips: it flutters.</summary>
    public static Signal snort(float seconds, int seed) => Signal.Noise(seconds, seed)
        .Shape(t => 0.35f + (0.65f * MathF.Pow(0.5f + (0.5f * MathF.Sin(t * MathF.Tau * (27f - (9f * t / seconds)))), 2f)))
        .Add(Signal.Tone(seconds, t => 74f - (18f * t / seconds), Waves.Saw), gain: 0.5f)
        .LowPass(t => 2600f * MathF.Exp(-t * 2.2f), 1.1f)
        .Fade(0.03f, seconds * 0.6f)
        .Level(0.65f);

    /// <summary>The low greeting: closed mouth, pulses in the chest.</summary>
    public static Signal nicker(int seed) => Signal.Tone(0.9f, static t => 128f + (26f * MathF.Sin(t * 3.4f)), Waves.Saw)
        .Add(Signal.Noise(0.9f, seed), gain: 0.18f)
        .BandPass(480f, 0.9f)
        .Shape(static t => MathF.Pow(0.5f + (0.5f * MathF.Sin((t * 15f * MathF.Tau) - 1.6f)), 1.5f))
        .Fade(0.08f, 0.4f)
        .Room(0.1f, 0.4f).Level(0.6f);

    /// <summary>Teeth on hay.</summary>
    public static Signal munch(int bites, int seed)
    {
        var dice = new RandomSource(seed);
        var meal = Signal.Silence(0.1f);
        for (int i = 0; i < bites; i++)
        {
            var bite = Signal.Silence(0.24f);
            for (int straw = 0; straw < 22; straw++)
                bite.Add(Signal.Noise(0.012f, dice.Range(1, 9999)).BandPass(dice.Range(900f, 3400f), 2.5f).Pluck(0.003f), dice.Range(0f, 0.2f), dice.Range(0.2f, 1f));
            meal.Add(bite.Add(Signal.Noise(0.06f, seed + i).LowPass(420f).Pluck(0.015f), 0.02f, 0.8f), i * dice.Range(0.4f, 0.46f));
        }
        return meal.Level(0.6f);
    }

    /// <summary>One hoof on turf: a thud with a little earth.</summary>
    public static Signal hoof(float pitch, int seed) => Signal.Tone(0.16f, t => pitch * (82f + (110f * MathF.Exp(-t * 52f)))).Pluck(0.028f)
        .Add(Signal.Noise(0.08f, seed).BandPass(520f * pitch, 1.1f).Pluck(0.014f), gain: 1.1f)
        .Add(Signal.Noise(0.05f, seed + 50).BandPass(1500f * pitch, 1.2f).Pluck(0.006f), 0.004f, 0.22f);

    public static Signal walk()
    {
        var steps = Signal.Silence(1.2f);
        for (int i = 0; i < 4; i++)
            steps.Add(hoof(0.95f + (i % 3 * 0.06f), i + 1), i * 0.29f, i % 2 == 0 ? 0.9f : 0.7f);
        return steps.Level(0.6f);
    }

    /// <summary>Three beats and a pause, twenty strides, then from the start.</summary>
    public static Signal gallop()
    {
        var dice = new RandomSource(11);
        const float stride = 0.42f;
        const int strides = 10;
        var run = Signal.Silence(stride * strides);
        for (int i = 0; i < strides; i++)
        {
            foreach (var (beat, strength) in (ReadOnlySpan<(float, float)>)[(0.02f, 0.7f), (0.1f, 0.85f), (0.2f, 1f), (0.29f, 0.8f)])
                AddRound(run, hoof(dice.Range(0.88f, 1.12f), dice.Range(1, 9999)), (i * stride) + beat + dice.Range(0f, 0.008f), strength * dice.Range(0.85f, 1f));
        }
        return run.Level(0.75f);
    }

    /// <summary>A breath in every stride.</summary>
    public static Signal gallopBreath()
    {
        const float stride = 0.42f;
        const int strides = 10;
        var run = Signal.Silence(stride * strides);
        for (int i = 0; i < strides; i++)
        {
            AddRound(run, Signal.Noise(0.17f, i + 1).BandPass(static t => 1250f - (2600f * t), 1.3f).Fade(0.04f, 0.11f), (i * stride) + 0.08f, 0.9f);
            AddRound(run, Signal.Noise(0.12f, i + 40).BandPass(2100f, 1.1f).Fade(0.05f, 0.06f), (i * stride) + 0.29f, 0.3f);
        }
        return run.Level(0.5f);
    }

    /// <summary>Many runners: near ones are single thuds, far ones a rumble.</summary>
    public static Signal field(int horses, float near)
    {
        var dice = new RandomSource(horses);
        const float length = 5.04f;
        var run = Signal.Silence(length);
        for (int horse = 0; horse < horses; horse++)
        {
            // A whole number of strides in the loop for each of them.
            int strides = 11 + (horse % 3);
            float stride = length / strides, late = dice.Range(0f, stride), loud = dice.Range(0.45f, 1f);
            for (int i = 0; i < strides; i++)
            {
                foreach (float beat in (ReadOnlySpan<float>)[0.05f, 0.24f, 0.47f, 0.68f])
                    AddRound(run, hoof(dice.Range(0.8f, 1.15f), dice.Range(1, 9999)), late + ((i + beat) * stride) + dice.Range(0f, 0.01f), loud * dice.Range(0.7f, 1f));
            }
        }
        float bright = 300f + (3200f * near * near);
        return run.LowPass(bright).Level(0.75f);
    }

    /// <summary>The field comes, thunders past and goes.</summary>
    public static Signal fieldPasses()
    {
        var run = field(9, 1f);
        var whole = new Signal([.. run.Samples]).Gain(1f);
        return whole.LowPass(static t => 350f + (4200f * MathF.Exp(-MathF.Pow((t - 2.3f) / 0.9f, 2f))))
            .Shape(static t => 0.08f + (0.92f * MathF.Exp(-MathF.Pow((t - 2.3f) / 1.1f, 2f))))
            .Fade(0.3f, 0.8f).Level(0.8f);
    }

    /// <summary>What runs over the end goes on at the beginning, so that the loop has no seam.</summary>
    public static void AddRound(Signal loop, Signal sound, float at, float gain)
    {
        int start = (int)(at * Signal.Rate), length = loop.Samples.Length;
        for (int i = 0; i < sound.Samples.Length; i++)
            loop.Samples[(start + i) % length] += sound.Samples[i] * gain;
    }
}
