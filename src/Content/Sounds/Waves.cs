namespace Fernhoof.Content.Sounds;

/// <summary>Shapes of one swing; the phase runs from 0 to 1.</summary>
public static class Waves
{
    public static float Sine(float phase) => MathF.Sin(phase * MathF.Tau);

    public static float Triangle(float phase) => 1f - (4f * MathF.Abs(phase - 0.5f));

    /// <summary>A saw without the highest overtones, which would ring falsely.</summary>
    public static float Saw(float phase)
    {
        float sum = 0f;
        for (int harmonic = 1; harmonic <= 12; harmonic++)
            sum += MathF.Sin(phase * MathF.Tau * harmonic) / harmonic * (1f - (harmonic / 14f));
        return sum * 0.6f;
    }

    /// <summary>Odd overtones only: hollow, like a clarinet.</summary>
    public static float Hollow(float phase) =>
        Sine(phase) + (0.38f * Sine(phase * 3f)) + (0.2f * Sine(phase * 5f)) + (0.08f * Sine(phase * 7f));
}
