namespace Engine.Hosting;

/// <summary>
/// Decides which frames are drawn: none that would look like the one before, and no more than are needed. The world steps on
/// between them, so that input is never late.
/// </summary>
public sealed class FrameSaver
{
    /// <summary>While another program has the keyboard.</summary>
    private const float AwayRate = 12f;

    /// <summary>A desktop may have lost a part of the window's picture without telling.</summary>
    private const double LongestRest = 1.0;

    /// <summary>Frames don't come to the tick.</summary>
    private const double Tolerance = 0.004;

    private double _last = double.NegativeInfinity;

    /// <summary>Whether a frame may be drawn now, if there is something new to see.</summary>
    /// <param name="now">Seconds on a clock of the caller.</param>
    /// <param name="calmRate">Pictures a second that suffice for what is shown; 0 for as many as can be.</param>
    /// <param name="isAway">Another program has the keyboard.</param>
    /// <param name="isTouched">The player just did something, and waits for an answer.</param>
    public bool HasTime(double now, float calmRate, bool isAway, bool isTouched)
    {
        float rate = isAway ? AwayRate : calmRate;
        return isTouched || rate <= 0f || now - _last >= (1.0 / rate) - Tolerance;
    }

    /// <summary>Whether the last picture has stood for so long that it is drawn again though nothing changed.</summary>
    public bool IsStale(double now) => now - _last >= LongestRest;

    public void Drew(double now) => _last = now;
}
