using System.Collections;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>A daily reward can be taken, or a timer of the daily missions has ended since.</summary>
public class UIQuestNotification : UIGameNotification
{
    private Routine? m_coolTime;

    public override void refresh()
    {
        base.refresh();
        GameServer.getInstance().checkExistQuestReward((s2c, isReward) =>
        {
            setActive(isReward);
            waitForCoolTime(s2c);
        });
    }

    private void waitForCoolTime(S2C_GetQuestStatus s2c)
    {
        m_coolTime?.Stop();
        List<long> ends = [s2c.dailyRewards.getCurReward() is null ? 0 : s2c.dailyRewards.coolTime];
        for (var missions = s2c.dailyMissions.getEnumerator(); missions.MoveNext();)
            ends.Add(missions.Current.coolTime);
        ends.RemoveAll(static end => !TimeHelper.isCoolTime(end));
        if (ends.Count > 0)
            m_coolTime = StartRoutine(coWaitFor(ends.Min()));
    }

    /// <summary>Asks the clock, which also goes on while the computer sleeps.</summary>
    private IEnumerator coWaitFor(long end)
    {
        yield return Wait.While(() => TimeHelper.isCoolTime(end));
        setActive(true);
    }
}
