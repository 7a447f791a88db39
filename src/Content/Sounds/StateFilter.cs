namespace Fernhoof.Content.Sounds;

/// <summary>A filter that gives its low, middle and high part at once, and whose pitch may move.</summary>
internal sealed class StateFilter
{
    private float m_g;
    private float m_k;
    private float m_one;
    private float m_two;

    public float Low { get; private set; }
    public float Band { get; private set; }
    public float High { get; private set; }

    public void Tune(float hertz, float resonance)
    {
        m_g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10f, Signal.Rate * 0.45f) / Signal.Rate);
        m_k = 1f / resonance;
    }

    public void Feed(float sample)
    {
        High = (sample - ((m_g + m_k) * m_one) - m_two) / (1f + (m_g * (m_g + m_k)));
        float band = (m_g * High) + m_one;
        m_one = (m_g * High) + band;
        Low = (m_g * band) + m_two;
        m_two = (m_g * band) + Low;
        Band = band * m_k;
    }
}
