namespace Fernhoof.Races;

/// <summary>How long the breath of a runner lasts.</summary>
public static class RaceStamina
{
    /// <summary>What a runner loses of its stamina in a second; it starts with 1. Horses in good form and with endurance lose less.</summary>
    /// <param name="endurance">The ability.</param>
    /// <param name="condition">0 to 100.</param>
    /// <param name="length">Of the race.</param>
    /// <param name="going">What the ground of the day adds.</param>
    public static float calcDrain(float endurance, float condition, eTrackLength length, float going = 0f)
    {
        float rate = going + GameSettings.instance.race.staminaRate.rate[(int)length];
        float weakness = 2f - (0.01f * (condition + endurance));
        return rate * (weakness > 0f ? weakness * 0.05f : 0.0005f);
    }

    /// <summary>What a runner loses to the others because it runs out of breath before the finish.</summary>
    /// <param name="speed">In metres a second.</param>
    /// <param name="endurance">The ability.</param>
    /// <param name="condition">0 to 100.</param>
    /// <param name="length">Of the race.</param>
    public static float findLostSeconds(float speed, float endurance, float condition, eTrackLength length)
    {
        float seconds = RaceRules.getRealTrackLength(length) / speed;
        float fresh = 1f / Math.Max(calcDrain(endurance, condition, length), 0.001f);
        return Math.Max(seconds - fresh, 0f) * (1f - GameSettings.instance.race.statminaSpeedDown);
    }
}
