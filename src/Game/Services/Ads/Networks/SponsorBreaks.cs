using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Breaks that the game makes itself: a tip and a moment of rest. Nothing is fetched or sent.</summary>
public sealed class SponsorBreaks : IAppLovinSdk
{
    private readonly HashSet<string> m_ready = [];

    public event Action? initialized;

    public event Action<AppLovinEvent>? happened;

    private static DebugSettings.Services debug => DebugSettings.instance.services;

    public void initialize(string sdkKey) => World.Current.NextFrame(() => initialized?.Invoke());

    public void load(eAdFormat format, string unitId) => World.Current.NextFrame(() =>
    {
        if (debug.isWithoutAds)
        {
            raise(format, eAppLovinEvent.LoadFailed, "No fill");
            return;
        }

        m_ready.Add(unitId);
        raise(format, eAppLovinEvent.Loaded);
    });

    public bool isReady(eAdFormat format, string unitId) => m_ready.Contains(unitId);

    public void show(eAdFormat format, string unitId)
    {
        m_ready.Remove(unitId);
        if (debug.isAdBroken)
        {
            World.Current.NextFrame(() => raise(format, eAppLovinEvent.DisplayFailed, "Broken"));
            return;
        }

        raise(format, eAppLovinEvent.Displayed);
        UISponsorBreak.open().closed = () =>
        {
            if (format == eAdFormat.Reward)
                raise(format, eAppLovinEvent.ReceivedReward);
            raise(format, eAppLovinEvent.Hidden);
        };
    }

    public void showMediationDebugger() =>
        GameUIHelper.getInstance().openCenterMsgBox("Breaks", m_ready.Count == 0 ? "None is ready." : string.Join('\n', m_ready.Order()));

    private void raise(eAdFormat format, eAppLovinEvent what, string error = "") => happened?.Invoke(new AppLovinEvent(format, what, error));
}
