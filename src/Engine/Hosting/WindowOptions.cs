using Engine.Rendering;
using Engine.Rendering.Painting;

namespace Engine.Hosting;

/// <summary>How the game's window opens.</summary>
public sealed record WindowOptions
{
    public required string Title { get; init; }
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Plays by itself on a counted clock, so that every run gives the same pictures; null lets the player play.</summary>
    public ScriptPlayer? Script { get; init; }

    /// <summary>Draws the frames of a script as a player would get them; otherwise only pictures that are asked for, as finely as can be.</summary>
    public bool DrawsAsPlayed { get; init; }

    /// <summary>Draws also frames that would look like the one before, to measure what a frame costs.</summary>
    public bool DrawsAll { get; init; }

    /// <summary>
    /// Keeps Windows from asking about sticky keys while the window has the keyboard. Only for a program that begins with
    /// <see cref="KeyAids.HaveWaited"/> and runs once at a time: a second one would give back what the first has just taken.
    /// </summary>
    public bool StopsKeyAids { get; init; }

    /// <summary>Made once the window is open; null draws no interface.</summary>
    public Func<ICanvasPainter>? Interface { get; init; } = static () => new CanvasPainter();
}
