namespace Fernhoof;

/// <summary>A network with a unit for each kind of break that its settings name.</summary>
public class AdNetwork(eAdNetwork type)
{
    private readonly Dictionary<eAdFormat, AdFormat> m_formats = [];

    public eAdNetwork type { get; } = type;

    public void initialize(SceneObject parent, IAdSdk sdk, BaseAdSettings.AdFormat ids)
    {
        createFormat(parent, sdk, eAdFormat.Interstitial, ids.interstitialId);
        createFormat(parent, sdk, eAdFormat.Reward, ids.rewardId);
    }

    public AdFormat? getFormat(eAdFormat format) => m_formats.GetValueOrDefault(format);

    public bool isLoaded(eAdFormat format) => getFormat(format)?.isLoaded() ?? false;

    /// <summary>False when there is nothing to show; the unit then begins to load.</summary>
    public bool show(eAdFormat format, Action<eAdResult> callback)
    {
        if (getFormat(format) is not { } unit)
            return false;
        if (unit.show(callback))
            return true;

        unit.request();
        return false;
    }

    private void createFormat(SceneObject parent, IAdSdk sdk, eAdFormat format, string id)
    {
        if (string.IsNullOrEmpty(id))
            return;

        var owner = new SceneObject($"{type} {format}");
        var unit = owner.AddComponent<AdFormat>();
        owner.SetParent(parent, keepWorld: false);
        unit.initialize(sdk, format, id);
        m_formats.Add(format, unit);
    }
}
