using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>
/// How likely each runner of a field is to win, when the player rides as he did lately. All figures were measured over thousands of
/// races of all countries, with players who tap well, badly and never.
/// </summary>
public static class WinChances
{
    /// <summary>What most people's taps earn after some days; see <see cref="LocalRiding.share"/>.</summary>
    public const float Average = 0.73f;

    // With each ring of a race the player makes his horse win e^(WorthOfTaps * riding - WorthOfRivals) times as likely.
    private const float WorthOfTaps = 0.81f;
    private const float WorthOfRivals = 0.2f;

    // A horse that never gallops is as strong as this much of its strength to a power: the stronger it is, the more it loses.
    private const float Passenger = 1.62f;
    private const float PassengerPower = 0.8f;

    // Chances are as strengths to a power. It grows with the way: the longer a race, the less luck decides.
    private const float PowerOfKilometre = 28f;

    private const float LeastStrength = 0.1f;

    // Points of strength that make up for a second lost.
    private const float SecondWorth = 3f;

    // Feed that lets a horse win so many times as often is worth a word.
    private const float WorthAMeal = 1.25f;

    // Rivals show theirs only in the race.
    private const float RivalCondition = 75f;

    /// <summary>How strong the player's horse is in a race, with the player in the saddle.</summary>
    /// <param name="horse">Its abilities there; see <see cref="RunnerAbilities"/>.</param>
    /// <param name="length">Of the race.</param>
    /// <param name="riding">How well he rides; see <see cref="LocalRiding.share"/>.</param>
    public static float ride(RaceHorseStat horse, eTrackLength length, float riding = Average)
    {
        float strength = last(horse, horse.condition, length);
        return riding < 0f
            ? Passenger * MathF.Pow(strength, PassengerPower)
            : strength * findLead(findWorth(riding, length), length);
    }

    /// <summary>Whether feed would clearly help the player's horse in a race: it is tired, or its breath won't last the whole way.</summary>
    /// <param name="horse">Its abilities there.</param>
    /// <param name="length">Of the race.</param>
    public static bool needsFeed(RaceHorseStat horse, eTrackLength length) =>
        horse.condition <= GameSettings.instance.farm.showConditionToastNoticeBound
        || last(horse, Define.MAX_CONDITION, length) > last(horse, horse.condition, length) * findLead(WorthAMeal, length);

    /// <summary>How strong a rival is in a race.</summary>
    public static float rival(RaceHorseStat horse, eTrackLength length) => last(horse, RivalCondition, length);

    /// <summary>In percent; together they make 100. A field of which nothing is known has equal chances.</summary>
    /// <param name="strengths">Of the whole field.</param>
    /// <param name="length">Of the race.</param>
    public static float[] estimate(IReadOnlyList<float> strengths, eTrackLength length)
    {
        float best = Math.Max(strengths.DefaultIfEmpty().Max(), LeastStrength), power = findPower(length);
        float[] chances = [.. strengths.Select(strength => MathF.Pow(Math.Max(strength, LeastStrength) / best, power))];
        float sum = chances.Sum();
        return [.. chances.Select(chance => chance / sum * 100f)];
    }

    /// <summary>How many times as strong a horse is that wins so many times as likely.</summary>
    public static float findLead(float odds, eTrackLength length) => MathF.Pow(odds, 1f / findPower(length));

    private static float findWorth(float riding, eTrackLength length) =>
        MathF.Exp(RaceRules.countRings(length) * ((WorthOfTaps * riding) - WorthOfRivals));

    private static float findPower(eTrackLength length) => PowerOfKilometre * RaceRules.getRealTrackLength(length) / 1000f;

    /// <summary>How strong the horse is where it may run out of breath.</summary>
    private static float last(RaceHorseStat horse, float condition, eTrackLength length)
    {
        float strength = horse.calcOdds(), speed = 12.8f + (0.05f * strength);
        return Math.Max(strength - (SecondWorth * RaceStamina.findLostSeconds(speed, horse.endurance, condition, length)), 0f);
    }
}
