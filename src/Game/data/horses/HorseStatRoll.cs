namespace Fernhoof;

/// <summary>The chance in the stats of a new horse.</summary>
internal static class HorseStatRoll
{
    private static readonly eTraining[] s_stats =
        [eTraining.Speed, eTraining.Accel, eTraining.Gallop, eTraining.Endurance, eTraining.Balance];

    /// <summary>
    /// Adds single points to the stats until their sum reaches the total or every stat its limit. A stat that stands at
    /// its limit from the start can still gain one point: the limit is looked at after a point was given. The weights
    /// tell how likely each stat gets a point, in the order of <see cref="eTraining"/>.
    /// </summary>
    public static void spread(RaceHorseStat stat, RaceHorseStat limits, int total, IReadOnlyList<int> weights)
    {
        List<eTraining> candidates = [.. s_stats];
        while (candidates.Count > 0 && stat.totalStat < total)
        {
            ProbabilityHelper.Selector selector = new();
            foreach (eTraining candidate in candidates)
                selector.add((int)candidate, weights.ElementAtOrDefault(Array.IndexOf(s_stats, candidate)));

            eTraining drawn = (eTraining)selector.selectId();
            addPoint(stat, drawn);
            if (stat.getStat(drawn) >= limits.getStat(drawn))
                candidates.Remove(drawn);
        }
    }

    private static void addPoint(RaceHorseStat stat, eTraining type)
    {
        switch (type)
        {
            case eTraining.Speed:
                stat.speed++;
                break;
            case eTraining.Accel:
                stat.acceleration++;
                break;
            case eTraining.Gallop:
                stat.gallop++;
                break;
            case eTraining.Endurance:
                stat.endurance++;
                break;
            case eTraining.Balance:
                stat.balance++;
                break;
        }
    }
}
