namespace MurvexHelper;

/// <summary>A range of whole numbers. Its maximum is never drawn, unless it equals the minimum.</summary>
public class iMinMax
{
    public int min;
    public int max;

    public iMinMax()
    {
    }

    public iMinMax(int min, int max)
    {
        this.min = min;
        this.max = max;
    }

    /// <summary>The first two values of a table cell; one value is both ends, none is 0 to 0.</summary>
    public iMinMax(List<int>? values)
    {
        if (Logx.isActive)
        {
            Logx.assert(values is not null, "Failed iMinMax, values is null");
            Logx.assert(values is not { Count: not (1 or 2) }, "Check iMinMax values, count {0}", values?.Count);
        }

        if (values is not { Count: > 0 })
            return;

        min = values[0];
        max = values.Count > 1 ? values[1] : min;
    }

    /// <summary>A random number from the minimum up to, but not, the maximum.</summary>
    public int value => RandomSource.Current.Range(min, max);
}
