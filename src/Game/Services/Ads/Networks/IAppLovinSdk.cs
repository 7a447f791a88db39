namespace Fernhoof.Services;

public enum eAppLovinEvent
{
    Loaded,
    LoadFailed,
    Displayed,
    Clicked,
    RevenuePaid,
    ReceivedReward,
    DisplayFailed,

    /// <summary>The player is back in the game.</summary>
    Hidden,
}

/// <summary>Something happened to the ads of a format; the kit does not say to which unit.</summary>
public readonly record struct AppLovinEvent(eAdFormat format, eAppLovinEvent what, string error = "");

/// <summary>A kit that asks many advertisers at once. It has full-screen ads of two formats: interstitial and reward.</summary>
public interface IAppLovinSdk
{
    /// <summary>Ads can be loaded from now on.</summary>
    event Action? initialized;

    event Action<AppLovinEvent>? happened;

    void initialize(string sdkKey);

    void load(eAdFormat format, string unitId);

    bool isReady(eAdFormat format, string unitId);

    void show(eAdFormat format, string unitId);

    /// <summary>Tells people who work on the game what there is to show.</summary>
    void showMediationDebugger();
}
