namespace Fernhoof.Services;

/// <summary>What is on offer.</summary>
public class AppUpdate
{
    /// <summary>Counts up with each release.</summary>
    public int versionCode;

    /// <summary>As players read it: 1.4.0</summary>
    public string version = "";

    /// <summary>Where to get it.</summary>
    public string url = "";
}

/// <summary>Knows the newest version of the game.</summary>
public interface IAppUpdates
{
    /// <summary>Answers once, on a later frame; null when nothing is known.</summary>
    void find(Action<AppUpdate?> done);
}
