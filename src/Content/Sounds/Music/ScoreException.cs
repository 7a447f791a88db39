namespace Fernhoof.Content.Sounds.Music;

/// <summary>A mistake in a score; the line counts from 1.</summary>
public sealed class ScoreException(int line, string message) : Exception(message)
{
    public int Line { get; } = line;
}
