/*
 * Holds at most one AdMob ad object per unit and replaces it after each show. request asks the kit
 * for an ad, receive takes it over and listens to its events, and handle ends the show on Closed
 * or Failed, which at once starts the next load. An ad object is owned from receive until drop
 * destroys it.
 */
namespace Fernhoof.Services;

/// <summary>
/// Loads one ad ahead. After a failed load it rests until somebody asks for ads by force: this network counts requests.
/// </summary>
public abstract class AdMobFormat(eAdFormat format, AdMobFormat.Texts texts) : AdFormat
{
    private IMobileAd? m_ad;

    public override void initialize(string appId, string formatId, bool isTestDevice)
    {
        base.initialize(appId, formatId, isTestDevice);
        request();
    }

    public override bool request()
    {
        Logx.trace($"{texts.request} request {{0}}", Owner.Name);
        if (!base.request())
            return false;

        // The old ad goes before the new one arrives, so isLoaded is false until receive has
        // stored a new ad.
        drop();
        AdHelper.instance.mobileAds.load(format, id, receive);
        return true;
    }

    public override bool isLoaded() => m_ad?.canShow() ?? false;

    public override bool show(Action<eAdResult> callback)
    {
        Logx.trace($"{texts.show} show {{0}}", Owner.Name);
        // This check also guarantees that m_ad is not null below.
        if (!isLoaded())
        {
            Logx.trace($"{texts.show} Not ready show, {{0}}", Owner.Name);
            return false;
        }

        base.show(callback);
        // The kit's reward callback only writes a trace; the caller learns the outcome from the
        // Closed or Failed event.
        m_ad!.show(format == eAdFormat.Reward ? traceReward : null);
        return true;
    }

    protected virtual void receiveRevenue(IMobileAd ad, AdRevenue revenue) =>
        Logx.trace($"{texts.opened} ad paid {{0}} {{1}}.", revenue.valueMicros, revenue.currencyCode);

    protected override void OnDestroyed() => drop();

    private static void traceReward(string type, double amount) =>
        Logx.trace("Admob log Rewarded ad rewarded the user. Type: {0}, amount: {1}.", type, amount);

    private void receive(IMobileAd? ad, string? error)
    {
        // The answer can come after the unit was destroyed. Nobody would own the ad then, so it is
        // destroyed here.
        if (!this.IsAlive())
        {
            ad?.destroy();
            return;
        }

        if (error is not null || ad is null)
        {
            if (Logx.isActive)
                Logx.error($"{texts.loaded} ad failed to load an ad with {{0}}", error is null ? "error: ad is null" : "error : " + error);
            // The request flag is left set on purpose of the resting rule: a plain request is
            // refused until forceRequest clears it.
            return;
        }

        Logx.trace($"{texts.loaded} ad loaded");
        // A forced request can start a second load while the first is under way. Both answers
        // arrive here, and the later ad replaces the earlier one, which must be destroyed.
        drop();
        m_ad = ad;
        ad.happened += news => handle(ad, news);
    }

    private void handle(IMobileAd ad, MobileAdEvent news)
    {
        switch (news.what)
        {
            case eMobileAdEvent.Paid:
                receiveRevenue(ad, news.revenue);
                break;
            case eMobileAdEvent.Closed:
                Logx.trace($"{texts.opened} ad full screen content closed.");
                // finish leads through forceRequest to request, which drops this very ad, so
                // nothing after this may use it.
                finish(eAdResult.Closed);
                break;
            case eMobileAdEvent.Failed:
                if (Logx.isActive)
                    Logx.error($"{texts.failed} ad failed to open full screen content with error : {{0}}", news.error);
                finish(eAdResult.Fail);
                break;
            default:
                Logx.trace($"{texts.opened} ad {{0}}", news.what);
                break;
        }
    }

    private void drop()
    {
        m_ad?.destroy();
        m_ad = null;
    }

    /// <summary>How the trace of each format begins, step by step. People search old logs for these.</summary>
    public sealed record Texts(string request, string show, string loaded, string opened, string failed);
}
