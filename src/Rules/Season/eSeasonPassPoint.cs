namespace Fernhoof.Season;

/// <summary>The player actions that earn season pass experience.</summary>
public enum eSeasonPassPoint
{
    LoginGame = 1,
    SpinRace = 2,
    MateHorse = 3,
    SingleRace = 4,
    Training = 5,
    CompleteMission = 6,
    ConditionItem = 7,
    MultiRace = 8,
}
