using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>A badge that also waits for the next timer to end.</summary>
public abstract class UICoolTimeNotification : UIGameNotification
{
    private Routine? m_coActive;

    public override void refresh()
    {
        base.refresh();
        stopCoActive();
    }

    public void stopCoActive()
    {
        m_coActive?.Stop();
        m_coActive = null;
    }

    /// <summary>Looks anew when this timer ends.</summary>
    protected void requestCoolTime(string id, eItemEvent eventType)
    {
        if (GameServer.getInstance().request<S2C_GetCoolTime>(new C2S_GetCoolTime { id = id, type = (int)eventType }) is { isSuccess: true } s2c)
            waitFor([s2c.coolTime]);
    }

    /// <summary>Looks anew when the first of these horses is done.</summary>
    protected void requestGetSelectedCoolTime(List<string> horseUuids, eItemEvent itemEvent)
    {
        var request = new C2S_GetSelectedCoolTime { ids = horseUuids, type = (int)itemEvent };
        if (GameServer.getInstance().request<S2C_GetSelectedCoolTime>(request) is { isSuccess: true } s2c)
            waitFor(s2c.coolTimes);
    }

    /// <summary>Lit when a horse has reached the first state; else it waits for those in the second.</summary>
    protected void refresh(eItemEvent activeItemEvent, eItemEvent coolTimeItemEvent)
    {
        List<LocalBaseItem> horses = ItemHelper.instance.findItemByParentType((int)eItem.Horse);
        if (horses.Count == 0)
            return;

        bool isDone = horses.Exists(horse => horse.itemEvent == activeItemEvent);
        setActive(isDone);
        if (isDone)
            return;

        List<string> waiting = [.. horses.Where(horse => horse.itemEvent == coolTimeItemEvent).Select(static horse => horse.uuid)];
        if (waiting.Count > 0)
            requestGetSelectedCoolTime(waiting, coolTimeItemEvent);
    }

    private void waitFor(IEnumerable<long> coolTimes)
    {
        long[] running = [.. coolTimes.Where(TimeHelper.isCoolTime)];
        if (running.Length > 0)
            m_coActive = StartRoutine(coActive(running.Min()));
    }

    /// <summary>Asks the clock, which also goes on while the computer sleeps.</summary>
    private IEnumerator coActive(long end)
    {
        yield return Wait.While(() => TimeHelper.isCoolTime(end));
        m_coActive = null;
        refresh();
    }
}
