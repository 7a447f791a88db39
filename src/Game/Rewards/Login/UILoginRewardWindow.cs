using Engine.Input;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>Seven gifts for seven days of play.</summary>
public partial class UILoginRewardWindow : UIGameWindow
{
    /// <summary>The gift is seen to arrive first.</summary>
    private const float CloseDelay = 1.6f;

    /// <summary>Of the player's clicks afterwards. The closing takes a third of it.</summary>
    private const float Rest = 0.5f;

    private Label m_title = null!;

    /// <summary>In the order of the days.</summary>
    private readonly List<UILoginRewardDay> m_days = [];

    /// <summary>Tells that the first week does not wait for those who miss a day.</summary>
    private SceneObject m_specialTip = null!;

    private DateTime m_shownDay;
    private LocalLoginRewards? m_rewards;
    private bool m_isTaken;
    private float m_seen;

    /// <summary>Nothing is left to take, of other days neither, and the player neither does anything here nor looks at something else.</summary>
    private bool isDone => m_isTaken && m_rewards?.isEnableReceive() == false && !isClosing && !InputState.Current.WasTouched
        && AndroidBackButton.instance.isFree && UIHelper.instance.windowHelper.getCurrentWindow() == this;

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

        m_seen = isDone ? m_seen + Time.UnscaledDelta : 0f;
        if (m_seen < CloseDelay)
            return;

        onClose();
        UIScene.instance()?.rest(Rest);
    }

    private void showGifts()
    {
        m_shownDay = Clock.Current.Now.Date;
        GameServer.getInstance().requestGetLoginRewardStatus(s2c =>
        {
            if (!this.IsAlive())
                return;

            LocalLoginRewards rewards = m_rewards = s2c.loginRewards;
            bool isSpecial = rewards.rewardType == eLoginReward.Special;
            m_title.Text = StringHelper.get(isSpecial ? "common_reward_login01" : "common_reward_login02");
            m_specialTip.SetActive(isSpecial);
            Owner.Find("Panel")!.Rect().Height = isSpecial ? High : High - TipHigh;
            int index = 0;
            for (var days = rewards.getEnumerator(); days.MoveNext() && index < m_days.Count; index++)
            {
                m_days[index].initialize(days.Current, rewards.rewardType);
                m_days[index].taken = () => m_isTaken = true;
            }
        });
    }
}
