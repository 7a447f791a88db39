using Engine.Maths;
using Fernhoof.Content.Sounds.Effects;

namespace Fernhoof.Content.Sounds.Music;

/// <summary>Who can play in a score. Each gives the sound of one note.</summary>
public static class Instruments
{
    /// <param name="Play">Sound of a note: pitch in half tones above the middle C, and length in seconds.</param>
    /// <param name="Volume">Within the orchestra.</param>
    /// <param name="Place">-1 left, 1 right.</param>
    /// <param name="Room">How much of the hall is heard, 0 to 1.</param>
    public sealed record Player(Func<float, float, Signal> Play, float Volume, float Place, float Room);

    public static IReadOnlyDictionary<string, Player> All { get; } = new Dictionary<string, Player>
    {
        ["guitar"] = new(static (note, _) => plucked(note, 2.2f, 0.5f, 0.9965f), 0.34f, -0.35f, 0.25f),
        ["banjo"] = new(static (note, _) => plucked(note, 0.7f, 0.85f, 0.985f).HighPass(220f), 0.26f, 0.4f, 0.12f),
        ["bass"] = new(bass, 0.5f, 0f, 0.05f),
        ["piano"] = new(piano, 0.36f, -0.1f, 0.3f),
        ["flute"] = new(flute, 0.3f, 0.2f, 0.4f),
        ["whistle"] = new(static (note, length) => flute(note + 12f, length), 0.17f, 0.3f, 0.4f),
        ["clarinet"] = new(clarinet, 0.24f, -0.2f, 0.3f),
        ["fiddle"] = new(fiddle, 0.24f, 0.15f, 0.35f),
        ["strings"] = new(strings, 0.13f, 0f, 0.5f),
        ["horn"] = new(static (note, length) => Brass.Note(note, length + 0.05f), 0.3f, -0.15f, 0.45f),
        ["marimba"] = new(static (note, _) => Chime.Note(note, 0.9f, 0.1f), 0.3f, 0.3f, 0.25f),
        ["bell"] = new(static (note, _) => Chime.Note(note, 1.6f, 1f), 0.15f, -0.4f, 0.6f),
        ["kick"] = new(static (_, _) => Signal.Tone(0.25f, static t => 48f + (90f * MathF.Exp(-t * 45f))).Pluck(0.05f), 0.55f, 0f, 0.05f),
        ["snare"] = new(static (_, _) => Signal.Noise(0.2f, 1).BandPass(2300f, 0.7f).Pluck(0.03f).Add(Signal.Tone(0.12f, static _ => 185f).Pluck(0.025f), gain: 0.5f), 0.24f, 0.05f, 0.2f),
        ["brush"] = new(static (_, _) => Signal.Noise(0.16f, 2).BandPass(3400f, 0.6f).Fade(0.02f, 0.12f), 0.1f, 0.15f, 0.15f),
        ["shaker"] = new(static (_, _) => Signal.Noise(0.08f, 3).HighPass(5200f).Fade(0.02f, 0.05f), 0.09f, -0.45f, 0.1f),
        ["clop"] = new(static (_, _) => Signal.Tone(0.09f, static t => 780f + (120f * MathF.Exp(-t * 70f))).Pluck(0.012f), 0.17f, 0.35f, 0.25f),
        ["tom"] = new(static (_, _) => Signal.Tone(0.35f, static t => 92f + (45f * MathF.Exp(-t * 20f))).Pluck(0.07f), 0.4f, -0.2f, 0.3f),
    };

    // A burst of noise runs round a loop as long as one swing, and each round takes off its highest notes.
    private static Signal plucked(float note, float seconds, float bright, float kept)
    {
        var dice = new RandomSource((int)note + 100);
        // Half a sample is what the averaging itself delays.
        float period = (Signal.Rate / Chime.Hertz(note)) - 0.5f;
        int length = (int)period;
        float late = (1f - (period - length)) / (1f + (period - length));
        float[] loop = new float[length];
        float soft = 0f;
        for (int i = 0; i < length; i++)
            loop[i] = soft += ((dice.Value * 2f) - 1f - soft) * bright;

        var tone = Signal.Silence(seconds);
        float last = 0f, input = 0f, output = 0f;
        for (int i = 0; i < tone.Samples.Length; i++)
        {
            float now = loop[i % length];
            float average = (now + last) * 0.5f * kept;
            last = now;
            // An all-pass makes up for the part of a sample by which the loop is too short; without it high notes are off.
            output = (late * (average - output)) + input;
            input = average;
            loop[i % length] = output;
            tone.Samples[i] = now;
        }
        return tone.HighPass(70f).Fade(0.001f, seconds * 0.4f).Level(0.7f);
    }

