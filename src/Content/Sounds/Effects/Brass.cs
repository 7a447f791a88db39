namespace Fernhoof.Content.Sounds.Effects;

internal static class Brass
{
    /// <summary>A horn that opens as it is blown; half tones above the middle C.</summary>
    public static Signal Note(float note, float seconds)
    {
        float pitch = Chime.Hertz(note);
        return Signal.Tone(seconds, t => pitch * (1f + (0.004f * MathF.Sin(t * 34f) * MathF.Min(t * 3f, 1f)) - (0.02f * MathF.Exp(-t * 40f))), Waves.Saw)
            .LowPass(t => (pitch * 1.5f) + (2600f * (1f - MathF.Exp(-t * 22f)) * (0.7f + (0.3f * MathF.Exp(-t * 3f)))))
            .Fade(0.025f, 0.09f);
    }
}
