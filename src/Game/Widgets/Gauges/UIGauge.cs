using System.Globalization;

namespace Fernhoof.Widgets;

/// <summary>A value on its way to a maximum: a bar and, if there is one, a text.</summary>
public class UIGauge : Component
{
    /// <summary>Value a second in animated changes.</summary>
    public float m_animationSpeed = 1f;

    public UIGaugeImage? m_gauge;
    public Label? m_value;
    public eValueDisplay m_valueDisplay;

    /// <summary>The bar has the colour of a horse's condition.</summary>
    public bool m_isCondition;

    private float m_curValue;
    private float m_maxValue = 1f;

    public enum eValueDisplay
    {
        Percentage,
        CurrentMax,
    }

    public float curValue => m_curValue;
    public float maxValue => m_maxValue;
    public bool isFull => m_curValue >= m_maxValue;

    public float animationSpeed
    {
        get => m_animationSpeed;
        set => m_animationSpeed = value;
    }

    public void setMaxValue(float maxValue)
    {
        if (Logx.isActive)
            Logx.assert(maxValue >= 0f, "Invalid max value {0}", maxValue);
        m_maxValue = maxValue;
    }

    public void setValue(float value, float maxValue)
    {
        setMaxValue(maxValue);
        setValue(value);
    }

    public void setValue(float value)
    {
        if (Logx.isActive)
            Logx.assert(value >= 0f, "Invalid value {0}", value);
        m_curValue = value;
        float share = m_maxValue > 0f ? value / m_maxValue : 0f;
        if (m_gauge is not null)
        {
            m_gauge.fillAmount = share;
            if (m_isCondition && findConditionRow() is { } row)
                m_gauge.color = row.gaugeColor;
        }

        if (m_value is not null)
        {
            m_value.Text = m_valueDisplay == eValueDisplay.CurrentMax
                ? string.Format(CultureInfo.CurrentCulture, "{0:N0}/{1:N0}", value, m_maxValue)
                : StringHelper.toPercent((int)(share * 100f));
        }
    }

    /// <summary>Looks full, with a word in place of numbers, until the next value.</summary>
    public void showFull(string text)
    {
        m_gauge?.fillAmount = 1f;
        m_value?.Text = text;
    }

    /// <summary>Moves to a value at the gauge's speed; a new change takes the place of one under way.</summary>
    public void setAnimation(float value, float maxValue, Action? doneCallback = null)
    {
        setMaxValue(maxValue);
        StopAllRoutines();
        StartRoutine(CoroutineHelper.coChangeValue(m_curValue, value, m_animationSpeed, (shown, isEnd) =>
        {
            setValue(shown);
            if (isEnd)
                doneCallback?.Invoke();
        }));
    }

    public void setActiveGaugeImage(bool isActive) => m_gauge?.Owner.SetActive(isActive);

    private ConditionRow? findConditionRow() =>
        GameTableHelper.instance.getTable<ConditionTable>(eTable.ConditionTable).findConditionRow((int)m_curValue);
}
