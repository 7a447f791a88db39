/*
 * Fills the lower part of the crown window from the player's crown state: either the next reward
 * with its gauge and button, or the notice that all were taken. UICrownRewardWindow owns it, its
 * layout assigns the fields, and initialize runs again after each change.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The next reward for crowns, and the button that takes it.</summary>
public class UICrownReceiveRewardItem
{
    public Image m_itemIcon = null!;
    public Label m_itemCount = null!;
    public UIGauge m_crownGauge = null!;
    public SceneObject m_allReceived = null!;
    public UIInteractableButton m_receiveButton = null!;

    public void initialize(LocalCrownRewards crownRewards)
    {
        LocalCrownReward? current = crownRewards.getCurCrownReward();
        m_allReceived.SetActive(current is null);
        m_receiveButton.Owner.SetActive(current is not null);
        m_crownGauge.Owner.SetActive(current is not null);
        if (current is null)
            return;

        // A missing table row counts as a need of 0. With a need of 5, 3 crowns leave the button
        // locked and 5 open it.
        int needCrown = GameTableHelper.instance.getRow<CrownRewardRow>(eTable.CrownReward, current.rowId)?.needCrown ?? 0;
        m_crownGauge.setValue(crownRewards.crown, needCrown);
        m_receiveButton.setInteractable(crownRewards.crown >= needCrown);
        setItem(current.bundleId);
    }

    private void setItem(int bundleId) => GameTableHelper.instance.findBundleFirstItem(bundleId, (row, count) =>
    {
        // Without an item row the icon is cleared, but the count stays visible; only a box hides
        // it.
        m_itemIcon.Sprite = row is null ? null : GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        m_itemCount.Owner.SetActive(row?.parentsType != (int)eItem.Box);
        m_itemCount.Text = StringHelper.getCommaInt(count);
    });
}
