namespace Fernhoof.Content.Sounds.Speech;

/// <summary>The man with the microphone above the stands. Horns on poles carry his voice, late and a little hoarse.</summary>
public static class Announcer
{
    public static Signal Say(string sounds, int seed)
    {
        var voice = new Speaker(seed) { Pace = 1.06f }.Say(sounds).Level(0.8f);
        var horns = voice.HighPass(330f).LowPass(4300f).Boost(1700f, 0.5f).Drive(1.5f);
        float length = horns.Seconds;
        var dry = new Signal([.. horns.Samples]);
        return horns.Add(new Signal([.. dry.Samples]).LowPass(2300f), 0.105f, 0.2f).Add(dry.LowPass(1700f), 0.19f, 0.11f).Room(0.1f, 0.7f)
            // The next clip follows at once, so the echo must not keep it waiting.
            .Trim(length + 0.1f).Level(0.6f);
    }
}
