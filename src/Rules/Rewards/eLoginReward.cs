/*
 * Tells a player's first login cycle, Special, from later ones.
 */
namespace Fernhoof.Rewards;

public enum eLoginReward
{
    Special = 1,
    Normal = 2,
}
