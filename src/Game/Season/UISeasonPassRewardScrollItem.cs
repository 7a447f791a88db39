/*
 * Ties one entry of the ladder's scroll list to the component that draws it. initialize stores the
 * entry's Data and draws it; addPassExp and upgradePass write the new state into that Data first
 * and then refresh the drawing.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A level's place on the ladder.</summary>
public class UISeasonPassRewardScrollItem : UIScrollItem
{
    public UISeasonPassRewardScrollItemData m_rewardData = null!;

    private Data m_data = null!;

    public enum eItemPosition
    {
        First,
        Last,
        Medium,
    }

    public Data data => m_data;
    public int rowPassLevel => m_data.rewardRow.passLevel;
    public int passId => m_data.rewardRow.id;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // baseData has to be this class's Data: another type fails at the cast, null at the next
        // line.
        m_data = (Data)baseData!;
        Owner.Name = $"Level{rowPassLevel}";
        m_rewardData.initialize(m_data);
    }

    public void addPassExp(LevelExp levelExp, bool isUpgraded, LocalSeasonPassReward reward)
    {
        keep(levelExp, isUpgraded, reward);
        m_rewardData.addPassExp(levelExp, isUpgraded, reward, m_data.rewardRow);
    }

    public void upgradePass(LevelExp levelExp, LocalSeasonPassReward reward, bool isLevelUp)
    {
        keep(levelExp, true, reward);
        m_rewardData.upgradePass(levelExp, reward, m_data.rewardRow, isLevelUp);
    }

    /// <summary>
    /// Changes the existing Data instead of replacing it, because m_rewardData holds the same
    /// object and the ladder hands it to the ten-level place too.
    /// </summary>
    private void keep(LevelExp levelExp, bool isUpgraded, LocalSeasonPassReward reward) =>
        (m_data.levelExp, m_data.isUpgraded, m_data.localSeasonPassReward) = (levelExp, isUpgraded, reward);

    public class Data : BaseData
    {
        public LevelExp levelExp = null!;
        public bool isUpgraded;
        public int seasonId;
        public PassRewardRow rewardRow = null!;
        public LocalSeasonPassReward localSeasonPassReward = null!;
        public eItemPosition itemPosition;
    }
}
