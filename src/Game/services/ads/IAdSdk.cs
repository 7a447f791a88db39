namespace Fernhoof;

public enum eAdEvent
{
    Loaded,
    LoadFailed,
    Displayed,
    DisplayFailed,

    /// <summary>The player is back in the game.</summary>
    Hidden,
}

/// <summary>Loads and shows full-screen breaks. Units are told apart by their ids.</summary>
public interface IAdSdk
{
    event Action<string, eAdEvent>? Happened;

    /// <summary>Answers once, on a later frame.</summary>
    void initialize(string sdkKey, Action<bool> done);

    void load(eAdFormat format, string unitId);

    bool isReady(string unitId);

    void show(eAdFormat format, string unitId);
}
