using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>How likely the runner looks to a better: a weighted sum of its abilities, higher for a stronger horse.</summary>
public static class RunnerOdds
{
    private const float PowerOfKilometre = 28f;

    /// <summary>The power of these sums to which bettors take chances: the longer a race, the less luck decides.</summary>
    public static float findPower(eTrackLength length) => PowerOfKilometre * RaceRules.getRealTrackLength(length) / 1000f;

    extension(RaceHorseStat stat)
    {
        public float calcOdds()
        {
            GameSettings.Race.OddsFormula formula = GameSettings.instance.race.oddsFormula;
            return (stat.speed * formula.speedPercentage)
                + (stat.gallop * formula.gallopPercentage)
                + (stat.acceleration * formula.accelerationPercentage)
                + (stat.endurance * formula.endurancePercentage)
                + (stat.balance * formula.balancePercentage);
        }

        /// <summary>As above, with what the player gives the runner.</summary>
        /// <param name="buffs">As shares of the abilities.</param>
        public float calcOddsWithEffect(Dictionary<eBuff, float> buffs) => RunnerAbilities.addBuffs(stat, buffs).calcOdds();
    }
}
