/*
 * Builds the ladder of levels and keeps the place beside it and the horse pages in step with the
 * part in view. initialize adds an item for each row with a reward state, scrolls to the player's
 * level and starts a routine. Ten times a second that routine finds the group of ten in view,
 * shows its last level in the side place and decides whether the way back is visible. addPassExp
 * and upgradePass both go through change, which refreshes the items and scrolls to the new level.
 * The routine stops while the view is disabled.
 */
using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The ladder of a season. Beside it stands what the ten levels in view lead to.</summary>
public class UISeasonPassRewardScrollView : UIScrollView
{
    private const int Unit = 10;

    public UISeasonPassRewardTenLevelData m_tenLevelUnitRewardData = null!;
    public UISeasonPassHorseRewardScrollView m_horseRewardScrollView = null!;

    /// <summary>Shown while rewards wait to be taken further back than the ladder stands.</summary>
    public SceneObject m_wayBack = null!;

    /// <summary>
    /// Filled when the routine first runs and kept for later runs, so the positions are worked out
    /// once.
    /// </summary>
    private readonly List<TenLevelUnitItem> m_tenLevelUnitItems = [];
    /// <summary>
    /// The item whose reward stands beside the ladder; -1 until a group has been shown.
    /// </summary>
    private int m_tenLevelUnitItemIndex = -1;
    private Routine? m_coTenLevelUnitSearching;

    public override void initialize(UIScrollView.BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data data)
            return;

