using Fernhoof.Widgets;

namespace Fernhoof.Services;

/// <summary>Breaks that the game makes itself: a tip and a moment of rest. Nothing is fetched or sent.</summary>
public sealed class SponsorBreaks : IAppLovinSdk
{
    /// <summary>As many as there are free goods to fetch on an evening.</summary>
    private const int ShortOnes = 5;

    private const float MostSeconds = 30f;

    private static readonly TimeSpan Rest = TimeSpan.FromMinutes(5);

    private readonly HashSet<string> m_ready = [];

    /// <summary>When the latest breaks ended.</summary>
    private readonly List<DateTime> m_row = [];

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
        UISponsorBreak view = UISponsorBreak.open();
        view.seconds = findSeconds();
        view.closed = () =>
        {
            m_row.Add(Clock.Current.Now);
            if (format == eAdFormat.Reward)
                raise(format, eAppLovinEvent.ReceivedReward);
            raise(format, eAppLovinEvent.Hidden);
        };
    }

    public void showMediationDebugger() =>
        GameUIHelper.getInstance().openCenterMsgBox("Breaks", m_ready.Count == 0 ? "None is ready." : string.Join('\n', m_ready.Order()));

    /// <summary>Half an hour off a wait, again and again, would grow a foal in some minutes: each further break in a row takes twice as long.</summary>
    private float findSeconds()
    {
        DateTime now = Clock.Current.Now;
        m_row.RemoveAll(end => (now - end).Duration() > Rest);
        return MathF.Min(UISponsorBreak.Seconds * MathF.Pow(2f, Math.Max(m_row.Count + 1 - ShortOnes, 0)), MostSeconds);
    }

    private void raise(eAdFormat format, eAppLovinEvent what, string error = "") => happened?.Invoke(new AppLovinEvent(format, what, error));
}
