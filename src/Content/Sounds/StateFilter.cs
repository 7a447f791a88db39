namespace Fernhoof.Content.Sounds;

/// <summary>A filter that gives its low, middle and high part at once, and whose pitch may move.</summary>
internal sealed class StateFilter
{
    private float _g;
    private float _k;
    private float _one;
    private float _two;

    public float Low { get; private set; }
    public float Band { get; private set; }
    public float High { get; private set; }

    public void Tune(float hertz, float resonance)
    {
        _g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10f, Signal.Rate * 0.45f) / Signal.Rate);
        _k = 1f / resonance;
    }

    public void Feed(float sample)
    {
        High = (sample - ((_g + _k) * _one) - _two) / (1f + (_g * (_g + _k)));
        float band = (_g * High) + _one;
        _one = (_g * High) + band;
        Low = (_g * band) + _two;
        _two = (_g * band) + Low;
        Band = band * _k;
    }
}
