namespace Fernhoof.Content.Sounds.Effects;

internal static class Brass
{
    private static readonly RecordedInstrument s_trumpet = new("trumpet", isHeld: true, 0.09f);

    /// <summary>A trumpet; half tones above the middle C.</summary>
    public static Signal Note(float note, float seconds) => s_trumpet.Play(note, seconds).Gain(2f);
}
