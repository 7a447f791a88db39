/*
 * Shows the chest, how full it is, and the button that opens it. initialize draws a whole chest at
 * once, while setExp only moves the gauge to a new value. Both measure against m_needBoxExp, so
 * initialize must come first. Opening asks the server and then draws the chest that the answer
 * brings.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The chest that the day's gifts and missions fill.</summary>
public class UIQuestRewardBox : Component
{
    public Label m_chapterName = null!;
    public Label m_boxName = null!;
    public Image m_boxIcon = null!;
    public UIGauge m_expGauge = null!;
    public SceneObject m_expIcon = null!;
    public UIInteractableButton m_receiveButton = null!;
    public UIPoundingScaleEffect m_boxExpIconScaleEffect = null!;

    /// <summary>
    /// Kept because setExp is told only the new experience, not the goal.
    /// </summary>
    private int m_needBoxExp;

    /// <summary>Experience flies here.</summary>
    public SceneObject expIcon => m_expIcon;

    public void initialize(LocalQuestRewardBox box)
    {
        // Without its table row the chest stays as it was.
        if (GameTableHelper.instance.getRow<MissionBoxRow>(eTable.MissionBoxTable, box.rowId) is not { } row)
            return;

        m_needBoxExp = row.needBoxExp;
        m_chapterName.Text = StringHelper.get("common_chapter", box.chapterId);
        m_boxName.Text = StringHelper.get(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.rewardBoxId)?.nameId ?? 0);
        m_boxIcon.Sprite = GameResourceHelper.getInstance().getItemSprite(row.rewardBoxId);
        m_expGauge.setValue(box.curExp, m_needBoxExp);
        m_receiveButton.setInteractable(box.curExp >= m_needBoxExp);
    }

    /// <summary>
    /// The button follows the value on the gauge, not the final one. Fractions are cut off, so 99.6
    /// does not yet reach 100.
    /// </summary>
    public void setExp(int exp) =>
        m_expGauge.setAnimation(exp, m_needBoxExp, () => m_receiveButton.setInteractable((int)m_expGauge.curValue >= m_needBoxExp));

    public void runBoxExpIconScaleEffect() => m_boxExpIconScaleEffect.run();

    public void onReceive()
    {
        if (GameServer.getInstance().request<S2C_ReceiveQuestBoxReward>(new C2S_ReceiveQuestBoxReward()) is not { isSuccess: true } s2c)
            return;

        UIQuestWindow.refreshBadges();
        // The opened chest gives way to the one in the answer before the gift is shown.
        initialize(s2c.questRewardBox);
        GiftShow.show(s2c.box, 1, m_boxIcon.Owner);
    }
}
