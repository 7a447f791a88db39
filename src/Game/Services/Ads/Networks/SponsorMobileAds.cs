/*
 * Serves the game's own break view through the interface for single ads. A load answers on the
 * next frame with a new Break, or with null and a reason when the debug settings turn ads off.
 * Showing a Break reports Opened at once and Closed when the view closes.
 */
namespace Fernhoof.Services;

/// <summary>The game's own breaks, for networks that work with single ads.</summary>
public sealed class SponsorMobileAds : IMobileAds
{
    private static DebugSettings.Services debug => DebugSettings.instance.services;

    public void initialize(Action done) => World.Current.NextFrame(done);

    /// <summary>There are no other ads than these, for any device.</summary>
    public void setRequestConfiguration(AdRequestConfiguration configuration)
    {
    }

    public void load(eAdFormat format, string unitId, Action<IMobileAd?, string?> done) => World.Current.NextFrame(() =>
    {
        if (debug.isWithoutAds)
            done(null, "No fill");
        else
            done(new Break(), null);
    });

    private sealed class Break : IMobileAd
    {
        /// <summary>
        /// Set by show and by destroy and not cleared again, so a Break is good for one showing.
        /// </summary>
        private bool m_isUsed;

        public event Action<MobileAdEvent>? happened;

        public string adapterName => nameof(SponsorMobileAds);

        public bool canShow() => !m_isUsed;

        public void show(Action<string, double>? rewarded)
        {
            m_isUsed = true;
            if (debug.isAdBroken)
            {
                World.Current.NextFrame(() => happened?.Invoke(new MobileAdEvent(eMobileAdEvent.Failed, "Broken")));
                return;
            }

            happened?.Invoke(new MobileAdEvent(eMobileAdEvent.Opened));
            UISponsorBreak.open().closed = () =>
            {
                // The reward comes before Closed, so a listener that acts on Closed can count on
                // it.
                rewarded?.Invoke("break", 1);
                happened?.Invoke(new MobileAdEvent(eMobileAdEvent.Closed));
            };
        }

        public void destroy() => m_isUsed = true;
    }
}
