namespace Fernhoof.Jobs;

/// <summary>What the player does in the stall: a foal's first day, or cleaning the hay.</summary>
public enum eStallCase
{
    FoalNaming = 0,
    FoalStanding = 1,
    FoalFeeding = 2,
    FoalSleep = 3,
    FoalStroke = 4,
    FoalLevelUp = 5,
    HayReady = 6,
    HayScratch = 7,
    HaySuccess = 8,
    HayReward = 9,

    DefaultFoal = FoalNaming,
    DefaultHay = HayReady,
}
