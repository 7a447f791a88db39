namespace Fernhoof.Scenes;

/// <summary>The world of a race, for windows that are opened on the farm as well.</summary>
public interface IRaceWorld
{
    /// <summary>The other riders do not wait.</summary>
    bool isLeague { get; }
}
