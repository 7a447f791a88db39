namespace Fernhoof.Base;

/// <summary>Item ids of the generators, whose timers give out free things.</summary>
public enum eFreeItem
{
    GoldGenerator = 3,
    GemGenerator = 4,
    HorseGenerator = 5,
    CarrotGenerator = 6,
    RaceBoxGenerator = 8,
    SpinModeGenerator = 9,
    league1Generator = 20,
    league2Generator = 21,
    league3Generator = 22,
    leagueCheer = 23,
    RaceViewGenerator = 31,
    PassExpGenerator = 32,
}
