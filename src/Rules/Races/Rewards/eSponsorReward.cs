/*
 * Numbers the kinds of reward from 1; a default 0 names none.
 */
namespace Fernhoof.Races;

public enum eSponsorReward
{
    Currency = 1,
    Feed = 2,
    Exp = 3,
}
