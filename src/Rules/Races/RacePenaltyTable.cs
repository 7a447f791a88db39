/*
 * Limits strong or often successful horses in a race by two means: a cap on each stat, and a
 * reduction that grows in steps with penalty points. The apply methods change the stat record they
 * are given, while the two tests only tell whether a limit is reached, which is used to pass over
 * horses when one is chosen.
 */
using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>Keeps a horse that is too strong for a race from winning it again and again.</summary>
public class RacePenaltyRow : TableRow
{
    public int maxSpeed { get; private set; }
    public int maxAccel { get; private set; }
    public int maxGallop { get; private set; }
    public int maxEndurance { get; private set; }
    public int maxBalance { get; private set; }

    /// <summary>Penalty points that make one step.</summary>
    public int penaltyPoint { get; private set; }

    /// <summary>What each step takes off every stat.</summary>
    public int penaltyStatus { get; private set; }

    /// <summary>
    /// The most steps that count; at 0 the points take nothing off.
    /// </summary>
    public int penaltyStatusCountMax { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        maxSpeed = toInt(cells, ref column);
        maxAccel = toInt(cells, ref column);
        maxGallop = toInt(cells, ref column);
        maxEndurance = toInt(cells, ref column);
        maxBalance = toInt(cells, ref column);
        penaltyPoint = toInt(cells, ref column);
        penaltyStatus = toInt(cells, ref column);
        penaltyStatusCountMax = toInt(cells, ref column);
    }

    public void applyPenalty(RaceHorseStat stat, float penaltyPoint)
    {
        // The caps come first, so the reduction is felt below them: speed 120 with a cap of 100
        // and a reduction of 10 ends at 90, but would end at 100 the other way round.
        applyMaxStatPenalty(stat);
        applyRaceRankingPenalty(stat, penaltyPoint);
    }

    public void applyMaxStatPenalty(RaceHorseStat stat)
    {
        stat.speed = MathF.Min(stat.speed, maxSpeed);
        stat.acceleration = MathF.Min(stat.acceleration, maxAccel);
        stat.gallop = MathF.Min(stat.gallop, maxGallop);
        stat.endurance = MathF.Min(stat.endurance, maxEndurance);
        stat.balance = MathF.Min(stat.balance, maxBalance);
    }

    public void applyRaceRankingPenalty(RaceHorseStat stat, float penaltyPoint)
    {
        // A step of 0 turns the reduction off and must not reach the division below.
        if (this.penaltyPoint == 0)
            return;

        // Only full steps count. With 10 points a step, penaltyStatus 3 and at most 4 steps, 35
        // points make 3 steps and take off 9, while 60 points stop at 4 steps and take off 12.
        int steps = Math.Min((int)(penaltyPoint / this.penaltyPoint), penaltyStatusCountMax);
        // The absolute value makes the sign of penaltyStatus in the table irrelevant.
        float reduction = Math.Abs(penaltyStatus * steps);
        foreach (eTraining ability in RaceHorseStat.Abilities)
            stat.setStat(ability, stat.getStat(ability) - reduction);
    }

    /// <summary>
    /// One stat above its cap is enough; a stat exactly at the cap passes.
    /// </summary>
    public bool isMaxStatPenalty(RaceHorseStat stat) =>
        stat.speed > maxSpeed
        || stat.acceleration > maxAccel
        || stat.gallop > maxGallop
        || stat.endurance > maxEndurance
        || stat.balance > maxBalance;

    public bool isRaceRankingPenalty(float penaltyPoint) => this.penaltyPoint != 0 && penaltyPoint >= this.penaltyPoint;
}

public class RacePenaltyTable : Table<RacePenaltyRow>;
