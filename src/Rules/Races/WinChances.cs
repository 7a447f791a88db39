using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>
/// How likely each runner of a field is to win, when the player rides as he did lately. A runner is as strong as it is fast, and its
/// speed is reckoned as in the race: a gallop is as fast as the horse accelerates, and lasts as long as its own gallop and its rider's
/// taps let it. So a horse may suit a good rider that does nothing for who never taps. What no rule of the race tells was measured in
/// 40,000 races of all countries.
/// </summary>
public static class WinChances
{
    /// <summary>What most people's taps earn after some days; see <see cref="LocalRiding.share"/>.</summary>
    public const float Average = 0.73f;

    // A horse that runs by itself wastes some of what its taps earn; those of most rivals earn about so much.
    private const float RivalSkill = 0.67f;
    private const float RivalTaps = 0.36f;

    // Rivals show theirs only in the race.
    private const float RivalCondition = 75f;

    // Metres a second: what every horse runs, and what a point of an ability adds to that.
    private const float CommonSpeed = 13f;
    private const float SpeedWorth = 0.02f;
    private const float BalanceWorth = 0.01f;
    private const float EnduranceWorth = 0.003f;
    private const float GallopWorth = 0.1f;

    // Of the way. On the last stretch nothing comes back into the gauge.
    private const float FillShare = 0.87f;

    // Strength is what a runner has beyond so many metres a second, and chances are as strengths to a power. So the same lead is worth
    // less among strong horses, whose gallops bring more luck into a race.
    private const float WeakSpeed = 11f;
    private const float Power = 48f;
    private const float LeastStrength = 0.1f;

    // Feed that lets a horse win so many times as often is worth a word.
    private const float WorthAMeal = 1.25f;

    /// <summary>How strong the player's horse is in a race, with the player in the saddle.</summary>
    /// <param name="horse">Its abilities there; see <see cref="RunnerAbilities"/>.</param>
    /// <param name="length">Of the race.</param>
    /// <param name="riding">How well he rides; see <see cref="LocalRiding.share"/>.</param>
    public static float ride(RaceHorseStat horse, eTrackLength length, float riding = Average) => findStrength(horse, horse.condition, length, riding);

    /// <summary>How strong a rival is in a race.</summary>
    public static float rival(LocalAiHorse horse, eTrackLength length) =>
        findStrength(horse.stat, RivalCondition, length, RivalSkill * GallopGauge.calcEarnedShare(horse.perfections));

    /// <summary>As above, where nobody knows how it taps.</summary>
    public static float rival(RaceHorseStat horse, eTrackLength length) => findStrength(horse, RivalCondition, length, RivalSkill * RivalTaps);

    /// <summary>Whether feed would clearly help the player's horse in a race: it is tired, or its breath won't last the whole way.</summary>
    /// <param name="horse">Its abilities there.</param>
    /// <param name="length">Of the race.</param>
    public static bool needsFeed(RaceHorseStat horse, eTrackLength length) =>
        horse.condition <= GameSettings.instance.farm.showConditionToastNoticeBound
        || findStrength(horse, Define.MAX_CONDITION, length, Average) > ride(horse, length) * findLead(WorthAMeal);

    /// <summary>In percent; together they make 100. A field of which nothing is known has equal chances.</summary>
    /// <param name="strengths">Of the whole field.</param>
    /// <param name="power">What a lead is worth.</param>
    public static float[] estimate(IReadOnlyList<float> strengths, float power = Power)
    {
        float best = Math.Max(strengths.DefaultIfEmpty().Max(), LeastStrength);
        float[] chances = [.. strengths.Select(strength => MathF.Pow(Math.Max(strength, LeastStrength) / best, power))];
        float sum = chances.Sum();
        return [.. chances.Select(chance => chance / sum * 100f)];
    }

    /// <summary>How many times as strong a runner is that wins so many times as often.</summary>
    public static float findLead(float odds) => MathF.Pow(odds, 1f / Power);

    private static float findStrength(RaceHorseStat horse, float condition, eTrackLength length, float riding)
    {
        float way = RaceRules.getRealTrackLength(length);
        float speed = way / findSeconds(horse, way, riding < 0f ? 0f : horse.acceleration * GallopWorth, riding * GallopGauge.calcMostEarned(length));
        float seconds = (way / speed) + RaceStamina.findLostSeconds(speed, horse.endurance, condition, length);
        return (way / seconds) - WeakSpeed;
    }

    /// <param name="horse">Its abilities.</param>
    /// <param name="way">To the finish.</param>
    /// <param name="gallopSpeed">What a gallop adds, in metres a second.</param>
    /// <param name="earned">By taps.</param>
    private static float findSeconds(RaceHorseStat horse, float way, float gallopSpeed, float earned)
    {
        float speed = CommonSpeed + (horse.speed * SpeedWorth) + (horse.balance * BalanceWorth) + (horse.endurance * EnduranceWorth);
        float fill = GallopGauge.calcFill(horse.gallop, 1f);
        // The gauge fills only between gallops.
        float metresOfCharge = gallopSpeed / (GallopGauge.UsePerSecond + fill);
        return (way - (earned * metresOfCharge)) / (speed + (fill * FillShare * metresOfCharge));
    }
}
