using System.Collections;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Shows how long the farm still works for its next income, wherever there is a place for it.</summary>
public class UIFarmIncomeTimer : Component
{
    public Label m_coolTime = null!;

    /// <summary>Seen while the farm works.</summary>
    public SceneObject m_coolTimeObj = null!;

    public Image m_coolTimeGauge = null!;

    /// <summary>Rides on the edge of the gauge while it fills, if there is one.</summary>
    public SceneObject? m_gaugeEffect;

    /// <summary>Gets whether there is something to collect: at first, and at each change.</summary>
    public Action<bool>? m_setActiveCollect { get; set; }

    private (bool isReady, bool isWorking, int? level)? m_shown;

    /// <summary>The building itself; it earns from level 1 on.</summary>
    public static LocalBuilding? ground => ItemHelper.instance.findBuildingByType(eFarmHouse.Ground);

    private static int seconds => GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.incomeTime ?? 0;

    public void refresh()
    {
        LocalCoolTime? timer = findTimer();
        int left = timer is null ? 0 : (int)Math.Max(0, TimeHelper.getRemainSecond(timer.coolTime));
        m_coolTimeGauge.FillAmount = seconds > 0 ? 1f - (left / (float)seconds) : 1f;
        if (m_gaugeEffect?.Transform is RectTransform edge)
            edge.AnchorMin = edge.AnchorMax = new(m_coolTimeGauge.FillAmount, 0.5f);
        TimeHelper.secondToTime(left, out int h, out int m, out int s);
        m_coolTime.Text = StringHelper.toCoolTime(h, m, s);
        // At 0 the rules may still have a part of the last second to go.
        bool isReady = ground is { level: > 0, itemEvent: eItemEvent.OpenDone };
        bool isWorking = timer is not null && !isReady;
        // The farm may be shown before it has heard what stands on it.
        (bool, bool, int?) now = (isReady, isWorking, ground?.level);
        if (m_shown == now)
            return;

        m_shown = now;
        m_coolTimeObj.SetActive(isWorking);
        m_gaugeEffect?.SetActive(isWorking);
        m_setActiveCollect?.Invoke(isReady);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_shown = null;
        StartRoutine(coRefresh());
    }

    private static LocalCoolTime? findTimer() => ground is { } farm && !GameCoolTimeHelper.isNullInstance()
        ? GameCoolTimeHelper.getInstance().findCoolTime(farm.uuid, (int)eItemEvent.Opening)
        : null;

    /// <summary>It looks itself: the farm may hear of the timer later than this is shown.</summary>
    private IEnumerator coRefresh()
    {
        while (true)
        {
            refresh();
            yield return Wait.Seconds(0.5f);
        }
    }
}
