/*
 * Claim states, passed through downwards: NotYet, Possible, Complete.
 */
namespace Fernhoof.Rewards;

public enum eReceiveStatus
{
    Complete = 0,
    Possible = 1,
    NotYet = 2,
}
