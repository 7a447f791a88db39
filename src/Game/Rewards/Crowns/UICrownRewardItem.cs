/*
 * Shows one reward of the crown window: its item, the crowns it needs and a mark once it was
 * taken. UICrownRewardItems initializes it, then reads crownCount to work out how far the bar is
 * filled.
 */
using System.Globalization;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>One reward above the bar of crowns.</summary>
public class UICrownRewardItem : Component
{
    public SceneObject m_check = null!;
    public Image m_itemIcon = null!;
    public Label m_itemCount = null!;
    public Label m_crownCount = null!;

    /// <summary>So many crowns it takes, from the first one of the day on.</summary>
    public int crownCount { get; private set; }

    public SceneObject icon => m_itemIcon.Owner;

    public void initialize(int index, int lastReceiveIndex, LocalCrownReward reward)
    {
        // Rewards are taken in order, so one index is enough: a lastReceiveIndex of 1 marks
        // rewards 0 and 1, but not 2.
        m_check.SetActive(lastReceiveIndex >= index);
        crownCount = GameTableHelper.instance.getRow<CrownRewardRow>(eTable.CrownReward, reward.rowId)?.needCrown ?? 0;
        m_crownCount.Text = crownCount.ToString(CultureInfo.InvariantCulture);
        GameTableHelper.instance.findBundleFirstItem(reward.bundleId, (row, count) =>
        {
            m_itemIcon.Sprite = row is null ? null : GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
            // A box shows no number.
            m_itemCount.Text = row?.parentsType == (int)eItem.Box ? "" : StringHelper.toCount(count, isDigit: true);
        });
    }
}
