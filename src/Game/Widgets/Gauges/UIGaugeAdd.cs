/*
 * Fills up to three bar layers and writes one text from numbers stored beforehand. setMaxValue,
 * setValueEffect and setMidValueTrain store what the text needs, and it shows only with the next
 * setValue, which fills the front bar, moves the mark and writes the text. The back and middle
 * bars are filled at once by their own setters and leave the current value alone. setAnimation
 * calls setValue repeatedly through a coroutine.
 */
using System.Globalization;

namespace Fernhoof.Widgets;

/// <summary>
/// A bar of up to three layers that compares values: what a horse has, what it gains, what it may reach. The text shows
/// the same in numbers.
/// </summary>
public class UIGaugeAdd : Component
{
    /// <summary>Value a second in animated changes.</summary>
    public float m_animationSpeed = 1f;

    public UIGaugeImage? m_gaugeBack;
    public UIGaugeImage? m_gaugeMid;
    public UIGaugeImage? m_gauge;
    public Label? m_value;
    public eValueDisplay m_valueDisplay;
    public SceneObject? m_arrow;

    /// <summary>A mark that stays at the end of the front bar.</summary>
    public SceneObject? m_aniBar;

    /// <summary>
    /// Null until initFillAmount has run with a front bar; before that setValue leaves the mark
    /// where it is.
    /// </summary>
    private RectTransform? m_barPos;
    private float m_curValue;
    private float m_maxValue = 1f;
    /// <summary>
    /// The trained value from setMaxValue or the base number from setValueEffect, whichever was
    /// called last.
    /// </summary>
    private float m_baseValue;
    private float m_addValue;
    private float m_addMaxValue;
    private float m_trainValue;
    private float m_buffValue;

    public enum eValueDisplay
    {
        Percentage,
        CurrentMax,
        Remain,
        CurrentMaxNormal,
        CurItem,
        Train,
        Current,
    }

    public float curValue => m_curValue;
    public float maxValue => m_maxValue;
    public bool isFull => m_curValue >= m_maxValue;

    public float animationSpeed
    {
        get => m_animationSpeed;
        set => m_animationSpeed = value;
    }

    public void setMaxValue(float firstValue, float curValue, float trainValue, float maxValue, float buffValue)
    {
        if (Logx.isActive)
            Logx.assert(maxValue >= 0f, "Invalid max value {0}", maxValue);
        m_maxValue = maxValue;
        m_baseValue = trainValue;
        // With a first value of 100, a current one of 130 and a trained one of 150 this gives 30
        // and below it 50, which Remain shows as +30/50.
        m_addValue = curValue - firstValue;
        m_addMaxValue = trainValue - firstValue;
        m_buffValue = buffValue;
    }

    /// <summary>
    /// Leaves the numbers stored for the text as they were.
    /// </summary>
    public void setMaxValue(float maxValue) => m_maxValue = maxValue;

    /// <summary>Empties the front bar and puts its mark at the start.</summary>
    public void initFillAmount()
    {
        if (m_gauge is null)
            return;

        m_gauge.fillAmount = 0f;
        m_barPos = m_aniBar?.Rect();
        m_barPos?.LocalPosition = default;
    }

    public void setValue(float value)
    {
        if (Logx.isActive)
            Logx.assert(value >= 0f, "Invalid value {0}", value);
        m_curValue = value;
        float share = getShare(value, m_maxValue);
        if (m_gauge is not null)
        {
            m_gauge.fillAmount = share;
            // The mark follows the bar's end: a share of 0.5 on a full length of 200 puts it at
            // 100.
            m_barPos?.LocalPosition = new(share * m_gauge.oriSizeDelta.X, 0f, 0f);
        }

        if (m_value is not null)
            m_value.Text = getText(share);
    }

    /// <summary>The same with a plain text, for bars that show a share or two numbers; others keep theirs.</summary>
    public void setValueColor(float value)
    {
        // Read before setValue overwrites it, because the displays not named below get it back.
        string? text = m_value?.Text;
        setValue(value);
        if (m_value is null)
            return;

        m_value.Text = m_valueDisplay switch
        {
            eValueDisplay.Percentage => m_value.Text,
            eValueDisplay.CurrentMax => string.Format(CultureInfo.CurrentCulture, "{0}/{1}", m_curValue, m_maxValue),
            _ => text,
        };
    }

