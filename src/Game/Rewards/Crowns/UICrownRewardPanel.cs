/*
 * Holds what the farm and race crown panels have in common: asking the server for the crown state
 * and showing it on gauge, box and icons. initialize and refresh send the request, and the answer
 * goes to the virtual setData, which subclasses may extend. The end of the waiting time and the
 * box motion are kept, so that OnEnabled can take them up again.
 */
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>How many crowns the player has on the way to the next reward.</summary>
public abstract class UICrownRewardPanel : Component
{
    public UIGauge m_gauge = null!;
    public SceneObject m_crownIcon = null!;
    public StateAnimator m_boxAnimator = null!;

    /// <summary>What the next crowns will bring.</summary>
    public Image m_rewardIcon = null!;

    /// <summary>Grey when every reward was taken.</summary>
    public List<Graphic> m_grayScaleImages = [];

    public UIPoundingScaleEffect m_crownIconScaleEffect = null!;

    /// <summary>
    /// Above 0 only when all rewards were taken and new ones are awaited.
    /// </summary>
    private long m_coolTimeTick;
    private eBoxMotion m_boxMotion;

    public enum eBoxMotion
    {
        Idle,
        EnableReceive,
    }

    /// <summary>Crowns fly here.</summary>
    public SceneObject crownIcon => m_crownIcon;

    /// <summary>
    /// UICrownRewardRacePanel stores its ranking and coming crowns before it calls this, since its
    /// setData reads them.
    /// </summary>
    public void initialize() => requestGetCrownRewardStatus();

    public void refresh() => requestGetCrownRewardStatus();

    public void runBoxExpIconScaleEffect() => m_crownIconScaleEffect.run();

    public virtual void setData(LocalCrownRewards crownRewards, long crownRewardCoolTime, bool isGaugeAnimation)
    {
        // Cleared first, so that OnEnabled does not go on with an old wait once there is a reward
        // again.
        m_coolTimeTick = 0;
        LocalCrownReward? current = crownRewards.getCurCrownReward();
        bool isFinished = current is null;
        setActiveCoolTime(isFinished);
        m_gauge.Owner.SetActive(!isFinished);
        m_grayScaleImages.ForEach(image => image.GrayScale = isFinished ? 1f : 0f);
        // When no item is found, the icon keeps its last sprite.
        if (BundleRules.findFirst(current?.bundleId ?? 0) is { row: var reward })
            m_rewardIcon.Sprite = GameResourceHelper.getInstance().getSprite(reward.iconSpriteId);
        int needCrown = current is null ? 0 : GameTableHelper.instance.getRow<CrownRewardRow>(eTable.CrownReward, current.rowId)?.needCrown ?? 0;
        // The need is 0 when all is taken, so the crowns alone would pass the test; isFinished
        // keeps the box at rest then.
        setBoxMotion(!isFinished && crownRewards.crown >= needCrown ? eBoxMotion.EnableReceive : eBoxMotion.Idle);
        if (isFinished)
        {
            // Kept even while the panel is hidden, when no countdown is started; OnEnabled starts
            // it later from this value.
            m_coolTimeTick = crownRewardCoolTime;
            if (Owner.ActiveInHierarchy)
                startCoolTime(crownRewardCoolTime);
        }
        else if (isGaugeAnimation)
        {
            m_gauge.setAnimation(crownRewards.crown, needCrown);
        }
        else
        {
            m_gauge.setValue(crownRewards.crown, needCrown);
        }
    }

    /// <summary>Shows the time until there are new rewards, where there is room for it.</summary>
    protected virtual void setActiveCoolTime(bool isActive)
    {
    }

    /// <summary>
    /// May be called several times for the same wait, as OnEnabled calls it whenever the panel is
    /// shown again before the time is up.
    /// </summary>
    protected virtual void startCoolTime(long coolTime)
    {
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // New rewards may have come while another screen covered this one.
        if (m_coolTimeTick > 0 && !TimeHelper.isCoolTime(m_coolTimeTick))
            refresh();
        else if (m_coolTimeTick > 0)
            startCoolTime(m_coolTimeTick);
        // Before the first answer this plays Idle, the default value of m_boxMotion.
        setBoxMotion(m_boxMotion);
    }

    private void setBoxMotion(eBoxMotion motion)
    {
        m_boxMotion = motion;
        m_boxAnimator.Play(motion.ToString());
    }

    private void requestGetCrownRewardStatus() => GameServer.getInstance().requestCallback<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus(), s2c =>
    {
        // The panel may have been destroyed before the answer came.
        if (this.IsAlive())
            setData(s2c.crownRewards, s2c.crownRewardCoolTime, isGaugeAnimation: false);
    });
}
