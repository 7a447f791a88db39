/*
 * Turns the place where a tap fell into the charge it earns, with the amounts taken from the race
 * settings.
 */
namespace Fernhoof.Races;

public static class TapCharges
{
    extension(RaceSettingRow setting)
    {
        /// <summary>Charge of a tap during the count-down.</summary>
        public int getStartChargeCount(eRaceTabRegion region) => setting.getRunChargeCount(region) / 3;

        // Both kinds of miss earn 0. The count-down charge is a third of this in whole numbers, so
        // 10 here gives 3 there.
        public int getRunChargeCount(eRaceTabRegion region) => region switch
        {
            eRaceTabRegion.Perfect => setting.perfectChargeCount,
            eRaceTabRegion.Good => setting.goodChargeCount,
            _ => 0,
        };
    }
}