    public void setValueFloatNotAnimation(float value) => setValue(value);

    /// <summary>Moves to a value at the bar's speed; nothing while it can't be seen.</summary>
    public void setAnimation(float value)
    {
        // An earlier run must end first, or both would write the value. On an inactive object the
        // new value isn't taken over at all.
        StopAllRoutines();
        if (Owner.ActiveInHierarchy)
            StartRoutine(CoroutineHelper.coChangeValue(m_curValue, value, m_animationSpeed, (shown, _) => setValue(shown)));
    }

    public void setValueFloat(float value) => setAnimation(value);

    public void setTotalBar(float value, float max) => setBar(m_gaugeBack, value, max);

    public void setTotalValue(float value, float max) => setTotalBar(value, max);

    public void setMidBar(float value, float max) => setBar(m_gaugeMid, value, max);

    public void setMidValue(float value, float max) => setMidBar(value, max);

    public void setMidValueTrain(float value, float train, float maxValue)
    {
        m_trainValue = train;
        // The layer covers both parts: 40 and 10 of 100 fill it to 0.5.
        setMidBar(value + train, maxValue);
    }

    /// <summary>An effect that costs so many percent, and the number that it acts on.</summary>
    public void setValueEffect(float effect, float baseValue)
    {
        // The sign turns for CurItem: an effect of -5 is stored as 5 and takes the text with a
        // plus, 5 takes the one with a minus, and 0 the plain one, which shows the current value
        // instead of the base.
        m_buffValue = -effect;
        m_baseValue = baseValue;
    }

    /// <summary>
    /// A maximum of 0 gives an empty bar in place of a division by zero.
    /// </summary>
    private static float getShare(float value, float max) => max > 0f ? value / max : 0f;

    private static void setBar(UIGaugeImage? bar, float value, float max)
    {
        if (Logx.isActive)
            Logx.assert(value >= 0f, "Invalid value {0}", value);
        if (bar is not null)
            bar.fillAmount = getShare(value, max);
    }

    private string getText(float share)
    {
        // The cast cuts off fractions, so 99.9 shows as 99 during an animation.
        int cur = (int)m_curValue;
        int whole = (int)m_baseValue;
        // A FormattableString isn't formatted yet, so ToString below can apply the current
        // culture. Percentage takes the last case, where a share of 0.999 gives 99.
        FormattableString text = m_valueDisplay switch
        {
            eValueDisplay.CurrentMax => $"<size=23><color=#FEB241>{cur:N0}</color></size> / <color=#7BF300>{whole:N0}</color>",
            eValueDisplay.Remain => $"<size=23>{cur:N0}</size><color=#FDEE2A>+{m_addValue:N0}</color>/{m_addMaxValue:N0}",
            eValueDisplay.CurrentMaxNormal => $"{MathHelper.ChangeNumberPlus((decimal)m_curValue)}/{m_maxValue}",
            eValueDisplay.CurItem when m_buffValue > 0f => $"<color=#FF8C00>(+{StringHelper.toPercent(m_buffValue, "0.0")})</color> <size=23><color=#FEB241>{whole:N0}</color></size>",
            eValueDisplay.CurItem when m_buffValue < 0f => $"<color=#2DC8FF>(-{StringHelper.toPercent(-m_buffValue, "0.0")})</color> <size=23><color=#2DC8FF>{whole:N0}</color></size>",
            eValueDisplay.CurItem => $"<size=23><color=#FEB241>{m_curValue:N0}</color></size>",
            eValueDisplay.Train when m_trainValue != 0f => $"<size=23><color=#FF8C00>{cur:N0}</color></size> +<size=23><color=#FEB241>{m_trainValue}</color></size> / {whole:N0}",
            eValueDisplay.Train => $"<size=23><color=#FEB241>{cur:N0}</color></size> / {whole:N0}",
            eValueDisplay.Current => $"<color=#FEB241>{cur:N0}</color>",
            _ => $"{StringHelper.toPercent((int)(share * 100f))}",
        };
        return text.ToString(CultureInfo.CurrentCulture);
    }
}
