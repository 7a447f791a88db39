using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>
/// How likely each runner of a field is to win, when the player rides with average taps. All figures were measured over
/// thousands of races of all countries.
/// </summary>
public static class WinChances
{
    // A point more is worth most among beginners, where it is a larger share of a horse, but not as much more as that share.
    // The root of the strength tells both.
    private const float Steepness = 10f;

    // What the player adds to the root: most people ride better than the rivals do. Who misses every other ring still adds two thirds.
    private const float RiderShare = 0.3f;

    // Points of strength that make up for a second lost.
    private const float SecondWorth = 3f;

    // Rivals show theirs only in the race.
    private const float RivalCondition = 75f;

    /// <summary>How strong the player's horse is in a race, with the player in the saddle.</summary>
    /// <param name="strength">As bets see it, with all that helps and hinders it there.</param>
    /// <param name="horse">Its own abilities.</param>
    /// <param name="length">Of the race.</param>
    public static float ride(float strength, RaceHorseStat horse, eTrackLength length) =>
        MathF.Pow(MathF.Sqrt(last(strength, horse.endurance, horse.condition, length)) + RiderShare, 2f);

    /// <summary>As above, for abilities that hold all that helps and hinders the horse already.</summary>
    public static float ride(RaceHorseStat horse, eTrackLength length) => ride(horse.calcOdds(), horse, length);

    /// <summary>How strong a rival is in a race.</summary>
    public static float rival(RaceHorseStat horse, eTrackLength length) => last(horse.calcOdds(), horse.endurance, RivalCondition, length);

    /// <summary>In percent; together they make 100. A field of which nothing is known has equal chances.</summary>
    /// <param name="strengths">Of the whole field.</param>
    public static float[] estimate(IReadOnlyList<float> strengths)
    {
        float best = MathF.Sqrt(strengths.DefaultIfEmpty().Max());
        float[] chances = [.. strengths.Select(strength => MathF.Exp(Steepness * (MathF.Sqrt(strength) - best)))];
        float sum = chances.Sum();
        return [.. chances.Select(chance => chance / sum * 100f)];
    }

    /// <summary>What is left of it when the horse runs out of breath.</summary>
    private static float last(float strength, float endurance, float condition, eTrackLength length)
    {
        float speed = 12.8f + (0.05f * strength);
        return Math.Max(strength - (SecondWorth * RaceStamina.findLostSeconds(speed, endurance, condition, length)), 0f);
    }
}
