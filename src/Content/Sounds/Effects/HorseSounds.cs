using Engine.Maths;

namespace Fernhoof.Content.Sounds.Effects;

/// <summary>Hooves and voices.</summary>
internal static class HorseSounds
{
    /// <summary>
    /// A high call that is held, breaks, and falls to a rough flutter on the rest of the breath. No beat of the flutter is like
    /// another: an even one is heard as a siren.
    /// </summary>
    public static Signal Whinny(float seconds, float pitch, int seed)
    {
        var dice = new RandomSource(seed);
        const float broken = 0.4f;
        float[] beats = Flutter(dice, seconds, _ => dice.Range(9f, 12f));
        float[] rough = Wander(dice, seconds, 140f);

        // 0 while the call is held, 1 soon after it breaks.
        float Break(float t) => Math.Clamp(((t / seconds) - broken) * 8f, 0f, 1f);
        float Beat(float t) => beats[(int)(t * Signal.Rate)];
        float Hertz(float t)
        {
            float share = t / seconds;
            float line = share < 0.1f ? 850f + (650f * MathF.Sin(share / 0.1f * MathF.PI * 0.5f))
                : share < broken ? 1500f + (90f * MathF.Sin((share - 0.1f) / (broken - 0.1f) * MathF.PI))
                : 1500f * MathF.Pow(0.3f, MathF.Pow((share - broken) / (1f - broken), 0.8f));
            float shake = 0.02f + (0.045f * Break(t));
            return pitch * line * (1f + (shake * rough[(int)(t * Signal.Rate)]) + (0.13f * Break(t) * (Beat(t) - 0.5f)));
        }

        float Strength(float t)
        {
            float share = t / seconds;
            return MathF.Min(share * 14f, 1f) * MathF.Pow(1f - share, 0.65f) * (1f - (0.8f * Break(t) * (1f - Beat(t))));
        }

        // The throat of a horse that runs out of breath swings at half the pitch as well.
        var throat = Signal.Tone(seconds, Hertz, Waves.Saw)
            .Add(Signal.Tone(seconds, t => Hertz(t) * 0.5f, Waves.Saw).Shape(t => 0.8f * Break(t)))
            .Add(Signal.Noise(seconds, seed).Shape(t => 0.55f + (0.65f * Break(t))));
        Signal Ring(float hertz, float resonance) => new Signal([.. throat.Samples]).BandPass(hertz, resonance);
        var voice = Ring(1100f, 1.4f).Add(Ring(2100f, 1.8f), gain: 1.1f).Add(Ring(3600f, 1.6f), gain: 1.3f).Add(Ring(500f, 1f), gain: 0.35f);
        return voice.Shape(Strength).Drive(1.6f)
            .Add(Snort(0.5f, seed + 7), seconds - 0.12f, 0.1f)
            .Room(0.16f, 0.7f).Level(0.75f);
    }

    /// <summary>Air through loose lips: it flutters.</summary>
    public static Signal Snort(float seconds, int seed)
    {
        float[] lips = Flutter(new RandomSource(seed), seconds, t => 27f - (9f * t / seconds));
        return Signal.Noise(seconds, seed)
            .Shape(t => 0.3f + (0.7f * lips[(int)(t * Signal.Rate)]))
            .Add(Signal.Tone(seconds, t => 74f - (18f * t / seconds), Waves.Saw), gain: 0.3f)
            .LowPass(t => 3200f * MathF.Exp(-t * 2f), 1.1f).HighPass(90f)
            .Fade(0.03f, seconds * 0.6f)
            .Level(0.65f);
    }

    /// <summary>The low greeting: closed mouth, pulses in the chest.</summary>
    public static Signal Nicker(int seed, float seconds = 0.9f, float pitch = 1f)
    {
        float[] chest = Flutter(new RandomSource(seed), seconds, _ => 14f * MathF.Sqrt(pitch));
        return Signal.Tone(seconds, t => pitch * (128f + (26f * MathF.Sin(t / seconds * 3.06f))), Waves.Saw)
            .Add(Signal.Noise(seconds, seed), gain: 0.25f)
            .BandPass(480f * pitch, 0.9f)
            .Shape(t => MathF.Pow(chest[(int)(t * Signal.Rate)], 1.4f))
            .Fade(0.08f, 0.4f)
            .Room(0.1f, 0.4f).Level(0.6f);
    }

    /// <summary>Teeth on hay.</summary>
    public static Signal Munch(int bites, int seed)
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

