namespace Fernhoof.Services;

/// <summary>The player's consent to breaks that are chosen for him.</summary>
public static class UmpUtility
{
    /// <summary>Tests may put another one here.</summary>
    public static IConsentPlatform platform { get; set; } = new LocalConsent();

    public static eConsentStatus GetConsentStatus() => platform.status;

    public static bool CanRequestAds() => platform.canRequestAds;

    public static bool IsPrivacyOption() => platform.isPrivacyOptionRequired;

    /// <summary>Asks what has to be asked. Calls back whether breaks may be requested.</summary>
    public static void Init(Action<bool>? callback, string testDeviceId = "")
    {
        Log.Trace("UmpUtility Version: 0.1");
        platform.update(testDeviceId, error =>
        {
            if (isFault(error))
                callback?.Invoke(false);
            else
                platform.showFormIfRequired(fault => callback?.Invoke(!isFault(fault) && CanRequestAds()));
        });
    }

    /// <summary>Lets the player change his mind. Calls back whether he could.</summary>
    public static void ShowPrivacyOption(Action<bool>? callback)
    {
        Log.Trace("Showing privacy options form.");
        platform.showPrivacyOptions(error =>
        {
            if (error is not null)
                Log.Error($"Error showing privacy options form with error: {error}");
            callback?.Invoke(error is null);
        });
    }

    private static bool isFault(string? error)
    {
        if (error is not null)
            Log.Error(error);
        return error is not null;
    }
}
