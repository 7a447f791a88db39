namespace MurvexHelper;

/// <summary>The two cipher pairs of a build.</summary>
public class BaseAESSettings
{
    /// <summary>Opens the data tables; the content build closes them with the same pair.</summary>
    public Crypto table;

    /// <summary>For everything saved. It must never change after a release, or saved games become unreadable.</summary>
    public Crypto db;
}
