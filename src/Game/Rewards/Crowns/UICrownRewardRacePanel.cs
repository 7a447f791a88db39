namespace Fernhoof.Rewards;

/// <summary>The crown track after a race: where the crowns of this race go.</summary>
public class UICrownRewardRacePanel : UICrownRewardPanel
{
    private const int CrownPlaces = 4;

    private int m_ranking;

    /// <summary>Crowns of this race that count already, but are still to fly here.</summary>
    private int m_coming;

    public void initialize(int ranking, int coming)
    {
        m_ranking = ranking;
        m_coming = coming;
        initialize();
    }

    /// <summary>Seen only when it has something to tell.</summary>
    public override void setData(LocalCrownRewards crownRewards, long crownRewardCoolTime, bool isGaugeAnimation)
    {
        int needCrown = crownRewards.getCurCrownReward() is { } current
            ? GameTableHelper.instance.getRow<CrownRewardRow>(eTable.CrownReward, current.rowId)?.needCrown ?? 0
            : int.MaxValue;
        bool isShown = !crownRewards.isAllReceived && (crownRewards.crown >= needCrown || m_ranking < CrownPlaces);
        Owner.SetActive(isShown);
        if (!isShown)
            return;

        base.setData(crownRewards, crownRewardCoolTime, isGaugeAnimation);
        if (isGaugeAnimation)
            m_coming = 0;
        else
            m_gauge.setValue(Math.Max(crownRewards.crown - m_coming, 0), needCrown);
    }

    [Template("UI/Prefab/UICrownRewardRacePanel")]
    private static SceneObject build()
    {
        var panel = new UICrownRewardRacePanel();
        Box ground = CrownPanelLook.dress(panel, "UICrownRewardRacePanel");
        ground.Owner.Add(panel);
        return ground;
    }
}
