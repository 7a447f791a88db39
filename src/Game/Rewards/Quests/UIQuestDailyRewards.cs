/*
 * Hands out the daily gifts to their places and starts the timer until a new set. Two times are in
 * play: dailyRewardCoolTime is for the whole set, while dailyRewards.coolTime is for the current
 * gift alone. When the first ends, a reset request brings new gifts and goes through initialize
 * again.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The gifts of a day, taken one after another.</summary>
public class UIQuestDailyRewards : Component
{
    /// <summary>One for each step.</summary>
    public List<UIQuestDailyReward> m_rewards = [];

    /// <summary>Until there are new ones.</summary>
    public UICoolTime m_coolTime = null!;

    public void initialize(LocalDailyRewards dailyRewards, long dailyRewardCoolTime)
    {
        m_coolTime.start(dailyRewardCoolTime, requestResetDailyReward, formatter: static (h, m, s) =>
            StringHelper.get("quest_new_in", StringHelper.toCoolTime(h, m, s)));
        int index = 0;
        // Stops at the shorter of the two lists.
        for (var steps = dailyRewards.getEnumerator(); steps.MoveNext() && index < m_rewards.Count; index++)
            m_rewards[index].initialize(index, dailyRewards.curIndex, dailyRewards.coolTime, steps.Current);
    }

    private void requestResetDailyReward()
    {
        if (GameServer.getInstance().request<S2C_ResetDailyReward>(new C2S_ResetDailyReward()) is not { isSuccess: true } s2c)
            return;

        // Also starts the timer for the following set, so the cycle goes on while the window is
        // open.
        initialize(s2c.dailyRewards, s2c.coolTime);
        UIQuestWindow.refreshBadges();
    }
}
