using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Care;

/// <summary>
/// An idle horse regains its full condition in one period: second by second while the farm is open, and when its horses are
/// listed for all the time before. Its timer always ends one period after the moment up to which it has been paid, so that
/// no second counts twice.
/// </summary>
public static class ConditionRules
{
    private const float FullCondition = Define.MAX_CONDITION;

    // A watched horse is paid each second. After a longer gap the computer slept or the game stood still.
    private const double LongestTick = 2d;

    /// <summary>Seconds in which the horse regains all; null when the tables do not know its grade.</summary>
    public static int? findPeriod(FarmDB farmDB, LocalMyHorse horse) =>
        findPeriod(farmDB.farms.findBuildingWithType((int)eFarmHouse.HorseHouse), horse);

    /// <inheritdoc cref="findPeriod(FarmDB, LocalMyHorse)"/>
    public static int? findPeriod(LocalBuilding? stable, LocalMyHorse horse) =>
        GameTableHelper.instance.findHorseGradeRow(horse) is { } row ? BuildingRules.reduceTime(stable, row.conditionTime * 60) : null;

    /// <summary>What so many seconds of a period give.</summary>
    public static float findGain(double second, int period) => (float)(FullCondition / period * second);

    /// <summary>Gives the horse what it has regained since its timer was last set.</summary>
    public static void recover(LocalMyHorse horse, CoolTimeDB coolTimeDB, FarmDB farmDB)
    {
        int period = findPeriod(farmDB, horse) ?? 0;
        pay(horse, findUnpaidSecond(horse, coolTimeDB, period), period);
        settle(horse, coolTimeDB, period);
    }

    /// <summary>
    /// Notes that a horse has been paid up to now, with what was missed before. One that recovers beside another event,
    /// as when it is chosen for a race, keeps that event.
    /// </summary>
    public static void tick(LocalMyHorse horse, CoolTimeDB coolTimeDB, int period)
    {
        double unpaid = findUnpaidSecond(horse, coolTimeDB, period);
        if (unpaid > LongestTick)
            pay(horse, unpaid, period);

        if (horse.itemEvent == eItemEvent.Condition)
            settle(horse, coolTimeDB, period);
        else
            TimerRules.restart(coolTimeDB, horse, eItemEvent.Condition, period);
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

    private static void pay(LocalMyHorse horse, double second, int period)
    {
        if (second > 0d)
            horse.condition += findGain(Math.Floor(second), period);
    }

    private static double findUnpaidSecond(LocalMyHorse horse, CoolTimeDB coolTimeDB, int period) =>
        period > 0 && coolTimeDB.findCoolTime(horse.uuid, (int)eItemEvent.Condition) is { } timer
            ? period - TimeSpan.FromTicks(timer.coolTime - Clock.Current.Now.Ticks).TotalSeconds
            : 0d;
}
