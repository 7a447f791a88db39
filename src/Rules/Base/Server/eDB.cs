namespace Fernhoof.Base;

/// <summary>The save databases. A member's name is the key under which its database is stored.</summary>
public enum eDB
{
    User = 0,
    Item = 1,
    Farm = 2,
    Horse = 3,
    CoolTime = 4,
    HorseEvent = 5,
    PlayWith = 6,
    Race = 7,
    RaceRankingRecord = 8,
    GameSetting = 9,
    DailyReward = 10,
    DailyMission = 11,
    Quest = 12,
    CrownReward = 13,
    League = 14,
    SeasonPass = 15,
}
