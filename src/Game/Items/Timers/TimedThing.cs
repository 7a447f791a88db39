using Fernhoof.Client;

namespace Fernhoof.Items;

/// <summary>What the screens do while something of the player's takes its time. Each topic brings its own.</summary>
public abstract class TimedThing
{
    /// <summary>Of all topics. The first one that fits counts.</summary>
    public static IReadOnlyList<TimedThing> all { get; set; } = [];

    public static TimedThing? find(LocalBaseItem item) => all.FirstOrDefault(thing => thing.isFor(item));

    /// <summary>The server has begun it, or tells that there is nothing to wait for.</summary>
    public virtual void started(LocalBaseItem item, CoolTimeListener.RegistCallback timer)
    {
    }

    /// <summary>Another second has gone by.</summary>
    public virtual void passed(LocalBaseItem item, eItemEvent itemEvent)
    {
    }

    /// <summary>The countdown is over; the server does not know yet.</summary>
    public virtual void timeIsUp(LocalBaseItem item) =>
        FarmHorseController.getInstance().requestEndHorseEvent(item.uuid, item.itemEvent);

    /// <summary>The server has ended it in time.</summary>
    public virtual void ended(LocalBaseItem item, S2C_EndCoolTime answer)
    {
    }

    /// <summary>The player did not want to wait.</summary>
    public virtual void skipped(LocalBaseItem item, eItemEvent itemEvent, S2C_SkipCoolTime answer, Action<eItemEvent, object?>? cbReturn)
    {
    }

    protected abstract bool isFor(LocalBaseItem item);

    protected static void countDown(CoolTimeListener.RegistCallback timer)
    {
        if (!CoolTimeHelper.isNullInstance())
            GameCoolTimeHelper.getInstance().setHorseEventStart(timer);
    }
}
