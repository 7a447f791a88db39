namespace Fernhoof.Base;

/// <summary>Whole-number arithmetic of the masked numbers: it has an answer for every pair of operands.</summary>
internal static class SafeMath
{
    public static int divide(int left, int right) => (int)divide((long)left, right);

    /// <summary>0 for a divisor of 0.</summary>
    public static long divide(long left, long right) => right switch
    {
        0 => 0,
        // The smallest number has no positive twin: it stays as it is.
        -1 => unchecked(-left),
        _ => left / right,
    };

    public static int remainder(int left, int right) => (int)remainder((long)left, right);

    /// <summary>The dividend for a divisor of 0.</summary>
    public static long remainder(long left, long right) => right switch
    {
        0 => left,
        -1 => 0,
        _ => left % right,
    };

    /// <summary>The nearest whole number, even for halves; the nearest end of the range beyond it.</summary>
    public static int toInt(float number) => (int)Math.Round((double)number, MidpointRounding.ToEven);

    /// <inheritdoc cref="toInt"/>
    public static long toLong(float number) => (long)Math.Round((double)number, MidpointRounding.ToEven);

    // Not the game's seeded source: masks must not change what a repeated game draws.
    public static int newMask() => HashCode.Combine(Environment.TickCount64, Interlocked.Increment(ref s_count)) | 1;

    public static long newLongMask() => ((long)newMask() << 32) | (uint)newMask();

    private static int s_count;
}
