/*
 * Shows the login gift of one day and lets the player take it. initialize fills in the item and
 * its state; onReward asks the server, switches the state to Complete and hands the gift to
 * GiftShow. Both use setReceiveStatus, which alone decides what is seen in each state.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The gift of one day.</summary>
public class UILoginRewardDay : Component
{
    public Label m_itemName = null!;
    public Label m_itemCount = null!;
    public Label m_status = null!;
    public Image m_itemIcon = null!;

    // Each is seen in one state only.
    public SceneObject m_possibleBg = null!;
    public SceneObject m_notYetBg = null!;
    public SceneObject m_disableBg = null!;
    public SceneObject m_getButton = null!;

    /// <summary>
    /// Starts as an empty reward, so that onReward has a status to read even before initialize.
    /// </summary>
    private LocalLoginReward m_reward = new();
    /// <summary>
    /// Only chooses which analytics event a taken gift is logged under.
    /// </summary>
    private eLoginReward m_type;
    private int m_day;

    public void initialize(LocalLoginReward reward, eLoginReward type)
    {
        m_reward = reward;
        m_type = type;
        // Without the reward's row or its item's row, texts, icon and state stay as they were.
        if (GameTableHelper.instance.getRow<LoginRewardRow>(eTable.LoginReward, reward.loginRewardRowId) is not { } row
            || GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.rewardId) is not { } item)
        {
            return;
        }

        // Must be set before setReceiveStatus, which writes the day into the status text.
        m_day = row.day;
        m_itemName.Text = StringHelper.get(item.nameId);
        m_itemIcon.Sprite = GameResourceHelper.getInstance().getSprite(item.iconSpriteId);
        m_itemCount.Text = StringHelper.toCount(row.rewardCount, isDigit: true);
        setItemEffect(item);
        setReceiveStatus(reward.receiveStatus);
    }

    public void onReward()
    {
        // The status is tested first, so no request goes out for a gift that is not ready or
        // already taken.
        if (m_reward.receiveStatus != eReceiveStatus.Possible || GameServer.getInstance().request<S2C_ReceiveLoginReward>(
                new C2S_ReceiveLoginReward { loginRewardRowId = m_reward.loginRewardRowId }) is not { isSuccess: true } s2c)
        {
            return;
        }

        setReceiveStatus(eReceiveStatus.Complete);
        GiftShow.show(s2c.receiveItem, s2c.receiveItemCount, m_itemIcon.Owner, s2c.isNew);
        FirebaseAnalytics.logIdEvent(m_type == eLoginReward.Special ? eAnalystics.LoginReward_Continue_Id : eAnalystics.LoginReward_Deafult_Id, m_day);
    }

    /// <summary>
    /// Called by initialize once the item is known; a subclass can add its own effect here.
    /// </summary>
    protected virtual void setItemEffect(ItemRow item)
    {
    }

    private void setReceiveStatus(eReceiveStatus status)
    {
        m_disableBg.SetActive(status == eReceiveStatus.Complete);
        m_possibleBg.SetActive(status == eReceiveStatus.Possible);
        m_notYetBg.SetActive(status == eReceiveStatus.NotYet);
        m_getButton.SetActive(status == eReceiveStatus.Possible);
        // Possible shows the button in place of the status text. Complete shows the text for a
        // taken gift, and any other status shows the number of the day, such as 3 for the third
        // row.
        m_status.Owner.SetActive(status != eReceiveStatus.Possible);
        m_status.Text = status == eReceiveStatus.Complete ? StringHelper.get("common_get_complete") : StringHelper.get("common_day", m_day);
    }
}
