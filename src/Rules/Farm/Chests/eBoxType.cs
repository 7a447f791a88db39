namespace Fernhoof.Farm;

/// <summary>Child types of chests.</summary>
public enum eBoxType
{
    Chest01 = 1,
    Chest02 = 2,
    Chest03 = 3,
    Chest04 = 4,
    Chest05 = 5,
    Tutorial = 6,
}
