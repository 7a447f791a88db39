/*
 * Supplies AdMobFormat with the reward format and its trace texts, and adds an analytics event for
 * each paid impression.
 */
namespace Fernhoof.Services;

public class AdMobReward() : AdMobFormat(eAdFormat.Reward, new Texts(
    request: "Admob log AdMobReward",
    show: "Admob log AdMobRewad",
    loaded: "Admob log Rewarded",
    opened: "Admob log Rewarded",
    failed: "Admob log Rewarded"))
{
    /// <summary>What rewarded ads bring in is counted with the game's other events.</summary>
    protected override void receiveRevenue(IMobileAd ad, AdRevenue revenue)
    {
        base.receiveRevenue(ad, revenue);
        // Without a sink no event is logged. The value is in millionths: 1500000 means 1.5 of the
        // currency.
        FirebaseAnalytics.sink?.logEvent("paid_ad_impression",
            new("valuemicros", revenue.valueMicros),
            new("currency", revenue.currencyCode),
            new("precision", revenue.precision),
            new("adunitid", id),
            new("network", ad.adapterName));
    }
}
