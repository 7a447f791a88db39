namespace Fernhoof.Content.Sounds.Music;

/// <param name="Instrument">Who plays it.</param>
/// <param name="Pitch">Half tones above the middle C; drums have their own meaning for it.</param>
/// <param name="Start">Beats from the beginning of the piece.</param>
/// <param name="Length">Beats.</param>
/// <param name="Strength">0 to 1.</param>
public readonly record struct ScoreNote(string Instrument, float Pitch, float Start, float Length, float Strength);
