namespace Fernhoof.Services;

public enum eConsentStatus
{
    Unknown = 0,
    NotRequired = 1,
    Required = 2,
    Obtained = 3,
}

/// <summary>
/// Asks players whether breaks may be chosen by what is known of them. Calls answer once, with null or with what went
/// wrong.
/// </summary>
public interface IConsentPlatform
{
    eConsentStatus status { get; }

    bool canRequestAds { get; }

    /// <summary>Whether the player must be able to change his mind.</summary>
    bool isPrivacyOptionRequired { get; }

    /// <summary>Finds out what has to be asked here.</summary>
    /// <param name="testDeviceId">This device is treated as one where everything has to be asked; empty for none.</param>
    /// <param name="done">Null, or what went wrong.</param>
    void update(string testDeviceId, Action<string?> done);

    /// <summary>Shows the question if there is one, and answers when it is gone.</summary>
    void showFormIfRequired(Action<string?> done);

    void showPrivacyOptions(Action<string?> done);

    /// <summary>Forgets all answers.</summary>
    void reset();
}

/// <summary>The breaks of this game know nothing about anybody, so there is nothing to ask.</summary>
public sealed class LocalConsent : IConsentPlatform
{
    public eConsentStatus status => eConsentStatus.NotRequired;

    public bool canRequestAds => true;

    public bool isPrivacyOptionRequired => false;

    public void update(string testDeviceId, Action<string?> done) => World.Current.NextFrame(() => done(null));

    public void showFormIfRequired(Action<string?> done) => World.Current.NextFrame(() => done(null));

    public void showPrivacyOptions(Action<string?> done) => World.Current.NextFrame(() => done("There are no options here."));

    public void reset()
    {
    }
}
