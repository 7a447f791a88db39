/*
 * Runs the crown window: it loads the crown state on opening, takes the next reward on a click and
 * starts a countdown to new rewards. Every new state passes through setData, which updates the
 * rewards, the next reward and the bar. Changes made here go through showChange, which also posts
 * a message for the farm panel.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>All rewards for the crowns of a day, and the next one to take.</summary>
public partial class UICrownRewardWindow : UIGameWindow
{
    private readonly UICrownRewardItems m_rewardItems = new();
    private readonly UICrownReceiveRewardItem m_receiveRewardItem = new();

    private UICoolTime m_coolTime = null!;
    private Box m_rewardGauge = null!;
    private SceneObject m_debug = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        requestGetCrownRewardStatus();
    }

    public void onReceive()
    {
        // Without a successful answer nothing on the window changes.
        if (GameServer.getInstance().request<S2C_ReceiveCrownRewardItem>(new C2S_ReceiveCrownRewardItem()) is not { isSuccess: true } s2c)
            return;

        showChange(s2c.crownRewards);
        // The gift starts from the icon of the reward just taken; getIcon keeps the index within
        // the list.
        GiftShow.show(s2c.receiveItem, s2c.receiveItemCount, m_rewardItems.getIcon(s2c.lastReceiveIndex));
        // Logged counting from 1, so the first reward, index 0, is sent as 1.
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
        // The countdown is left running; only requestGetCrownRewardStatus starts it.
        setData(crownRewards);
        GameMsgHelper.post(new RefreshCrownRewardFarmPanelMsg());
    }

    private void requestGetCrownRewardStatus()
    {
        // This is also the countdown's callback, which may come after the window is gone.
        if (!this.IsAlive() || GameServer.getInstance().request<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus()) is not { isSuccess: true } s2c)
            return;

        m_coolTime.start(s2c.crownRewardCoolTime, requestGetCrownRewardStatus, formatter: static (h, m, s) =>
            StringHelper.get("quest_new_in", StringHelper.toCoolTime(h, m, s)));
        setData(s2c.crownRewards);
    }

    private void setData(LocalCrownRewards crownRewards)
    {
        m_rewardItems.initialize(crownRewards);
        m_receiveRewardItem.initialize(crownRewards);
        // Must come after m_rewardItems.initialize, because the fill is worked out from the crowns
        // and needs stored there.
        m_rewardGauge.FillAmount = m_rewardItems.getFillAmount();
    }
}
