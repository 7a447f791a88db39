using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// What the gallops are drawn from. A charge is seen at once as a bright part, which the main fill then catches up with.
/// </summary>
public class UIRaceGallopGauge : UIRaceObject
{
    /// <summary>Gauge units a second in which the main fill follows.</summary>
    public float m_gaugeSpeed = 1f;

    public UIGaugeImage m_gauge = null!;
    public UIGaugeImage m_gaugeEffect = null!;

    /// <summary>The horse of the gauge; it has a state of each <see cref="eDashMotion"/>.</summary>
    public StateAnimator m_dash = null!;

    protected float m_curValue;
    private float m_destValue;
    private float m_maxValue = 1f;
    private Routine? m_coGaugeValue;

    public enum eDashMotion
    {
        GallopHorseAniStop,
        GallopHorseAni01,
        GallopHorseAni02,
    }

    public float curValue => m_curValue;

    public override void initialize(UIRaceMediator mediator)
    {
        m_maxValue = RaceMyHorseStat.FullGauge;
        setDestValue(0f);
        setCurValue(0f);
    }

    public virtual void setDash(bool isDash) => setDashMotion(isDash ? eDashMotion.GallopHorseAni01 : eDashMotion.GallopHorseAni02);

    public virtual void beginCountDownCase()
    {
    }

    public virtual void beginRunCase() => setDashMotion(eDashMotion.GallopHorseAni01);

    public void setDashMotion(eDashMotion motion) => m_dash.Play(motion.ToString());

    public void setDefaultDashMotion() => setDashMotion(eDashMotion.GallopHorseAni02);

    public void setDestValue(float value)
    {
        m_destValue = value;
        m_gaugeEffect.fillAmount = getShare(value);
    }

    public void setCurValue(float value)
    {
        m_curValue = value;
        m_gauge.fillAmount = getShare(value);
        if (value <= 0f)
            setZeroCurValue();
    }

    protected virtual void setZeroCurValue()
    {
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_coGaugeValue?.Stop();
        m_coGaugeValue = StartRoutine(coGaugeValue());
    }

    private float getShare(float value) => m_maxValue > 0f ? Math.Max(value, 0f) / m_maxValue : 0f;

    private IEnumerator coGaugeValue()
    {
        while (true)
        {
            float step = Time.Delta * m_gaugeSpeed;
            if (m_curValue < m_destValue)
                setCurValue(Math.Min(m_destValue, m_curValue + step));
            else if (m_curValue > m_destValue)
                setCurValue(Math.Max(m_destValue, m_curValue - step));
            yield return null;
        }
    }
}
