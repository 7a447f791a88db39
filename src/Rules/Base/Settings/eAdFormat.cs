/*
 * Numbers the ad formats explicitly, so reordering the members changes no value.
 */
namespace Fernhoof.Base;

public enum eAdFormat
{
    Banner = 0,
    Interstitial = 1,
    Reward = 2,
    Native = 3,
}
