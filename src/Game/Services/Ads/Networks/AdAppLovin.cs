/*
 * Sets up AppLovin's interstitial and reward units, each only if its id is filled in. The two unit
 * classes just hand their format and trace texts to AdAppLovinFormat, which does the loading and
 * showing.
 */
namespace Fernhoof.Services;

public class AdAppLovin : AdNetwork
{
    protected override void initFormat(SceneObject parent, BaseAdSettings.AdFormat format)
    {
        createFormat<AdAppLovinInterstitial>(parent, eAdFormat.Interstitial, format.interstitialId);
        createFormat<AdAppLovinReward>(parent, eAdFormat.Reward, format.rewardId);
    }
}

public class AdAppLovinInterstitial() : AdAppLovinFormat(
    eAdFormat.Interstitial, "interstitial", "interstitial", "Admob logInterstitial ad full screen content closed.");

public class AdAppLovinReward() : AdAppLovinFormat(
    eAdFormat.Reward, "reward", "rewad", "AppLovin rewarded ad full screen content closed.");
