using System.Globalization;

namespace MurvexHelper;

/// <summary>Two ends of a range of an enumeration or number.</summary>
public class MinMax<T>
    where T : struct, IConvertible
{
    public T min;
    public T max;

    public MinMax()
    {
    }

    public MinMax(T min, T max)
    {
        this.min = min;
        this.max = max;
    }

    public string toIntString() => FormattableString.Invariant(
        $"{min.ToInt32(CultureInfo.InvariantCulture)} ~ {max.ToInt32(CultureInfo.InvariantCulture)}");
}
