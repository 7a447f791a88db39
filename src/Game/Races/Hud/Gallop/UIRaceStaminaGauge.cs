/*
 * Keeps the last stamina value and shows it as a share of m_maxValue.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What the player's horse has left of its stamina.</summary>
public partial class UIRaceStaminaGauge : UIRaceObject
{
    private UIGaugeImage m_gauge = null!;
    private float m_curValue = 1f;
    private float m_maxValue = 1f;

    public float curValue => m_curValue;

    public void setEnable(bool isEnabled) => Owner.SetActive(isEnabled);

    public void setCurValue(float value)
    {
        m_curValue = value;
        // Only the bar stops at zero; curValue still gives back a negative value.
        m_gauge.fillAmount = Math.Max(value / m_maxValue, 0f);
    }
}
