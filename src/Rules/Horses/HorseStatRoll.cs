namespace Fernhoof.Horses;

/// <summary>The chance in the stats of a new horse.</summary>
internal static class HorseStatRoll
{
    /// <summary>
    /// Adds single points to the stats until their sum reaches the total or every stat its limit. A stat that stands at
    /// its limit from the start can still gain one point: the limit is looked at after a point was given. The weights
    /// tell how likely each stat gets a point, in the order of <see cref="eTraining"/>.
    /// </summary>
    public static void spread(RaceHorseStat stat, RaceHorseStat limits, int total, IReadOnlyList<int> weights)
    {
        List<eTraining> candidates = [.. RaceHorseStat.Abilities];
        while (candidates.Count > 0 && stat.totalStat < total)
        {
            ProbabilityHelper.Selector selector = new();
            foreach (eTraining candidate in candidates)
                selector.add((int)candidate, weights.ElementAtOrDefault((int)candidate - 1));

            eTraining drawn = (eTraining)selector.selectId();
            stat.setStat(drawn, stat.getStat(drawn) + 1f);
            if (stat.getStat(drawn) >= limits.getStat(drawn))
                candidates.Remove(drawn);
        }
    }
}
