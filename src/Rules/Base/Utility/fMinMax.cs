namespace MurvexHelper;

/// <summary>A range of numbers, both ends included.</summary>
public class fMinMax
{
    public float min;
    public float max;

    public fMinMax()
    {
    }

    public fMinMax(float min, float max)
    {
        this.min = min;
        this.max = max;
    }

    /// <summary>A random number of the range.</summary>
    public float value => RandomSource.Current.Range(min, max);

    public bool isIn(float v) => min <= v && v <= max;
}
