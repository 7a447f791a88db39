using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>Seven gifts for seven days of play.</summary>
public partial class UILoginRewardWindow : UIGameWindow
{
    private Label m_title = null!;

    /// <summary>In the order of the days.</summary>
    private readonly List<UILoginRewardDay> m_days = [];

    /// <summary>Tells that the first week does not wait for those who miss a day.</summary>
    private SceneObject m_specialTip = null!;

    private DateTime m_shownDay;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        showGifts();
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing && !UINotificationHelper.isNullInstance())
            UINotificationHelper.instance.refresh((int)eNotification.LoginReward);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Left open over midnight, the window has another gift to give.
        if (m_shownDay != Clock.Current.Now.Date)
            showGifts();
    }

    private void showGifts()
    {
        m_shownDay = Clock.Current.Now.Date;
        GameServer.getInstance().requestGetLoginRewardStatus(s2c =>
        {
            if (!this.IsAlive())
                return;

            LocalLoginRewards rewards = s2c.loginRewards;
            bool isSpecial = rewards.rewardType == eLoginReward.Special;
            m_title.Text = StringHelper.get(isSpecial ? "common_reward_login01" : "common_reward_login02");
            m_specialTip.SetActive(isSpecial);
            Owner.Find("Panel")!.Rect().Height = isSpecial ? High : High - TipHigh;
            int index = 0;
            for (var days = rewards.getEnumerator(); days.MoveNext() && index < m_days.Count; index++)
                m_days[index].initialize(days.Current, rewards.rewardType);
        });
    }
}
