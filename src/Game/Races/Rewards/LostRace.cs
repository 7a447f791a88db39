using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What a lost race teaches: the thing that decided it, and what helps against it.</summary>
public static class LostRace
{
    /// <param name="mine">The player's horse in the race.</param>
    /// <param name="winner">The horse that won.</param>
    /// <param name="canLearn">Whether the player's horse has anything left to train.</param>
    public static string explain(RaceHorseStat mine, RaceHorseStat winner, bool canLearn)
    {
        // As strong as the winner: then it was the riding.
        if (mine.calcOdds() >= winner.calcOdds())
            return StringHelper.get("race_lesson_riding");
        if (!canLearn)
            return StringHelper.get("race_lesson_breed");

        eTraining weakest = RaceHorseStat.Abilities.MaxBy(ability => only(ability, winner.getStat(ability) - mine.getStat(ability)).calcOdds());
        return StringHelper.get("race_lesson_ability", StringHelper.get(weakest));
    }

    /// <summary>One ability alone, so that it can be weighed as it counts in a race.</summary>
    private static RaceHorseStat only(eTraining ability, float value)
    {
        var stat = new RaceHorseStat();
        stat.setStat(ability, value);
        return stat;
    }
}
