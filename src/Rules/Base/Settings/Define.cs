/*
 * Holds compile-time constants for limits, track lengths and item ids. Their values are copied
 * into the code that uses them, so an assembly built against old values keeps them until it is
 * rebuilt.
 */
namespace Fernhoof.Base;

/// <summary>Numbers that the whole game agrees on.</summary>
public static class Define
{
    public const int MAX_CONDITION = 100;
    public const int MATING_COOLTIME_PREFIX_ID = 1000;
    /// <summary>
    /// Equal to the mating prefix, so the number alone does not tell the two apart.
    /// </summary>
    public const int FOAL_COOLTIME_PREFIX_ID = 1000;

    public const int MAX_RACE_HORSE_COUNT = 12;

    /// <summary>Seconds.</summary>
    public const int MAX_RACE_COUNT_DOWN = 3;

    public const float TRACK_SECTION_S_LENGTH = 200f;
    public const float TRACK_SECTION_M_LENGTH = 150f;
    public const float TRACK_SECTION_G1_LENGTH = 200f;
    public const int MAX_FURLONG_COUNT = 10;
    public const int MAX_RACE_FLASH_COUNT = 3;

    public const int FARM_ITEM_ID = 555555;
    /// <summary>
    /// The ids from here to BOX_ITEM_ID run from 50001 to 50005; the farm's 555555 lies outside
    /// that run.
    /// </summary>
    public const int HORSE_HOUSE_ITEM_ID = 50001;
    public const int TRAINING_ITEM_ID = 50002;
    public const int FOAL_HOUSE_ITEM_ID = 50003;
    public const int GROUND_ITEM_ID = 50004;
    public const int BOX_ITEM_ID = 50005;

    public const int MAX_DAILY_MISSION_COUNT = 2;
    public const int OLD_HORSE_MATE_CHANCE = 5;
}
