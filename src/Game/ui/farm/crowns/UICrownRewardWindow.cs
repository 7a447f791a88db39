/*
 * Shows the day's crown rewards, the progress towards them and the button to take the next.
 * Opening the window asks the server for the state and starts a countdown, which asks again when
 * it ends. Receiving and the debug actions get the new state in their own replies and pass it
 * through showChange, so that the farm panel hears of it too. setData redraws everything from one
 * state.
 */
namespace Fernhoof;

/// <summary>All rewards for the crowns of a day, and the next one to take.</summary>
public partial class UICrownRewardWindow : UIGameWindow
{
    private readonly List<UICrownRewardItem> m_items = [];

    private UICoolTime m_coolTime = null!;
    private Box m_rewardGauge = null!;

    /// <summary>To the next reward.</summary>
    private UIGauge m_crownGauge = null!;

    private SceneObject m_debug = null!;
    private UIInteractableButton m_receiveButton = null!;
    private SceneObject m_allReceived = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        requestGetCrownRewardStatus();
    }

    public void onReceive()
    {
        if (GameServer.getInstance().request<S2C_ReceiveCrownRewardItem>(new C2S_ReceiveCrownRewardItem()) is not { isSuccess: true } s2c)
            return;

        showChange(s2c.crownRewards);
        // The index from the server is clamped to the items on show, so the gift's icon can be
        // looked up.
        GiftShow.show(s2c.receiveItem, s2c.receiveItemCount, m_items[Math.Clamp(s2c.lastReceiveIndex, 0, m_items.Count - 1)].icon);
        FirebaseAnalytics.logIdEvent(eAnalystics.CrownReward_get_Id, s2c.lastReceiveIndex + 1);
    }

    public void onDebugAddCrown() => GameServer.getInstance().requestCallback<S2C_DebugAddCrown>(
        new C2S_DebugAddCrown { addCrown = 2 }, s2c => showChange(s2c.crownRewards));

    public void onDebugReset() => GameServer.getInstance().requestCallback<S2C_DebugResetCrown>(
        new C2S_DebugResetCrown(), s2c => showChange(s2c.crownRewards));

    protected override void OnWake()
    {
        base.OnWake();
        m_debug.SetActive(Debugx.isActive);
    }

    private void showChange(LocalCrownRewards crownRewards)
    {
        setData(crownRewards);
        GameMsgHelper.post(new RefreshCrownRewardFarmPanelMsg());
    }

    private void requestGetCrownRewardStatus()
    {
        // The countdown calls this again by itself, perhaps when the window is gone, hence the
        // check for life.
        if (!this.IsAlive() || GameServer.getInstance().request<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus()) is not { isSuccess: true } s2c)
            return;

        m_coolTime.start(s2c.crownRewardCoolTime, requestGetCrownRewardStatus, formatter: static (h, m, s) =>
            StringHelper.get("quest_new_in", StringHelper.toCoolTime(h, m, s)));
        setData(s2c.crownRewards);
    }

    private void setData(LocalCrownRewards crownRewards)
    {
        int index = 0;
        // The items come first, because the gauges below read crownCount from them. Rewards beyond
        // the number of items are left out.
        for (var rewards = crownRewards.getEnumerator(); rewards.MoveNext() && index < m_items.Count; index++)
            m_items[index].initialize(index, crownRewards.lastReceiveIndex, rewards.Current);
        // With index 1 received last, the gauge runs towards item 2; after the last item it is
        // hidden.
        int next = crownRewards.lastReceiveIndex + 1;
        m_crownGauge.Owner.SetActive(next < m_items.Count);
        if (next < m_items.Count)
            m_crownGauge.setValue(crownRewards.crown, m_items[next].crownCount);
        m_rewardGauge.FillAmount = getFillAmount(crownRewards.crown);
        m_allReceived.SetActive(crownRewards.isAllReceived);
        m_receiveButton.Owner.SetActive(!crownRewards.isAllReceived);
        m_receiveButton.setInteractable(crownRewards.isEnableReceive());
    }

    /// <summary>The bar ends at a reward exactly when there are crowns enough for it.</summary>
    private float getFillAmount(int crown)
    {
        int before = 0;
        for (int i = 0; i < m_items.Count; i++)
        {
            int needed = m_items[i].crownCount;
            // Each reward takes an equal share of the bar, whatever it costs. With rewards at 2, 5
            // and 10, 3 crowns give (1 + 1/3) / 3, about 0.44, and 5 crowns give 2/3. The Max
            // keeps a first reward that needs 0 crowns from dividing by zero.
            if (crown <= needed)
                return (i + ((crown - before) / (float)Math.Max(1, needed - before))) / m_items.Count;
            before = needed;
        }

        return 1f;
    }
}
