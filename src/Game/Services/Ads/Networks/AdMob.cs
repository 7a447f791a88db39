/*
 * Sets up four AdMob formats. Only interstitial and reward units load ads; banner and native use
 * the plain base kinds, whose isLoaded stays false.
 */
namespace Fernhoof.Services;

public class AdMob : AdNetwork
{
    protected override void initFormat(SceneObject parent, BaseAdSettings.AdFormat format)
    {
        createFormat<AdBanner>(parent, eAdFormat.Banner, format.bannerId);
        createFormat<AdMobInterstitial>(parent, eAdFormat.Interstitial, format.interstitialId);
        createFormat<AdMobReward>(parent, eAdFormat.Reward, format.rewardId);
        createFormat<AdNative>(parent, eAdFormat.Native, format.nativeId);
    }
}
