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
        ["guitar"] = Struck("guitar", 1.2f, 0.62f, -0.6f, 0.25f),
        ["banjo"] = Struck("banjo", 0.4f, 0.42f, 0.65f, 0.15f),
        ["bass"] = Struck("bass", 0.15f, 1f, 0f, 0.05f),
        ["piano"] = Struck("piano", 0.5f, 0.7f, -0.25f, 0.3f),
        ["flute"] = Held("flute", 0.08f, 0.75f, 0.4f, 0.4f),
        ["whistle"] = Held("piccolo", 0.08f, 0.5f, 0.5f, 0.4f, octave: 12f),
        ["clarinet"] = Held("clarinet", 0.08f, 0.75f, -0.4f, 0.35f),
        ["fiddle"] = Held("fiddle", 0.08f, 0.75f, 0.35f, 0.35f),
        ["strings"] = Held("strings", 0.45f, 0.26f, -0.15f, 0.5f),
        ["horn"] = Held("horn", 0.12f, 0.85f, -0.35f, 0.45f),
        ["marimba"] = Struck("marimba", 0.6f, 0.5f, 0.55f, 0.25f),
        ["bell"] = Struck("bell", 1.2f, 0.2f, -0.6f, 0.6f),
        ["kick"] = Drum("kick", 0.9f, 0f, 0.05f),
        ["snare"] = Drum("snare", 0.42f, 0.1f, 0.2f),
        ["brush"] = Drum("brush", 0.25f, 0.25f, 0.15f),
        ["shaker"] = Drum("shaker", 0.14f, -0.6f, 0.1f),
        ["clop"] = Drum("clop", 0.3f, 0.5f, 0.25f),
        ["tom"] = Drum("tom", 0.7f, -0.35f, 0.3f),
    };

    private static Player Struck(string name, float rings, float volume, float place, float room) =>
        new(new RecordedInstrument(name, isHeld: false, rings).Play, volume, place, room);

    private static Player Held(string name, float release, float volume, float place, float room, float octave = 0f)
    {
        var recorded = new RecordedInstrument(name, isHeld: true, release);
        return new((note, seconds) => recorded.Play(note + octave, seconds), volume, place, room);
    }

    /// <summary>A drum has one note, and sounds to its end.</summary>
    private static Player Drum(string name, float volume, float place, float room)
    {
        var recorded = new RecordedInstrument(name, isHeld: false, 1f);
        return new((_, _) => recorded.Play(0f, 0f), volume, place, room);
    }
}
