/*
 * Tells the ad networks apart by fixed numbers, 0 to 4.
 */
namespace Fernhoof.Services;

public enum eAdNetwork
{
    AdMob = 0,
    MurvexAds = 1,
    AdColony = 2,
    AppLovin = 3,
    Facebook = 4,
}
