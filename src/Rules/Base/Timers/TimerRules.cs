namespace Fernhoof.Base;

public static class TimerRules
{
    /// <summary>Sets the timer of an item to run this long from now, whether or not it ran before.</summary>
    /// <returns>What a screen needs to count it down.</returns>
    public static CoolTimeListener.RegistCallback restart(CoolTimeDB coolTimeDB, LocalBaseItem item, eItemEvent itemEvent, int second) =>
        restartUntil(coolTimeDB, item, itemEvent, TimeHelper.getCoolTime(second));

    /// <summary>As <see cref="restart"/>, for an end that somebody else has set.</summary>
    public static CoolTimeListener.RegistCallback restartUntil(CoolTimeDB coolTimeDB, LocalBaseItem item, eItemEvent itemEvent, long end)
    {
        if (coolTimeDB.existCoolTime(item.uuid, (int)itemEvent))
            coolTimeDB.setCoolTime(item.uuid, (int)itemEvent, end);
        else
            coolTimeDB.addCoolTime(item.uuid, (int)itemEvent, end);

        return new CoolTimeListener.RegistCallback { id = item.uuid, type = (int)itemEvent, cooltime = end };
    }

    /// <summary>Removes a timer, if it runs.</summary>
    public static void stop(CoolTimeDB coolTimeDB, string uuid, eItemEvent itemEvent)
    {
        if (coolTimeDB.existCoolTime(uuid, (int)itemEvent))
            coolTimeDB.delCoolTime(uuid, (int)itemEvent);
    }
}
