namespace Fernhoof;

/// <summary>
/// Shows one break at a time. The networks take turns; a show answers once, whatever they do, with all that was reported.
/// </summary>
public class AdHelper : MonoSingleton<AdHelper>
{
    /// <summary>No break is longer; one that never reports its end is over then.</summary>
    private const float LongestShow = 120f;

    private readonly List<AdNetwork> m_networks = [];
    private readonly Dictionary<eAdFormat, int> m_nextNetworks = [];

    /// <summary>Tests may put another one here before the start.</summary>
    public IAdSdk sdk { get; set; } = new SponsorBreaks();

    public bool isShowing { get; private set; }

    public int networkCount => m_networks.Count;

    /// <summary>Calls back when breaks can be asked for, or when the service stayed silent: the game goes on without.</summary>
    public virtual void initialize(AdSettings settings, Action callback)
    {
        foreach (var child in Owner.Children.ToArray())
            child.Destroy();

        sdk.initialize(settings.appLovinSdkKey, Answer.once<bool>(isReady =>
        {
            m_networks.Clear();
            m_nextNetworks.Clear();
            if (isReady)
                createNetworks(settings);
            callback();
        }, silence: false));
    }

    public bool isLoaded(eAdFormat format) => m_networks.Exists(network => network.isLoaded(format));

    public void forceRequest(eAdFormat format)
    {
        foreach (var network in m_networks)
            network.getFormat(format)?.forceRequest();
    }

    /// <summary>Never answers inside the call, except while another break is shown: then with an empty result.</summary>
    public void show(eAdFormat format, Action<AdResults> callback)
    {
        var results = new AdResults(format);
        if (isShowing)
        {
            callback(results);
            return;
        }

        isShowing = true;
        var finish = Answer.once<eAdResult>(result => World.NextFrame(() =>
        {
            results.add(result);
            isShowing = false;
            callback(results);
        }), silence: eAdResult.Fail, LongestShow);

        if (!SystemHelper.isInternetReachable())
            finish(eAdResult.InternetNotRechable);
        else if (!tryShow(format, finish))
            finish(eAdResult.Exhausted);
    }

    private bool tryShow(eAdFormat format, Action<eAdResult> finish)
    {
        for (int tries = m_networks.Count; tries > 0; tries--)
        {
            int index = m_nextNetworks.GetValueOrDefault(format);
            m_nextNetworks[format] = (index + 1) % m_networks.Count;
            if (m_networks[index].show(format, finish))
                return true;
        }

        return false;
    }

    private void createNetworks(AdSettings settings)
    {
        foreach (var entry in settings.ads.Where(entry => entry.isEnable))
        {
            if (entry.findDevice(eDevice.Android) is not { } device)
                continue;

            var network = new AdNetwork(entry.type);
            network.initialize(Owner, sdk, settings.isTestId ? device.test : device.production);
            m_networks.Add(network);
        }
    }
}
