using System.Diagnostics;

namespace Fernhoof.Simulation;

/// <summary>Shares the work of the race runner out to all cores. The game's state is one for a process, so each share is a process of its own.</summary>
public static class RaceShares
{
    /// <summary>Runs this program once for each share and prints what they print, in order.</summary>
    /// <param name="args">Command line of the race runner.</param>
    /// <param name="option">That names a share, such as <c>--length</c>.</param>
    /// <param name="shares">Its values.</param>
    /// <returns>0 when all went well.</returns>
    public static int run(string[] args, string option, IEnumerable<int> shares)
    {
        int worst = 0;
        foreach (var (output, code) in shares.AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(share => runOne([.. args, option, $"{share}"])))
        {
            Console.Write(output);
            worst = Math.Max(worst, code);
        }

        return worst;
    }

    private static (string output, int code) runOne(string[] args)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(RaceShares).Assembly.Location, "race", .. args]) { RedirectStandardOutput = true };
        using Process process = Process.Start(start)!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (output, process.ExitCode);
    }
}
