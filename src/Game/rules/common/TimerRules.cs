namespace Fernhoof;

public static class TimerRules
{
    /// <summary>Sets the timer of an item to run this long from now, whether or not it ran before.</summary>
    /// <returns>What a screen needs to count it down.</returns>
    public static CoolTimeListener.RegistCallback restart(CoolTimeDB coolTimeDB, LocalBaseItem item, eItemEvent itemEvent, int second)
    {
        long end = coolTimeDB.existCoolTime(item.uuid, (int)itemEvent)
            ? coolTimeDB.setCoolTimeFromNow(item.uuid, (int)itemEvent, second)
            : coolTimeDB.addCoolTimeFromNow(item.uuid, (int)itemEvent, second);
        return new CoolTimeListener.RegistCallback { id = item.uuid, type = (int)itemEvent, cooltime = end };
    }
}
