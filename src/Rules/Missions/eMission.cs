/*
 * Lists the actions that missions count; one finished race counts as several of them at once, each
 * with its own two values, in MissionRaces.findDeeds.
 */
namespace Fernhoof.Missions;

/// <summary>The kind of action that a mission counts.</summary>
public enum eMission
{
    AnyRace = 0,
    BuyHorse = 1,
    SellHorse = 2,
    RentHorse = 3,
    MatingHorse = 4,
    CureHorse = 5,
    Condition = 6,
    OpenBox = 7,
    ItemUpgarde = 8,
    Training = 9,
    BuildUpgarde = 10,
    BuildExpansion = 11,
    GetHorse = 12,
    Potential = 13,
    GetRaceReward = 14,
    SingleRace = 15,
    SingleRaceRank = 16,
    RaceLength = 17,
    FarmIncome = 18,
}
