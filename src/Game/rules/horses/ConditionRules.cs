namespace Fernhoof;

/// <summary>
/// An idle horse regains its full condition in one period. Its timer always ends one period after the moment up to
/// which it has been paid, so that no second counts twice.
/// </summary>
public static class ConditionRules
{
    private const float FullCondition = 100f;

    /// <summary>Gives the horse what it has regained since its timer was last set.</summary>
    public static void recover(LocalMyHorse horse, CoolTimeDB coolTimeDB, HorseDB horseDB, FarmDB farmDB)
    {
        int period = HorseTimes.find(horseDB, farmDB, horse, eItemEvent.Condition) ?? 0;
        if (!horse.isFullCondition && period > 0 && coolTimeDB.findCoolTime(horse.uuid, (int)eItemEvent.Condition) is { } timer)
        {
            long elapsed = period - TimeHelper.getRemainSecond(timer.coolTime);
            horse.condition += FullCondition / period * Math.Max(elapsed, 0);
        }

        settle(horse, coolTimeDB, period);
    }

    /// <summary>Lets a horse go on recovering from now, or rest when there is nothing to recover.</summary>
    public static void settle(LocalMyHorse horse, CoolTimeDB coolTimeDB, int period)
    {
        if (horse.isFullCondition || period <= 0)
        {
            horse.itemEvent = eItemEvent.None;
            TimerRules.stop(coolTimeDB, horse.uuid, eItemEvent.Condition);
            return;
        }

        horse.itemEvent = eItemEvent.Condition;
        TimerRules.restart(coolTimeDB, horse, eItemEvent.Condition, period);
    }

    /// <summary>A horse that has finished something recovers next. Whoever asked starts the timer.</summary>
    public static void restWhenTired(LocalMyHorse horse)
    {
        if (horse.itemEvent == eItemEvent.None && horse.isAdult() && !horse.isFullCondition)
            horse.itemEvent = eItemEvent.Condition;
    }
}