    /// <summary>One hoof on turf: a thud, the ground that gives way, and a little earth that flies. Small speakers play all but the thud.</summary>
    public static Signal Hoof(float pitch, int seed) => Signal.Tone(0.16f, t => pitch * (82f + (110f * MathF.Exp(-t * 52f)))).Pluck(0.028f).Gain(0.45f)
        .Add(Signal.Noise(0.14f, seed).BandPass(330f * pitch, 0.8f).Pluck(0.022f, 0.001f), gain: 2.4f)
        .Add(Signal.Noise(0.06f, seed + 50).BandPass(1100f * pitch, 0.9f).Pluck(0.008f, 0.0005f), gain: 0.8f)
        .Add(Signal.Noise(0.1f, seed + 90).BandPass(2600f, 0.8f).Pluck(0.02f, 0.012f), 0.015f, 0.18f);

    public static Signal Walk()
    {
        var steps = Signal.Silence(1.2f);
        for (int i = 0; i < 4; i++)
            steps.Add(Hoof(0.95f + (i % 3 * 0.06f), i + 1), i * 0.29f, i % 2 == 0 ? 0.9f : 0.7f);
        return steps.Level(0.6f);
    }

    /// <summary>Three beats and a pause, twenty strides, then from the start.</summary>
    public static Signal Gallop()
    {
        var dice = new RandomSource(11);
        const float stride = 0.42f;
        const int strides = 10;
        var run = Signal.Silence(stride * strides);
        for (int i = 0; i < strides; i++)
        {
            foreach (var (beat, strength) in (ReadOnlySpan<(float, float)>)[(0.02f, 0.7f), (0.1f, 0.85f), (0.2f, 1f), (0.29f, 0.8f)])
                AddRound(run, Hoof(dice.Range(0.88f, 1.12f), dice.Range(1, 9999)), (i * stride) + beat + dice.Range(0f, 0.008f), strength * dice.Range(0.85f, 1f));
        }
        return run.Level(0.75f);
    }

    /// <summary>A breath in every stride.</summary>
    public static Signal GallopBreath()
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
    public static Signal Field(int horses, float near)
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
                    AddRound(run, Hoof(dice.Range(0.8f, 1.15f), dice.Range(1, 9999)), late + ((i + beat) * stride) + dice.Range(0f, 0.01f), loud * dice.Range(0.7f, 1f));
            }
        }
        float bright = 300f + (3200f * near * near);
        return run.Round(loop => loop.LowPass(bright)).Level(0.75f);
    }

    /// <summary>The field comes, thunders past after a second and a half, and goes.</summary>
    public static Signal FieldPasses()
    {
        var run = Field(9, 1f);
        var whole = new Signal([.. run.Samples]).Gain(1f);
        return whole.LowPass(static t => 350f + (4200f * MathF.Exp(-MathF.Pow((t - 1.5f) / 0.8f, 2f))))
            .Shape(static t => 0.08f + (0.92f * MathF.Exp(-MathF.Pow((t - 1.5f) / 1f, 2f))))
            .Fade(0.3f, 0.8f).Level(0.8f);
    }

    /// <summary>Beats from 0 to 1 and back, each a little off in time and depth.</summary>
    private static float[] Flutter(RandomSource dice, float seconds, Func<float, float> perSecond)
    {
        float[] beats = new float[(int)(seconds * Signal.Rate) + 1];
        for (int at = 0; at < beats.Length;)
        {
            int length = (int)(Signal.Rate / perSecond((float)at / Signal.Rate) * dice.Range(0.85f, 1.15f));
            float depth = dice.Range(0.75f, 1f);
            for (int i = 0; i < length && at < beats.Length; i++, at++)
                beats[at] = 1f - (depth * (0.5f + (0.5f * MathF.Cos((float)i / length * MathF.Tau))));
        }
        return beats;
    }

    /// <summary>From -1 to 1 without aim, so many turns a second.</summary>
    private static float[] Wander(RandomSource dice, float seconds, float turns)
    {
        float[] way = new float[(int)(seconds * Signal.Rate) + 1];
        float from = 0f, to = 0f;
        int step = (int)(Signal.Rate / turns);
        for (int i = 0; i < way.Length; i++)
        {
            if (i % step == 0)
                (from, to) = (to, dice.Range(-1f, 1f));
            way[i] = float.Lerp(from, to, (float)(i % step) / step);
        }
        return way;
    }

    /// <summary>What runs over the end goes on at the beginning, so that the loop has no seam.</summary>
    public static void AddRound(Signal loop, Signal sound, float at, float gain)
    {
        int start = (int)(at * Signal.Rate), length = loop.Samples.Length;
        for (int i = 0; i < sound.Samples.Length; i++)
            loop.Samples[(start + i) % length] += sound.Samples[i] * gain;
    }
}
