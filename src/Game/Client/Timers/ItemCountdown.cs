namespace Fernhoof.Client;

/// <summary>
/// Follows the timer of what an item is doing, for one view. It follows one timer at a time, and its owner stops it when it
/// goes, so that nothing calls a view that is gone.
/// </summary>
public sealed class ItemCountdown(Action<eItemEvent, int, int, int> update, Action? end = null)
{
    private CoolTimeListener.RegistCallback? m_registered;
    private int m_round;

    /// <summary>
    /// Tells the hours, minutes and seconds that are left, now and once a second. False when there is no such timer, or only one
    /// whose end was found right now.
    /// </summary>
    public bool start(string uuid, eItemEvent itemEvent)
    {
        stop();
        if (GameCoolTimeHelper.isNullInstance() || GameCoolTimeHelper.getInstance().findCoolTime(uuid, (int)itemEvent) is not { } timer)
            return false;

        int round = m_round;
        CoolTimeListener.RegistCallback callback = new()
        {
            id = uuid,
            type = (int)itemEvent,
            cooltime = timer.coolTime,
            update = (_, type, hours, minutes, seconds) => update((eItemEvent)type, hours, minutes, seconds),
            end = (_, _) =>
            {
                // What follows on the end may have started the next round already, and that goes on.
                if (round == m_round)
                    end?.Invoke();
            },
        };
        m_registered = callback;
        GameCoolTimeHelper.getInstance().setHorseEventStart(callback);
        if (GameCoolTimeHelper.getInstance().findCoolTime(uuid, (int)itemEvent) is not { } running || !TimeHelper.isCoolTime(running.coolTime))
            return false;

        // The next round may have begun with that end.
        return round != m_round || running.coolTime == callback.cooltime || start(uuid, itemEvent);
    }

    public void stop()
    {
        if (m_registered is { } callback && !GameCoolTimeHelper.isNullInstance())
            GameCoolTimeHelper.getInstance().unregist(callback);
        m_registered = null;
        m_round++;
    }
}