    private static Signal bass(float note, float seconds)
    {
        float hertz = Chime.Hertz(note);
        return Signal.Tone(seconds + 0.12f, _ => hertz).Add(Signal.Tone(seconds + 0.12f, _ => hertz * 2f, Waves.Triangle), gain: 0.3f)
            .Pluck(0.55f, 0.006f).Add(Signal.Noise(0.02f, 4).LowPass(700f).Pluck(0.005f), gain: 0.3f).Fade(0.004f, 0.1f);
    }

    private static Signal piano(float note, float seconds)
    {
        float hertz = Chime.Hertz(note), length = MathF.Min(seconds + 0.5f, 3.5f);
        var sound = Signal.Silence(length);
        for (int harmonic = 1; harmonic <= 7 && hertz * harmonic < 9000f; harmonic++)
        {
            // Stiff strings: overtones lie a little high, and the high ones die first.
            float pitch = hertz * harmonic * (1f + (0.0003f * harmonic * harmonic));
            sound.Add(Signal.Tone(length, _ => pitch).Pluck(0.75f / (0.6f + (harmonic * 0.45f)), 0.003f), gain: 0.9f / MathF.Pow(harmonic, 1.35f));
        }
        return sound.Add(Signal.Noise(0.03f, 5).LowPass(1300f).Pluck(0.006f), gain: 0.12f).Fade(0.002f, 0.35f).Gain(0.6f);
    }

    private static Signal flute(float note, float seconds)
    {
        float hertz = Chime.Hertz(note), length = seconds + 0.06f;
        float Pitch(float t) => hertz * (1f + (0.0055f * MathF.Min(t * 2f, 1f) * MathF.Sin(t * 33f)) - (0.012f * MathF.Exp(-t * 45f)));
        return Signal.Tone(length, Pitch).Add(Signal.Tone(length, t => Pitch(t) * 2f), gain: 0.22f).Add(Signal.Tone(length, t => Pitch(t) * 3f), gain: 0.07f)
            .Add(Signal.Noise(length, 6).BandPass(hertz * 2f, 2f).Shape(static t => 0.05f + (0.3f * MathF.Exp(-t * 30f))))
            .Shape(static t => 0.86f + (0.14f * MathF.Sin((t * 33f) + 1f))).Fade(0.045f, 0.07f).Gain(0.75f);
    }

    private static Signal clarinet(float note, float seconds)
    {
        float hertz = Chime.Hertz(note);
        return Signal.Tone(seconds + 0.05f, t => hertz * (1f + (0.003f * MathF.Sin(t * 30f))), Waves.Hollow).LowPass((hertz * 3f) + 900f).Fade(0.03f, 0.06f).Gain(0.65f);
    }

    private static Signal fiddle(float note, float seconds)
    {
        float hertz = Chime.Hertz(note), length = seconds + 0.05f;
        var bow = Signal.Tone(length, t => hertz * (1f + (0.006f * MathF.Min(t * 3f, 1f) * MathF.Sin(t * 36f)) - (0.015f * MathF.Exp(-t * 50f))), Waves.Saw);
        // The wooden body rings at a few pitches of its own.
        var body = new Signal([.. bow.Samples]).BandPass(480f, 2f).Add(new Signal([.. bow.Samples]).BandPass(2700f, 1.6f), gain: 0.6f);
        return bow.LowPass(3200f).Gain(0.5f).Add(body, gain: 0.6f).Add(Signal.Noise(length, 7).BandPass(3500f, 1f), gain: 0.02f).Fade(0.035f, 0.06f).Gain(0.8f);
    }

    private static Signal strings(float note, float seconds)
    {
        float hertz = Chime.Hertz(note), length = seconds + 0.5f;
        var section = Signal.Silence(length);
        foreach (float detune in (ReadOnlySpan<float>)[0.9965f, 1f, 1.0042f])
            section.Add(Signal.Tone(length, t => hertz * detune * (1f + (0.003f * MathF.Sin((t * 31f) + (detune * 900f)))), Waves.Saw), gain: 0.4f);
        return section.LowPass(1500f + hertz).Fade(MathF.Min(0.22f, seconds * 0.5f), 0.5f);
    }
}
