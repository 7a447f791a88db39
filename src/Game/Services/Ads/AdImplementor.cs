namespace Fernhoof.Services;

/// <summary>Finds a network for each ad that is asked for. Every format takes its own turns.</summary>
public class AdImplementor
{
    private readonly Dictionary<eAdFormat, AdImplementorFormat> m_formats = [];

    public void initialize() => initFormats();

    /// <summary>All turns begin with the first network again.</summary>
    public void initFormats()
    {
        m_formats.Clear();
        SystemHelper.forEachEnum<eAdFormat>(format => m_formats.Add(format, new AdImplementorFormat()));
    }

    public void show(AdHelper adHelper, eAdFormat adFormat, Action<eAdResult> callback)
    {
        if (!SystemHelper.isInternetReachable())
            callback(eAdResult.InternetNotRechable);
        else if (m_formats.TryGetValue(adFormat, out var format))
            format.show(adHelper, adFormat, callback);
        else
            callback(eAdResult.Exhausted);
    }

    public void forceRequest(AdHelper adHelper, eAdFormat adFormat)
    {
        if (SystemHelper.isInternetReachable() && m_formats.TryGetValue(adFormat, out var format))
            format.forceRequest(adHelper, adFormat);
    }
}
