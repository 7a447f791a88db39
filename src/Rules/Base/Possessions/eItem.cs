namespace Fernhoof.Base;

/// <summary>The kind of an item (its parents type). The child type tells the kind within it.</summary>
public enum eItem
{
    Equip = 1,
    Feed = 2,
    Npc = 3,
    Horse = 4,
    Currency = 5,
    Package = 6,
    Building = 7,
    Box = 8,
    Mission = 9,
    Free = 10,
    RandomCard = 11,
    LeagueTicket = 12,
    Growth = 13,
    RaceViewTicket = 14,
    InitMateChanceTicket = 15,
    Farm = 99,
    Bundle = 101,
    Buff = 500,
    League = 999,
}
