namespace Fernhoof.Widgets;

/// <summary>A number that can count to its new value, beside an icon that can pulse.</summary>
public class UIValue : Component
{
    public Image? m_icon;
    public Label m_valueText = null!;

    /// <summary>Seconds of counting.</summary>
    public float m_animationTime = 0.3f;

    public UIPoundingScaleEffect? m_scaleEffect;

    private long m_value;
    private long m_target;
    private Routine? m_coValueEffect;

    public Image? icon => m_icon;

    /// <summary>What is shown now.</summary>
    public long value => m_value;

    public void setValue(long value)
    {
        m_value = value;
        m_valueText.Text = MathHelper.ChangeNumber(value);
    }

    public void setValue(long value, bool isAnimation)
    {
        m_coValueEffect?.Stop();
        m_coValueEffect = null;
        m_target = value;
        if (!isAnimation || !Owner.ActiveInHierarchy)
        {
            setValue(value);
            return;
        }

        m_coValueEffect = StartRoutine(CoroutineHelper.coChangeValue(m_value, value, getTextAnimationSpeed(m_value, value), (shown, isEnd) =>
        {
            setValue(isEnd ? value : (long)shown);
            if (isEnd)
                m_coValueEffect = null;
        }, isScaledTime: false));
    }

    public float getTextAnimationSpeed(long curValue, long lastValue) => Math.Abs(lastValue - curValue) / m_animationTime;

    public void setIconScaleEffect() => m_scaleEffect?.run();

    /// <summary>Hidden while it counts, it would stay at a number on the way.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (m_coValueEffect is not null)
            setValue(m_target);
        m_coValueEffect = null;
    }
}
