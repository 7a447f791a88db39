namespace Fernhoof.Base;

/// <summary>Child types of buildings.</summary>
public enum eFarmHouse
{
    None = 0,
    HorseHouse = 1,
    Trainning = 2,
    FoalHouse = 3,
    Ground = 4,
    Box = 5,
    Hospital = 6,
    PlayGround = 7,
    BlackSmith = 8,
}
