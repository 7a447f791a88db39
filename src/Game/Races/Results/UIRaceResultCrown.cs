/*
 * Shows as many crowns as a place is worth and later throws them at the reward panel. initialize
 * must run before throwEvent, since it sets the count that decides how many fly.
 */
using Fernhoof.Client;
using Fernhoof.Rewards;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The crowns that a place is worth. They fly to whoever collects them.</summary>
public partial class UIRaceResultCrown : Component
{
    private readonly List<SceneObject> m_icons = [];
    private int m_crownCount;

    public int crownCount => m_crownCount;

    public void initialize(int ranking)
    {
        m_crownCount = GameHelper.calcCrownByRanking(ranking);
        for (int i = 0; i < m_icons.Count; i++)
            m_icons[i].SetActive(i < m_crownCount);
    }

    public void throwEvent(UICrownRewardPanel panel, LocalCrownRewards rewards, long coolTime)
    {
        // The count comes from GameHelper and the icons from the layout, so the smaller one rules:
        // a count of 5 with three icons would throw three.
        for (int i = 0; i < Math.Min(m_crownCount, m_icons.Count); i++)
        {
            // These are locals of the single pass because the callbacks run later, when a captured
            // i would have moved on.
            SceneObject icon = m_icons[i];
            bool isFirst = i == 0;
            CurrencyValueBroadcaster.instance.runBezierThrowItemEvent(icon, panel.crownIcon, (int)eResource.Crown, 1, arrived =>
            {
                if (!panel.IsAlive())
                    return;

                panel.runBoxExpIconScaleEffect();
                // Each arrival makes the panel's icon pulse, but only the first one of the first
                // crown hands over the new rewards, so the gauge is set once.
                if (isFirst && arrived == 1)
                    panel.setData(rewards, coolTime, isGaugeAnimation: true);
            }, () => icon.SetActive(false));
        }
    }

    [Template("UI/Prefab/UIRaceResultCrown")]
    private static SceneObject build()
    {
        var crown = new UIRaceResultCrown();
        crown.m_icons.AddRange(Enumerable.Range(0, 3).Select(static i => (SceneObject)Ui.icon($"Crown{i + 1}", new RectTransform { SizeDelta = new(52f) }, "Crown")));
        SceneObject row = Ui.row("UIRaceResultCrown", new RectTransform { SizeDelta = new(180f, 52f) }, 6f, Anchor.Center, crown.m_icons);
        row.Add(crown);
        return row;
    }
}
