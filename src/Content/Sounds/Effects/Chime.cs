namespace Fernhoof.Content.Sounds.Effects;

/// <summary>The game's little instrument: a wooden bar with a glint of bell. All messages of the interface are played on it.</summary>
internal static class Chime
{
    /// <param name="note">Half tones above the middle C.</param>
    /// <param name="seconds">Until nothing is heard.</param>
    /// <param name="bell">0 wood, 1 bell.</param>
    public static Signal Note(float note, float seconds = 0.5f, float bell = 0.3f)
    {
        float pitch = Hertz(note);
        return Signal.Tone(seconds, _ => pitch).Pluck(seconds * 0.16f)
            .Add(Signal.Tone(seconds, _ => pitch * 3.93f).Pluck(seconds * 0.04f), gain: 0.3f)
            .Add(Signal.Tone(seconds, _ => pitch * 2f).Pluck(seconds * 0.2f), gain: 0.35f * bell)
            .Add(Signal.Tone(seconds, _ => pitch * 5.4f).Pluck(seconds * 0.1f), gain: 0.16f * bell)
            .Add(Signal.Noise(0.01f).LowPass(3000f).Pluck(0.002f), gain: 0.25f)
            .Fade(0.001f, 0.03f);
    }

    /// <summary>Notes one after the other, every <paramref name="step"/> seconds.</summary>
    public static Signal Run(float step, float seconds, float bell, params float[] notes)
    {
        var run = Signal.Silence(0.01f);
        for (int i = 0; i < notes.Length; i++)
            run.Add(Note(notes[i], seconds, bell), i * step, 0.75f + (0.25f * i / notes.Length));
        return run;
    }

    public static float Hertz(float note) => 261.63f * MathF.Pow(2f, note / 12f);
}
