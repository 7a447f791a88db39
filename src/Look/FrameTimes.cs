using System.Diagnostics;
using System.Globalization;
using Engine.Hosting;

namespace Fernhoof.Look;

/// <summary>Tells how long frames take. On a busy machine only the processor time means anything.</summary>
public static class FrameTimes
{
    private const int WarmUp = 60;

    /// <param name="host">Has the scene open.</param>
    /// <param name="frames">How many are measured.</param>
    /// <param name="from">Seconds of the scene that pass before.</param>
    public static void Measure(WindowHost host, int frames, float from)
    {
        for (int i = 0; i < Math.Max(WarmUp, from * 60f); i++)
            host.Frame();
        double[] times = new double[frames];
        using var process = Process.GetCurrentProcess();
        int drawn = host.DrawnFrames;
        var before = process.TotalProcessorTime;
        for (int i = 0; i < frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            host.Frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        process.Refresh();
        double work = (process.TotalProcessorTime - before).TotalMilliseconds / frames;
        Array.Sort(times);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{frames} frames, {host.DrawnFrames - drawn} of them drawn: median {times[frames / 2]:0.0} ms, slowest tenth from {times[frames * 9 / 10]:0.0} ms; {work:0.00} ms of processor time a frame"));
    }
}
