namespace Fernhoof.Content.Sounds.Speech;

/// <summary>
/// The man with the microphone above the stands. Horns on poles carry his voice: thin, but clear. What the stands throw back
/// the game adds while it plays.
/// </summary>
public static class Announcer
{
    public static Signal ThroughHorns(Signal voice) => voice.Level(0.8f)
        .HighPass(250f).LowPass(5500f)
        // Consonants tell one number from another.
        .Boost(2600f, 1.6f).Even(0.22f).Drive(1.6f)
        .Fade(0.002f, 0.01f).Even(0.16f);
}
