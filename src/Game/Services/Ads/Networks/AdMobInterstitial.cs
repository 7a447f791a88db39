/*
 * Supplies AdMobFormat with the interstitial format and its trace texts. The base initialize has
 * already asked for the first ad when the trace here is written.
 */
namespace Fernhoof.Services;

public class AdMobInterstitial() : AdMobFormat(eAdFormat.Interstitial, new Texts(
    request: "Admob logAdMobInterstitial",
    show: "Admob logAdMobInterstitial",
    loaded: "Admob log interstitial",
    opened: "Admob logInterstitial",
    failed: "Admob log Interstitial"))
{
    public override void initialize(string appId, string formatId, bool isTestDevice)
    {
        base.initialize(appId, formatId, isTestDevice);
        Logx.trace("Admob logInitialize AdMobInterstitial success");
    }
}
