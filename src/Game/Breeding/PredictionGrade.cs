using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>How likely a foal gets one of the grades.</summary>
public sealed class PredictionGrade
{
    public SceneObject m_gameObject = null!;
    public Label m_grade = null!;
    public Label m_probability = null!;

    /// <summary>Frames the best grade that is possible.</summary>
    public SceneObject m_outline = null!;

    public Color m_activeColor = Theme.Ink;
    public Color m_deactiveColor = Theme.Off;

    /// <summary>Percent.</summary>
    public float m_provalue { get; private set; }

    public void setProbability(float percent)
    {
        m_provalue = percent;
        m_gameObject.SetActive(true);
        // A small chance is still one.
        m_probability.Text = percent is > 0f and < 1f ? "<" + StringHelper.toPercent(1) : StringHelper.toPercent((int)MathF.Max(percent, 0f));
        m_probability.Color = percent > 0f ? m_activeColor : m_deactiveColor;
        setOutLine(false);
    }

    public void setGrade(int grade) => m_grade.Text = FormattableString.Invariant($"{grade}");

    public void setOutLine(bool isEnabled) => m_outline.SetActive(isEnabled);
}
