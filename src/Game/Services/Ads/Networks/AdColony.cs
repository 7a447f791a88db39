namespace Fernhoof.Services;

/// <summary>A network that has no ads for this game yet.</summary>
public class AdColony : AdNetwork
{
    protected override void initFormat(SceneObject parent, BaseAdSettings.AdFormat format)
    {
        createFormat<AdColonyInterstitial>(parent, eAdFormat.Interstitial, format.interstitialId);
        createFormat<AdColonyReward>(parent, eAdFormat.Reward, format.rewardId);
    }
}

public class AdColonyInterstitial : AdInterstitial;

public class AdColonyReward : AdReward;