        initItems(data);
        startTenLevelUnitSearching();
    }

    /// <summary>More points: only the levels up to the next one can look different.</summary>
    public void addPassExp(LevelExp levelExp, bool isUpgraded, LocalSeasonPassRewards rewards) => change(
        levelExp, rewards, (item, reward) => item.addPassExp(levelExp, isUpgraded, reward), lastLevel: levelExp.level + 1);

    /// <summary>
    /// No upper level here, because the premium pass changes the locks all along the ladder.
    /// </summary>
    public void upgradePass(LevelExp levelExp, LocalSeasonPassRewards rewards, bool isLevelUp) => change(
        levelExp, rewards, (item, reward) => item.upgradePass(levelExp, reward, isLevelUp), lastLevel: int.MaxValue);

    public void goBackToWaiting()
    {
        int waiting = findWaiting();
        if (waiting >= 0)
            snapToHorizontal(waiting, isImmediately: false);
    }

    /// <summary>
    /// Updates just the place beside the ladder; the item that was pressed marks itself when the
    /// server answers.
    /// </summary>
    public void setReceived(int passId, bool isPremium, bool isReceived)
    {
        if (m_tenLevelUnitRewardData.passId == passId)
            m_tenLevelUnitRewardData.setReceived(isPremium, isReceived);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Before there are items this starts nothing, and initialize does it later; after a pause
        // it resumes the search.
        startTenLevelUnitSearching();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        stopTenLevelUnitSearching();
    }

    private void initItems(Data data)
    {
        Dictionary<int, LocalSeasonPassReward> rewards = data.localSeasonPassRewards.getDictionaryRewards();
        int current = -1;
        for (int i = 0; i < data.passRewardRows.Count; i++)
        {
            PassRewardRow row = data.passRewardRows[i];
            // A row without a state gets no item, so item indexes can fall behind row indexes.
            // That is why current is taken from itemCount and not from i.
            if (!rewards.TryGetValue(row.id, out LocalSeasonPassReward? reward))
                continue;

            addItem<UISeasonPassRewardScrollItem>(new UISeasonPassRewardScrollItem.Data
            {
                levelExp = data.levelExp,
                isUpgraded = data.isUpgraded,
                seasonId = data.seasonId,
                rewardRow = row,
                localSeasonPassReward = reward,
                itemPosition = i == 0 ? UISeasonPassRewardScrollItem.eItemPosition.First
                    : i == data.passRewardRows.Count - 1 ? UISeasonPassRewardScrollItem.eItemPosition.Last
                    : UISeasonPassRewardScrollItem.eItemPosition.Medium,
            });
            if (row.id == data.passId)
                current = itemCount - 1;
        }

        if (current >= 0)
            snapToHorizontal(current, isImmediately: true);
    }

    /// <summary>
    /// Runs action on the items up to lastLevel, then refreshes the side place and scrolls to the
    /// player's level.
    /// </summary>
    private void change(LevelExp levelExp, LocalSeasonPassRewards rewards, Action<UISeasonPassRewardScrollItem, LocalSeasonPassReward> action, int lastLevel)
    {
        Dictionary<int, LocalSeasonPassReward> states = rewards.getDictionaryRewards();
        int current = -1;
        for (int i = 0; i < itemCount; i++)
        {
            UISeasonPassRewardScrollItem item = getItem<UISeasonPassRewardScrollItem>(i)!;
            if (!states.TryGetValue(item.passId, out LocalSeasonPassReward? reward))
                continue;
            // Relies on the items standing in rising order of level. When the player reaches level
            // 7, addPassExp passes 8, since level 8's first half bar also shows the points of
            // level 7.
            if (item.rowPassLevel > lastLevel)
                break;
            if (item.rowPassLevel == levelExp.level)
                current = i;
            action(item, reward);
        }

        // The reward at the end of the ten levels may lie further ahead, but it is the player's as well.
        if (m_tenLevelUnitItemIndex >= 0)
        {
            // The loop may have stopped before this item, so its Data gets the new level here
            // before it is drawn.
            UISeasonPassRewardScrollItem.Data shown = getItem<UISeasonPassRewardScrollItem>(m_tenLevelUnitItemIndex)!.data;
            shown.levelExp = levelExp;
            setTenLevelUnitRewardData(m_tenLevelUnitItemIndex);
        }

        if (current >= 0)
            snapToHorizontal(current, isImmediately: false);
    }

    private void setTenLevelUnitRewardData(int itemIndex)
    {
        // Remembered so that the routine does not redraw the same group on each round.
        m_tenLevelUnitItemIndex = itemIndex;
        UISeasonPassRewardScrollItem item = getItem<UISeasonPassRewardScrollItem>(itemIndex)!;
        m_tenLevelUnitRewardData.initialize(item.data);
        m_horseRewardScrollView.changePageByPassId(item.passId);
    }

    private void findTenLevelUnitItems()
    {
        // 25 items give groups starting at 0, 10 and 20 whose last items are 9, 19 and 24;
        // Math.Min keeps the short group within the list.
        for (int i = 0; i < itemCount; i += Unit)
            m_tenLevelUnitItems.Add(new TenLevelUnitItem(calcItemHorizontalNormalize(i), Math.Min(i + Unit, itemCount) - 1));
    }

    private void startTenLevelUnitSearching()
    {
        // Both initialize and OnEnabled come here, so an earlier routine is stopped to keep two
        // from running side by side.
        stopTenLevelUnitSearching();
        if (itemCount > 0 && Owner.ActiveInHierarchy)
            m_coTenLevelUnitSearching = StartRoutine(coTenLevelUnitSearching());
    }

    private void stopTenLevelUnitSearching()
    {
        m_coTenLevelUnitSearching?.Stop();
        m_coTenLevelUnitSearching = null;
    }

    private IEnumerator coTenLevelUnitSearching()
    {
        // The group positions depend on the layout of the items, so they are read at the end of
        // the frame and not while items are being added.
        yield return Wait.EndOfFrame;
        if (m_tenLevelUnitItems.Count == 0)
            findTenLevelUnitItems();
        while (m_tenLevelUnitItems.Count > 0)
        {
            if (findUnitInView() is { } unit && unit.itemIndex != m_tenLevelUnitItemIndex)
                setTenLevelUnitRewardData(unit.itemIndex);
            int waiting = findWaiting();
            // The small margin keeps the button hidden when the ladder stands on the waiting level
            // itself, apart from rounding.
            m_wayBack.SetActive(waiting >= 0 && calcItemHorizontalNormalize(waiting) < scrollRect.HorizontalPosition - 0.001f);
            yield return Wait.Seconds(0.1f);
        }
    }

    /// <summary>
    /// Gives the lowest item with a reward that can be taken now, free or premium, or -1 if there
    /// is none.
    /// </summary>
    private int findWaiting()
    {
        for (int i = 0; i < itemCount; i++)
        {
            UISeasonPassRewardScrollItemData reward = getItem<UISeasonPassRewardScrollItem>(i)!.m_rewardData;
            if (reward.isEnableReceive(isPremium: false) || reward.isEnableReceive(isPremium: true))
                return i;
        }

        return -1;
    }

    /// <summary>The ten levels that fill the view, or else those that come into it.</summary>
    private TenLevelUnitItem? findUnitInView()
    {
        float hidden = getScrolledContentSizeDelta().X;
        // Everything fits into the view, so there is nothing to scroll and no width to divide by.
        if (hidden <= 0f)
            return m_tenLevelUnitItems[0];

        float left = scrollRect.HorizontalPosition;
        // Brings the view's width to the scale of the scroll position: 500 wide with 2000 to
        // scroll spans 0.25.
        float right = left + (getViewPortRect().Width / hidden);
        for (int i = 0; i < m_tenLevelUnitItems.Count; i++)
        {
            float begin = m_tenLevelUnitItems[i].normalize;
            float end = i + 1 < m_tenLevelUnitItems.Count ? m_tenLevelUnitItems[i + 1].normalize : float.MaxValue;
            // Take groups beginning at 0, 0.4 and 0.8 and a view 0.25 wide. From 0.1 to 0.35 it
            // lies inside the first group. From 0.3 to 0.55 it runs past the end of the first, so
            // the second is chosen, as it has come into view.
            if (left >= begin ? right <= end : right > begin)
                return m_tenLevelUnitItems[i];
        }

        return null;
    }

    /// <param name="normalize">Where the ladder is scrolled to when the first of the ten is at the left.</param>
    /// <param name="itemIndex">The last of the ten.</param>
    private sealed record TenLevelUnitItem(float normalize, int itemIndex);

    public class Data : BaseData
    {
        public LevelExp levelExp = null!;
        public bool isUpgraded;
        public int seasonId;

        /// <summary>The row of the player's level.</summary>
        public int passId;

        public LocalSeasonPassRewards localSeasonPassRewards = null!;
        public List<PassRewardRow> passRewardRows = [];
    }
}
