using Engine.Maths;

namespace Fernhoof.Content.Sounds.Speech;

/// <summary>A voice made of a buzzing throat, rushing air and a mouth that changes its shape.</summary>
internal sealed class Speaker(int seed)
{
    private const float Step = 0.004f;

    private readonly RandomSource m_dice = new(seed);

    /// <summary>How high the voice lies, in hertz.</summary>
    public float Pitch { get; init; } = 122f;

    /// <summary>Above 1 faster.</summary>
    public float Pace { get; init; } = 1f;

    /// <param name="sounds">Two-letter sounds apart by spaces; a 1 marks the stress, a comma a pause, a ! at the end a call.</param>
    /// <exception cref="FormatException">One of them is unknown.</exception>
    public Signal Say(string sounds)
    {
        bool calls = sounds.EndsWith('!');
        var parts = Parts(sounds.TrimEnd('!', ' '));
        float length = parts.Sum(static part => part.Sound.Seconds);
        var speech = Signal.Silence(length + 0.05f);
        var mouth = new Mouth();
        double phase = 0;
        float loudness = 0f, breath = 0f, hiss = 0f;
        int index = 0;
        float start = 0f;
        for (int i = 0; i < speech.Samples.Length; i++)
        {
            float t = (float)i / Signal.Rate;
            while (index < parts.Count - 1 && t >= start + parts[index].Sound.Seconds)
                start += parts[index++].Sound.Seconds;
            var now = parts[index];
            if (i % (int)(Step * Signal.Rate) == 0)
                mouth.Shape(Between(parts, index, t - start));
            bool silent = t > length;
            // Lips and tongue take a moment; the burst of a p or t does not.
            loudness += ((silent ? 0f : now.Sound.Voice) - loudness) * 0.006f;
            breath += ((silent ? 0f : now.Sound.Breath) - breath) * 0.012f;
            hiss += ((silent ? 0f : now.Sound.Hiss) - hiss) * 0.02f;

            float share = t / length;
            float melody = calls ? 1.12f + (0.16f * MathF.Sin(share * MathF.PI)) : 1.12f - (0.24f * share);
            float hertz = Pitch * melody * (now.IsStressed ? 1.13f : 1f) * (1f + (0.012f * MathF.Sin(t * 31f)));
            phase += hertz / Signal.Rate;
            phase -= Math.Floor(phase);
            float air = (m_dice.Value * 2f) - 1f;
            float voice = Buzz((float)phase) * loudness * (now.IsStressed ? 1.15f : 1f);
            speech.Samples[i] = mouth.Ring(voice + (air * breath)) + mouth.Rush(air * hiss);
        }
        return speech;
    }

    private List<(Phoneme Sound, bool IsStressed)> Parts(string sounds)
    {
        var parts = new List<(Phoneme, bool)>();
        foreach (string word in sounds.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            bool stressed = word.EndsWith('1');
            var found = Phoneme.Find(word.TrimEnd('1')) ?? throw new FormatException($"'{word}' is no sound of speech.");
            foreach (var part in found)
                parts.Add((part with { Seconds = part.Seconds * (stressed ? 1.3f : 1f) / Pace }, stressed));
        }
        return parts;
    }

    // The mouth is always on its way from one sound to the next.
    private static Phoneme Between(List<(Phoneme Sound, bool)> parts, int index, float into)
    {
        const float reach = 0.032f;
        var here = parts[index].Sound;
        float left = here.Seconds - into;
        if (into < reach && index > 0)
            return Mix(parts[index - 1].Sound, here, 0.5f + (0.5f * into / reach));
        return left < reach && index < parts.Count - 1 ? Mix(here, parts[index + 1].Sound, 0.5f - (0.5f * left / reach)) : here;
    }

    private static Phoneme Mix(in Phoneme from, in Phoneme to, float amount) => to with
    {
        First = float.Lerp(from.First, to.First, amount),
        Second = float.Lerp(from.Second, to.Second, amount),
        Third = float.Lerp(from.Third, to.Third, amount),
        HissPitch = to.Hiss > 0f ? to.HissPitch : from.HissPitch,
    };

    // The throat opens slowly and shuts with a snap; the snap is what the mouth rings from.
    private static float Buzz(float phase) => phase < 0.62f
        ? MathF.Sin(phase / 0.62f * MathF.PI) * MathF.Exp(phase * 2.4f) * 0.16f
        : -0.95f * MathF.Exp((0.62f - phase) * 16f);
}
