using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>
/// With what abilities the player's horse runs: the one place that knows what helps and hinders it in a race. The race itself asks
/// here, and so do the chances before it, the choice of the best runner and the bars of the entry. Every answer is a new record.
/// </summary>
public static class RunnerAbilities
{
    private static GameTableHelper tables => GameTableHelper.instance;

    /// <param name="horse">The player's.</param>
    /// <param name="row">The race.</param>
    /// <param name="buffs">What its gear adds, as shares of the abilities.</param>
    /// <param name="penaltyPoint">What its wins in this race cost it.</param>
    public static RaceHorseStat calcStat(LocalMyHorse horse, RaceRow row, Dictionary<eBuff, float> buffs, float penaltyPoint) =>
        tire(saddle(horse, row, buffs, penaltyPoint));

    /// <summary>As above, if the horse were in its best form.</summary>
    public static RaceHorseStat calcRestedStat(LocalMyHorse horse, RaceRow row, Dictionary<eBuff, float> buffs, float penaltyPoint)
    {
        RaceHorseStat stat = saddle(horse, row, buffs, penaltyPoint);
        stat.condition = Define.MAX_CONDITION;
        return stat;
    }

    public static RaceHorseStat addBuffs(RaceHorseStat stat, Dictionary<eBuff, float> buffs)
    {
        var added = new RaceHorseStat();
        added.setBuff(buffs, stat);
        return stat + added;
    }

    /// <summary>No ability counts beyond what the race admits, and earlier wins there weigh on all of them.</summary>
    public static RaceHorseStat addWeight(RaceHorseStat stat, int racePenaltyId, float penaltyPoint)
    {
        stat = stat.copy();
        if (racePenaltyId > 0)
            tables.getRow<RacePenaltyRow>(eTable.RacePenalty, racePenaltyId)?.applyPenalty(stat, penaltyPoint);
        return stat;
    }

    /// <summary>What is left of it in the horse's present condition.</summary>
    public static RaceHorseStat tire(RaceHorseStat stat) => stat * findForm(stat.condition);

    /// <summary>The other way round: what a tired runner can do in its best form.</summary>
    public static RaceHorseStat rest(RaceHorseStat stat)
    {
        RaceHorseStat rested = stat * (1f / findForm(stat.condition));
        rested.condition = Define.MAX_CONDITION;
        return rested;
    }

    /// <summary>The share of its abilities that a horse has in this condition.</summary>
    private static float findForm(float condition) =>
        1f - (tables.getTable<ConditionTable>(eTable.ConditionTable).findConditionRow((int)condition)?.statusMinus ?? 0f);

    private static RaceHorseStat saddle(LocalMyHorse horse, RaceRow row, Dictionary<eBuff, float> buffs, float penaltyPoint) =>
        addWeight(addBuffs(GameHorseHelper.instance.calcMyHorseBasicStat(horse, row), buffs), row.racePenaltyId, penaltyPoint);
}
