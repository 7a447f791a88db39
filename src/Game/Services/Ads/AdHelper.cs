using System.Collections;

namespace Fernhoof.Services;

/// <summary>
/// Shows one full-screen ad at a time. The networks take turns; a show answers once, whatever they do, with all that was
/// reported meanwhile.
/// </summary>
public class AdHelper : MonoSingleton<AdHelper>
{
    /// <summary>Seconds. No ad is longer; one that never reports its end is over then.</summary>
    private const float LongestShow = 120f;

    private readonly List<AdNetwork> m_networks = [];
    private readonly AdImplementor m_implementor = new();
    private readonly AdShowReceiver m_showReceiver = new();
    private Action? m_initCallback;
    private bool m_isInitialized;
    private BaseAdSettings m_settings = new();
    private int m_showCount;

    /// <summary>The kits behind the networks. Tests may put others here before the start.</summary>
    public IAppLovinSdk appLovin { get; set; } = new SponsorBreaks();

    /// <inheritdoc cref="appLovin"/>
    public IMobileAds mobileAds { get; set; } = new SponsorMobileAds();

    public bool isShowing => m_showReceiver.isShowing;

    public int networkCount => m_networks.Count;

    /// <summary>Calls back when ads can be asked for, or when the kit stayed silent: the game goes on without.</summary>
    public virtual void initialize(BaseAdSettings settings, Action? callback)
    {
        prepare(settings, callback);
        appLovin.initialized -= setInitialized;
        appLovin.initialized += setInitialized;
        appLovin.initialize(AdSettings.instance.appLovinSdkKey);
    }

    /// <summary>The other way to start, for a game whose ads all come from <see cref="mobileAds"/>.</summary>
    public void initMobileAds(BaseAdSettings settings, Action? callback)
    {
        prepare(settings, callback);
        mobileAds.initialize(() =>
        {
            if (Logx.isActive)
                Logx.trace("MobileAds initialize complete");
            mobileAds.setRequestConfiguration(setTestDevice(settings.isTestDevice));
            setInitialized();
        });
    }

    /// <summary>Devices that are only shown test ads.</summary>
    public AdRequestConfiguration setTestDevice(bool isTestDevice) =>
        new(["SIMULATOR", .. isTestDevice ? AdSettings.instance.testDevices : []]);

    /// <summary>The kind of device whose ids are taken from the settings.</summary>
    public eDevice getDeviceType() => eDevice.Android;

    public AdNetwork? getNetwork(int index)
    {
        if (index < m_networks.Count)
            return m_networks[index];

        if (Logx.isActive)
            Logx.warn("Invalid network index {0}", index);
        return null;
    }

    public bool isLoaded(eAdFormat format) => m_networks.Exists(network => network.isLoaded(format));

    /// <summary>Every network loads anew, also one that still waits for a load.</summary>
    public void forceRequest(eAdFormat format) => m_implementor.forceRequest(this, format);

    /// <summary>Never answers inside the call, except while another ad is shown: then with an empty result.</summary>
    public void show(eAdFormat format, Action<AdResults> callback)
    {
        if (!isShowing)
        {
            StartRoutine(coShow(format, callback));
            return;
        }

        if (Logx.isActive)
            Logx.trace("Ads show, isShowing, format {0}", format);
        callback(new AdResults(format));
    }

    protected override void OnUpdate()
    {
        if (!m_isInitialized)
            return;

        m_isInitialized = false;
        createNetworks();
        m_implementor.initFormats();
        m_initCallback?.Invoke();
    }

    private void prepare(BaseAdSettings settings, Action? callback)
    {
        foreach (var child in Owner.Children.ToArray())
            child.Destroy();
        m_networks.Clear();
        m_settings = settings;
        m_isInitialized = false;

        // A kit that answers later than the game can wait still gets its networks.
        var answer = Answer.once<bool>(_ => callback?.Invoke(), silence: false);
        m_initCallback = () => answer(true);
    }

    private void setInitialized() => m_isInitialized = true;

    private void createNetworks()
    {
        m_networks.Clear();
        foreach (var entry in m_settings.getAdEnumerator())
        {
            if (!entry.isEnable || AdNetwork.create(entry.type) is not { } network || entry.findDevice(getDeviceType()) is not { } device)
                continue;

            network.initialize(Owner, entry.type, device, m_settings.isTestId, m_settings.isTestDevice);
            m_networks.Add(network);
        }
    }

    private IEnumerator coShow(eAdFormat adFormat, Action<AdResults> callback)
    {
        if (Logx.isActive)
            Logx.trace("Ads coShow, format {0}", adFormat);
        m_showReceiver.beginShow(adFormat);
        int show = ++m_showCount;
        m_implementor.show(this, adFormat, result =>
        {
            if (Logx.isActive)
                Logx.trace("Ads coShow result {0}", result);

            // The end of an ad that was given up must not end the one after it.
            if (show == m_showCount || result is eAdResult.Fail)
                m_showReceiver.setResult(result);
        });

        double end = Time.UnscaledElapsed + LongestShow;
        do
            yield return null;
        while (!m_showReceiver.isClosed && Time.UnscaledElapsed < end && m_networks.Exists(network => network.isOnScreen(adFormat)));

        if (!m_showReceiver.isClosed)
        {
            m_networks.ForEach(network => network.getFormat(adFormat)?.hide());
            m_showReceiver.setResult(eAdResult.Fail);
        }

        callback(m_showReceiver.endShow());
    }
}
