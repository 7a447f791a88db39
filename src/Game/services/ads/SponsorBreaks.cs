/*
 * Answers the ad calls inside the game: load marks a unit as ready on the next frame, show takes
 * the mark away and opens a UISponsorBreak, and Happened reports the outcome. Debug settings can
 * make either one fail.
 */
namespace Fernhoof;

/// <summary>Breaks that the game makes itself: a tip and a few seconds of rest. Nothing is fetched or sent.</summary>
public sealed class SponsorBreaks : IAdSdk
{
    private readonly HashSet<string> m_ready = [];

    public event Action<string, eAdEvent>? Happened;

    private static DebugSettings.Services debug => DebugSettings.instance.services;

    public void initialize(string sdkKey, Action<bool> done) => World.Current.NextFrame(() => done(true));

    public void load(eAdFormat format, string unitId) => World.Current.NextFrame(() =>
    {
        // Marked before the event, so a listener that asks isReady on Loaded gets true.
        if (!debug.isWithoutAds)
            m_ready.Add(unitId);
        raise(unitId, debug.isWithoutAds ? eAdEvent.LoadFailed : eAdEvent.Loaded);
    });

    public bool isReady(string unitId) => m_ready.Contains(unitId);

    public void show(eAdFormat format, string unitId)
    {
        // One load serves one show, even a show that then fails.
        m_ready.Remove(unitId);
        if (debug.isAdBroken)
        {
            World.Current.NextFrame(() => raise(unitId, eAdEvent.DisplayFailed));
            return;
        }

        raise(unitId, eAdEvent.Displayed);
        UISponsorBreak.open().closed = () => raise(unitId, eAdEvent.Hidden);
    }

    private void raise(string unitId, eAdEvent what) => Happened?.Invoke(unitId, what);
}
