using System.Diagnostics;

namespace Fernhoof.Simulation;

/// <summary>Shares work out to half of the cores. The game's state is one for a process, so each share is a process of its own.</summary>
public static class Shares
{
    /// <summary>Runs this program once for each command line, and answers what they print, in order.</summary>
    public static IEnumerable<string> run(IEnumerable<string[]> commandLines) =>
        commandLines.AsParallel().AsOrdered().WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2))
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(runOne);

    private static string runOne(string[] args)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Shares).Assembly.Location, .. args]) { RedirectStandardOutput = true };
        using Process process = Process.Start(start)!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? output : throw new InvalidOperationException($"\"{string.Join(' ', args)}\" ended with code {process.ExitCode}.");
    }
}
