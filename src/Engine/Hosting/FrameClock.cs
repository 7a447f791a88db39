using System.Diagnostics;

namespace Engine.Hosting;

/// <summary>Lets frames begin at an even pace, and the processor rest between them.</summary>
public sealed class FrameClock(int framesPerSecond)
{
    /// <summary>A display that is waited for brings the rest of the pause, so only the first part is slept through.</summary>
    private const double ShareBeforeDisplay = 0.75;

    private readonly double _length = 1.0 / framesPerSecond;
    private long _start = Stopwatch.GetTimestamp();
    private double _debt;

    /// <summary>Seconds from the start of the frame before to the start of this one.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds since the start of this frame.</summary>
    public double Passed => Stopwatch.GetElapsedTime(_start).TotalSeconds;

    public void Begin()
    {
        long now = Stopwatch.GetTimestamp();
        Delta = (float)Stopwatch.GetElapsedTime(_start, now).TotalSeconds;
        _start = now;
    }

    /// <param name="displayRate">Pictures a second of the display that the frame waited for; 0 when it waited for none.</param>
    public void Rest(double displayRate = 0.0)
    {
        if (displayRate > 0.0)
        {
            Sleep(PauseBeforeDisplay(displayRate, Passed));
            _debt = 0.0;
            return;
        }
        double length = _length - _debt;
        double left = length - Passed;
        // Sleep knows whole milliseconds; what it takes too much or too little is made up for in the next frame.
        if (left > 0.0)
            Sleep(left);
        _debt = Math.Clamp(Passed - length, -_length, _length / 2.0);
    }

    /// <summary>Short enough to be in time for the display's next picture, and a rest where the driver does not wait for it.</summary>
    /// <param name="displayRate">Its pictures a second.</param>
    /// <param name="passed">Seconds since the start of the frame.</param>
    public static double PauseBeforeDisplay(double displayRate, double passed) => Math.Max((ShareBeforeDisplay / displayRate) - passed, 0.0);

    /// <summary>Leaves the machine to others. Only the host may: the game has one thread, and its routines wait by themselves.</summary>
#pragma warning disable RS0030
    public static void Sleep(double seconds) => Thread.Sleep((int)Math.Round(seconds * 1000.0));
#pragma warning restore RS0030
}
