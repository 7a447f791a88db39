namespace Fernhoof.Services;

/// <summary>A network that has no ads for this game yet.</summary>
public class AdFacebook : AdNetwork
{
    protected override void initFormat(SceneObject parent, BaseAdSettings.AdFormat format)
    {
        createFormat<AdFacebookInterstitial>(parent, eAdFormat.Interstitial, format.interstitialId);
        createFormat<AdFacebookReward>(parent, eAdFormat.Reward, format.rewardId);
    }
}

public class AdFacebookInterstitial : AdInterstitial;

public class AdFacebookReward : AdReward;
