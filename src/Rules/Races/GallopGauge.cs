namespace Fernhoof.Races;

/// <summary>What gallops are drawn from. The race fills and empties a runner's gauge by these figures, and the chances before it reckon with them.</summary>
public static class GallopGauge
{
    /// <summary>What a gallop takes in a second.</summary>
    public const float UsePerSecond = 10f;

    private static RaceSettingRow? setting => GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1);

    /// <summary>What comes back by itself, as long as the runner doesn't gallop.</summary>
    /// <param name="gallop">The ability.</param>
    /// <param name="seconds">How long.</param>
    public static float calcFill(float gallop, float seconds) => gallop * seconds * GameSettings.instance.race.raceValue.gaugeAddTime;

    /// <summary>What perfect taps earn in a race.</summary>
    public static int calcMostEarned(eTrackLength length) => RaceRules.countRings(length) * (setting?.perfectChargeCount ?? 0);

    /// <summary>What a runner earns that taps by itself, as a share of what perfect taps would.</summary>
    /// <param name="taps">How often it hits each region; none when it never taps.</param>
    public static float calcEarnedShare(IReadOnlyList<float> taps)
    {
        float charge = taps.Select(static (weight, region) => weight * (setting?.getRunChargeCount((eRaceTabRegion)region) ?? 0)).Sum();
        return charge / Math.Max(taps.Sum() * (setting?.perfectChargeCount ?? 0), 1f);
    }
}
