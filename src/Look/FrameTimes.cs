using System.Globalization;
using Engine.Hosting;

namespace Fernhoof.Look;

/// <summary>Tells how long frames take, on a machine that should have nothing else to do.</summary>
public static class FrameTimes
{
    private const int WarmUp = 40;

    public static void Measure(WindowHost host, int frames)
    {
        for (int i = 0; i < WarmUp; i++)
            host.Frame();
        double[] times = new double[frames];
        for (int i = 0; i < frames; i++)
        {
            long start = System.Diagnostics.Stopwatch.GetTimestamp();
            host.Frame();
            times[i] = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{frames} frames: median {times[frames / 2]:0.0} ms, slowest tenth from {times[frames * 9 / 10]:0.0} ms"));
    }
}
