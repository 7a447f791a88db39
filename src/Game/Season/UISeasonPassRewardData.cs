/*
 * Draws one level of the season: its number, its free and premium rewards with their lock and
 * received marks, and two half bars that join it to its neighbours. initialize sets everything
 * from one Data object; addPassExp and upgradePass then refresh the parts that can change. Locks,
 * colours and bars come from comparing the level of this row with the player's level, so these
 * fields must be up to date before the drawing methods run. Subclasses change how parts are hidden
 * and what happens when a reward is received.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A level of the season: its number, its two rewards, and the way from the level before to the next one.</summary>
public class UISeasonPassRewardData : Component
{
    public RewardData m_free = new();
    /// <summary>
    /// isPremium decides which reward id, count and status of the row are read for this object.
    /// </summary>
    public RewardData m_premium = new() { isPremium = true };
    public Label m_passLevelText = null!;
    public Box m_passLevelBg = null!;

    // Half of the way each: the other half belongs to the neighbour.
    public UIGauge m_prevExp = null!;
    public UIGauge m_curExp = null!;

    public Color m_passLevelLockColor = Color.Hex(0xC9CDDA);

    /// <summary>
    /// The level this place stands for; m_localPassLevel is the player's, and a reward is locked
    /// while that is lower.
    /// </summary>
    protected int m_rowPassLevel;
    protected int m_localPassLevel;
    protected int m_passId;
    protected bool m_isUpgraded;

    /// <summary>
    /// The colour an unlocked level goes back to, taken from the label in OnWake because
    /// setPassLevelColor overwrites the label's own.
    /// </summary>
    private Color m_oriPassLevelTextColor = Color.White;
    private UISeasonPassRewardScrollItem.eItemPosition m_itemPosition;

    private static GameTableHelper tables => GameTableHelper.instance;

    public virtual void initialize(UISeasonPassRewardScrollItem.Data data)
    {
        PassRewardRow row = data.rewardRow;
        m_passId = row.id;
        m_itemPosition = data.itemPosition;
        m_rowPassLevel = row.passLevel;
        // The player's level and the kind of pass are set before setReward, which works out the
        // locks from them.
        m_localPassLevel = data.levelExp.level;
        m_isUpgraded = data.isUpgraded;
        m_passLevelText.Text = StringHelper.getCommaInt(row.passLevel);
        setPassLevelColor(row.passLevel, data.levelExp.level);
        setReward(m_free, row, data.localSeasonPassReward);
        setReward(m_premium, row, data.localSeasonPassReward);
        setGauge(data.levelExp, row);
    }

    /// <summary>The player has more points. A level that is reached by them sparkles.</summary>
    public void addPassExp(LevelExp levelExp, bool isUpgraded, LocalSeasonPassReward reward, PassRewardRow row)
    {
        // Compared before m_localPassLevel is overwritten. Going from level 4 to 6 makes this true
        // for levels 5 and 6, but not for 4 or 7.
        bool isReached = m_rowPassLevel > m_localPassLevel && m_rowPassLevel <= levelExp.level;
        m_localPassLevel = levelExp.level;
        m_isUpgraded = isUpgraded;
        setRewardStatus(m_free, reward);
        setRewardStatus(m_premium, reward);
        setGauge(levelExp, row);
        setPassLevelColor(m_rowPassLevel, levelExp.level);
        if (isReached)
            GameResourceHelper.getInstance().loadSeasonPassUpEffect(m_passLevelBg);
    }

    public void upgradePass(LevelExp levelExp, LocalSeasonPassReward reward, PassRewardRow row, bool isLevelUp)
    {
        m_isUpgraded = true;
        // Without a new level the free reward, the bars and the colours stay as they are; the pass
        // alone unlocks premium rewards.
        if (isLevelUp)
            addPassExp(levelExp, true, reward, row);
        else
            setRewardStatus(m_premium, reward);
    }

    public SceneObject getItemIcon(bool isPremium) => getRewardData(isPremium).itemIcon;

    public bool isEnableReceive(bool isPremium) =>
        getRewardData(isPremium) is { isLock: false, isReceived: false } && (!isPremium || m_isUpgraded);

    public virtual void setReceived(bool isPremium, bool isReceived)
    {
        RewardData reward = getRewardData(isPremium);
        reward.isReceived = isReceived;
        reward.received.SetActive(isReceived);
    }

    protected RewardData getRewardData(bool isPremium) => isPremium ? m_premium : m_free;

    /// <summary>
    /// Hides the whole reward; a subclass whose place must stay visible overrides this, as it does
    /// setActiveGauge.
    /// </summary>
    protected virtual void setActiveReward(RewardData reward, bool isActive) => reward.gameObject.SetActive(isActive);

    protected virtual void setActiveGauge(UIGauge gauge, bool isActive) => gauge.Owner.SetActive(isActive);

    protected override void OnWake()
    {
        base.OnWake();
        m_oriPassLevelTextColor = m_passLevelText.Color;
    }

    private void setPassLevelColor(int rowLevel, int playerLevel)
    {
        bool isLocked = playerLevel < rowLevel;
        m_passLevelText.Color = isLocked ? m_passLevelLockColor : m_oriPassLevelTextColor;
        m_passLevelBg.GrayScale = isLocked ? 1f : 0f;
    }

    /// <summary>Between two levels the first half of the points fills this one's bar, the second half that of the next.</summary>
    private void setGauge(LevelExp levelExp, PassRewardRow row)
    {
        // The first level has no neighbour before it and the last none after it, so that half bar
        // is hidden.
        setActiveGauge(m_prevExp, m_itemPosition != UISeasonPassRewardScrollItem.eItemPosition.First);
        setActiveGauge(m_curExp, m_itemPosition != UISeasonPassRewardScrollItem.eItemPosition.Last);
        // Say level 4 needs 100 points, so half is 50. A player at level 4 with 30 points fills 30
        // of 50 in level 4's m_curExp, and level 5's m_prevExp stays empty. With 70 points level
        // 4's bar is full and level 5's shows 70 - 50 = 20 of 50.
        int ahead = row.passLevel - levelExp.level;
        // These are the values for levels well behind or ahead of the player; the branches below
        // replace one of them next to the player's level.
        m_prevExp.setValue(ahead <= 0 ? 1f : 0f, 1f);
        m_curExp.setValue(ahead < 0 ? 1f : 0f, 1f);
        // The points between two levels stand in the row of the lower one, looked up as id - 1.
        // Without such a row the bar stays empty.
        if (ahead == 1 && tables.getRow<PassRewardRow>(eTable.PassReward, row.id - 1) is { } previous)
        {
            float half = previous.needPassExp * 0.5f;
            // At least 1, so that a row needing 0 points does not give the bar a maximum of 0.
            m_prevExp.setValue(levelExp.exp > half ? levelExp.exp - half : 0f, MathF.Max(half, 1f));
        }
        else if (ahead == 0)
        {
            float half = row.needPassExp * 0.5f;
            // From half on the bar is 1 of 1, which also covers a row that needs 0 points.
            m_curExp.setValue(levelExp.exp < half ? levelExp.exp : 1f, levelExp.exp < half ? half : 1f);
        }
    }

    private void setReward(RewardData reward, PassRewardRow row, LocalSeasonPassReward state)
    {
        ItemRow? item = tables.getRow<ItemRow>(eTable.Item, row.getRewardId(reward.isPremium));
        setActiveReward(reward, item is not null);
        if (item is null)
            return;

        setItemIconSprite(reward, item);
        reward.itemCount.Text = StringHelper.toCount(row.getRewardCount(reward.isPremium), isDigit: true);
        // Null where the look has no light behind its icon.
        reward.horseIconBg?.SetActive(item.parentsType == (int)eItem.Horse);
        setRewardStatus(reward, state);
    }

    private static void setItemIconSprite(RewardData reward, ItemRow item)
    {
        // Currencies do not use their row's sprite: gold has its own icon, and all others share
        // the cash icon.
        int sprite = item.parentsType != (int)eItem.Currency ? item.iconSpriteId
            : item.childType == (int)eCurrency.Gold ? (int)eResource.Icon_gold_01 : (int)eResource.Icon_cash_00;
        reward.itemIcon.Sprite = GameResourceHelper.getInstance().getSprite(sprite);
    }

    private void setRewardStatus(RewardData reward, LocalSeasonPassReward state)
    {
        if (state.getStatus(reward.isPremium) == LocalSeasonPassReward.eStatus.Empty)
            return;

        // At level 6 with the free pass, level 5 has its free reward open and its premium one
        // locked, while level 7 has both locked. isLock is set before setReceived, whose override
        // asks isEnableReceive.
        reward.isLock = m_localPassLevel < m_rowPassLevel || (reward.isPremium && !m_isUpgraded);
        reward.lockIcon.SetActive(reward.isLock);
        setReceived(reward.isPremium, state.isReceived(reward.isPremium));
    }

    /// <summary>One of the two rewards.</summary>
    public class RewardData
    {
        public SceneObject gameObject = null!;
        public SceneObject lockIcon = null!;

        /// <summary>Light behind a horse.</summary>
        public SceneObject? horseIconBg;

        public Image itemIcon = null!;
        public Label itemCount = null!;
        public SceneObject received = null!;
        public bool isPremium;
        public bool isLock;
        public bool isReceived;
    }
}
