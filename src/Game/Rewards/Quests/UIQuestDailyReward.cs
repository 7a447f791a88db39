/*
 * Shows one gift of the daily row and lets the player take it when its turn has come. initialize
 * compares the gift's index with the current one and picks a state, and setStatus draws it. A
 * click asks the server for the reward, then hands the new rewards to the window, which refreshes
 * the row after the experience has been thrown.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>One gift of the day: taken, ready, or still to come.</summary>
public class UIQuestDailyReward : Component
{
    public SceneObject m_check = null!;
    public UIQuestItemButton m_itemButton = null!;
    public UICoolTime m_coolTime = null!;
    public UIQuestBoxExp m_boxExp = null!;
    public SceneObject m_activeEffect = null!;

    /// <summary>Gets the window that the experience flies in.</summary>
    public UIQuestWindow m_window = null!;

    private int m_index;

    public void initialize(int index, int curIndex, long coolTime, LocalDailyReward reward)
    {
        m_index = index;
        m_itemButton.initialize(reward.bundleId);
        m_boxExp.exp = GameTableHelper.instance.getRow<DailyRewardRow>(eTable.DailyRewardTable, reward.rowId)?.boxExp ?? 0;
        // With curIndex 2, gifts 0 and 1 are taken, gift 2 counts down or is ready, and later ones
        // wait.
        if (isComplete(index, curIndex))
            setStatus(QuestColors.Complete, isTaken: true);
        else if (index == curIndex && TimeHelper.isCoolTime(coolTime))
            setCoolTime(coolTime);
        else if (index == curIndex)
            setActive();
        else
            setStatus(QuestColors.Wait);
    }

    /// <summary>
    /// A current index of -1 means that every gift is taken.
    /// </summary>
    public static bool isComplete(int index, int curIndex) => curIndex == -1 || index < curIndex;

    public void onClick()
    {
        // The request names no gift. Only the ready one has a button that reacts.
        if (GameServer.getInstance().request<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward()) is not { isSuccess: true } s2c)
            return;

        GiftShow.show(s2c.receiveItem, s2c.receiveItemCount, m_itemButton.icon);
        UIQuestWindow.refreshBadges();
        m_window.throwBoxExp(s2c.rewardBox.curExp, m_boxExp.icon, () =>
            m_window.refreshDailyRewards(s2c.dailyRewards, s2c.dailyRewardCoolTime));
        // Logged from one upwards: index 0 is gift 1.
        FirebaseAnalytics.logIdEvent(eAnalystics.DailyReward_Get_Id, m_index + 1);
    }

    private void setActive() => setStatus(QuestColors.Active, isReady: true);

    private void setCoolTime(long coolTime)
    {
        setStatus(QuestColors.Wait, isCounting: true);
        // When the time ends the gift becomes ready here, without asking the server.
        m_coolTime.start(coolTime, setActive);
    }

    /// <summary>
    /// Sets every part each time, so nothing stays on from the state before. A flag left out means
    /// off.
    /// </summary>
    private void setStatus(Color color, bool isTaken = false, bool isReady = false, bool isCounting = false)
    {
        m_check.SetActive(isTaken);
        m_boxExp.Owner.SetActive(!isTaken);
        m_activeEffect.SetActive(isReady);
        m_coolTime.Owner.SetActive(isCounting);
        m_itemButton.bgColor = color;
        m_itemButton.isInteractable = isReady;
    }
}
