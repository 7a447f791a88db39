/*
 * Keeps one network's ad units by format and passes calls on to them. create picks the class for a
 * kind, initialize chooses the ids and lets initFormat of that class call createFormat for each
 * format it supports. A format without a unit is no error: it counts as not loaded and not on
 * screen, show returns false and forceRequest does nothing.
 */
namespace Fernhoof.Services;

/// <summary>A source of ads. It has a unit for each format that its settings name.</summary>
public abstract class AdNetwork
{
    private readonly Dictionary<eAdFormat, AdFormat> m_formats = [];
    private string m_appId = "";
    private bool m_isTestDevice;

    public eAdNetwork type { get; private set; }

    /// <summary>Null for a kind that this game does not know.</summary>
    public static AdNetwork? create(eAdNetwork type)
    {
        switch (type)
        {
            case eAdNetwork.AdMob:
                return new AdMob();
            case eAdNetwork.MurvexAds:
                return new AdMurvexAds();
            case eAdNetwork.AdColony:
                return new AdColony();
            case eAdNetwork.AppLovin:
                return new AdAppLovin();
            case eAdNetwork.Facebook:
                return new AdFacebook();
            default:
                if (Logx.isActive)
                    Logx.error("Failed create AdNetwork, {0}", type);
                // The caller has to skip a null; AdHelper leaves such an entry out of its list.
                return null;
        }
    }

    public void initialize(SceneObject parent, eAdNetwork type, BaseAdSettings.AdDevice device, bool isTestId, bool isTestDevice)
    {
        this.type = type;
        m_appId = device.appId;
        m_isTestDevice = isTestDevice;
        // All units of a network use the same set of ids, either test or production.
        initFormat(parent, isTestId ? device.test : device.production);
    }

    /// <summary>Makes nothing for an empty id.</summary>
    public void createFormat<T>(SceneObject parent, eAdFormat formatType, string formatId)
        where T : AdFormat, new()
    {
        if (string.IsNullOrEmpty(formatId))
            return;

        var owner = new SceneObject(typeof(T).Name);
        var format = owner.AddComponent<T>();
        owner.SetParent(parent, keepWorld: false);
        // Comes after the unit has its scene object and parent, because initialize may already
        // start a load. The app id and test flag must be set by then, which is why initialize
        // stores them before initFormat.
        format.initialize(m_appId, formatId, m_isTestDevice);
        m_formats[formatType] = format;
    }

    public AdFormat? getFormat(eAdFormat format) => m_formats.GetValueOrDefault(format);

    /// <summary>False when there is nothing to show; the unit then begins to load.</summary>
    public bool show(eAdFormat formatType, Action<eAdResult> callback)
    {
        if (getFormat(formatType) is not { } format)
            return false;
        if (format.isLoaded())
            return format.show(callback);

        if (Logx.isActive)
            Logx.trace("AdNetwork not isLoaded {0}", formatType);
        // Refused by the unit if a load is already under way. The ad would come too late for this
        // call, so false lets the caller try the next network.
        format.request();
        return false;
    }

    public bool isLoaded(eAdFormat format) => getFormat(format)?.isLoaded() ?? false;

    public bool isOnScreen(eAdFormat format) => getFormat(format)?.isOnScreen ?? false;

    public void forceRequest(eAdFormat format) => getFormat(format)?.forceRequest();

    protected abstract void initFormat(SceneObject parent, BaseAdSettings.AdFormat format);
}
