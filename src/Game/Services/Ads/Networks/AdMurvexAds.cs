namespace Fernhoof.Services;

/// <summary>A network that has no ads for this game yet.</summary>
public class AdMurvexAds : AdNetwork
{
    protected override void initFormat(SceneObject parent, BaseAdSettings.AdFormat format)
    {
        createFormat<AdMurvexAdsInterstitial>(parent, eAdFormat.Interstitial, format.interstitialId);
        createFormat<AdMurvexAdsReward>(parent, eAdFormat.Reward, format.rewardId);
    }
}

public class AdMurvexAdsInterstitial : AdInterstitial;

public class AdMurvexAdsReward : AdReward;
