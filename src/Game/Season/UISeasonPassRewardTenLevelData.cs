using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>
/// What the player comes to after ten levels. It stays beside the ladder, so what is missing leaves an empty place.
/// </summary>
public class UISeasonPassRewardTenLevelData : UISeasonPassRewardData
{
    /// <summary>The level that is shown; 0 before there is one.</summary>
    public int passId => m_passId;

    protected override void setActiveReward(RewardData reward, bool isActive)
    {
        reward.lockIcon.SetActive(isActive);
        reward.itemIcon.Owner.SetActive(isActive);
        reward.itemCount.Owner.SetActive(isActive);
        reward.received.SetActive(isActive);
    }

    protected override void setActiveGauge(UIGauge gauge, bool isActive) => gauge.setActiveGaugeImage(isActive);
}
