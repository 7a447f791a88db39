namespace Fernhoof.Services;

/// <summary>Devices that are only shown test ads.</summary>
public sealed record AdRequestConfiguration(IReadOnlyList<string> testDevices);

/// <summary>A kit that hands out each loaded ad as an object of its own.</summary>
public interface IMobileAds
{
    /// <summary>Answers once, on a later frame.</summary>
    void initialize(Action done);

    void setRequestConfiguration(AdRequestConfiguration configuration);

    /// <summary>Answers once, on a later frame, with the ad or with the reason why there is none.</summary>
    void load(eAdFormat format, string unitId, Action<IMobileAd?, string?> done);
}

public enum eMobileAdEvent
{
    Paid,
    Impression,
    Clicked,
    Opened,

    /// <summary>The player is back in the game.</summary>
    Closed,

    /// <summary>It could not be opened.</summary>
    Failed,
}

/// <summary>What an advertiser paid for showing an ad: millionths of the currency, and how exact that is.</summary>
public readonly record struct AdRevenue(long valueMicros, string currencyCode, int precision);

public readonly record struct MobileAdEvent(eMobileAdEvent what, string error = "", AdRevenue revenue = default);

/// <summary>A loaded ad, to be shown once.</summary>
public interface IMobileAd
{
    event Action<MobileAdEvent>? happened;

    /// <summary>Who delivered it.</summary>
    string adapterName { get; }

    bool canShow();

    /// <param name="rewarded">Told the kind and the amount of the reward, by ads that have one.</param>
    void show(Action<string, double>? rewarded);

    void destroy();
}
