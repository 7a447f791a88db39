namespace Fernhoof.Widgets;

/// <summary>What a badge on a button tells that it waits for the player.</summary>
public enum eNotification
{
    None = 0,
    FarmIncome = 1,
    TrainingDone = 2,
    GrownUp = 3,
    ItemUpgrade = 4,
    Mission = 5,
    Quest = 6,
    ItemCollection = 7,
    LoginReward = 8,
    SeasonPass = 9,
    Box = 10,
    League = 11,
}
