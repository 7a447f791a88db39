namespace Fernhoof.Base;

/// <summary>Child types of buildings. No farm has the last three.</summary>
public enum eFarmHouse
{
    None = 0,
    HorseHouse = 1,
    Trainning = 2,
    FoalHouse = 3,

    /// <summary>The pasture, whose level gives the farm its look and its income.</summary>
    Ground = 4,

    /// <summary>Where chests wait.</summary>
    Box = 5,
    Hospital = 6,
    PlayGround = 7,
    BlackSmith = 8,
}
