/*
 * Turns seconds of care into a heart gauge and moves the stall on when enough has been given.
 * Feeding and stroking add to the same running time, so stroking continues where feeding stopped;
 * they differ in the threshold and in the case that follows. That case is posted as a message, not
 * called directly.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>How well a newborn foal is cared for. Half full it falls asleep; full it has grown.</summary>
public partial class UIFoalLevelGauge : UIPanel
{
    /// <summary>Seconds of care that fill it.</summary>
    public float m_maxGaugeTime = 10f;

    private Image m_gauge = null!;
    private float m_gaugeTime;

    /// <summary>0 to 1.</summary>
    public float share => m_gauge.FillAmount;

    public void feeding(float speed) => care(speed, 0.5f, eStallCase.FoalSleep);

    public void stroke(float speed) => care(speed, 1f, eStallCase.FoalLevelUp);

    private void care(float speed, float enough, eStallCase next)
    {
        if (Logx.isActive)
            Logx.assert(speed > 0f, "Invalid speed {0}", speed);
        addGaugeTime(Time.Delta * speed);
        // With 30 seconds to fill and speed 1, feeding gets here after 15 seconds; each later call
        // posts the case again.
        if (m_gauge.FillAmount >= enough)
            setSceneCase(next);
    }

    private void addGaugeTime(float t)
    {
        m_gaugeTime += t;
        // Capped at 1, since m_gaugeTime itself keeps growing past the maximum.
        m_gauge.FillAmount = MathF.Min(m_gaugeTime / m_maxGaugeTime, 1f);
    }

    private static void setSceneCase(eStallCase caseType) => GameMsgHelper.post(new SetWorldSceneCaseMsg((int)caseType));

    [Template("UI/Prefab/UIFoalLevelGauge")]
    private static SceneObject build()
    {
        var gauge = new UIFoalLevelGauge { m_maxGaugeTime = 30f };
        var panel = Ui.card("UIFoalLevelGauge", new RectTransform { SizeDelta = new(420f, 92f) },
            Ui.icon("Heart", RectTransform.At(Anchor.Left, 14f, 0f, 62f, 62f), "icon_event_heart"),
            Ui.gauge("Gauge", RectTransform.Fill(90f, 30f, 22f, 30f), Theme.Bad, 0f, out Box fill));
        gauge.m_gauge = fill;
        panel.Owner.Add(gauge);
        return panel;
    }
}
