using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Fernhoof.Look;

/// <summary>
/// Measures two variants in turn, so that whatever else the machine does falls on both. Each turn is a program of its own: the
/// second may be another build.
/// </summary>
public static partial class Comparison
{
    private const int Turns = 5;

    /// <param name="first">Command line of this program, without <c>--against</c>.</param>
    /// <param name="second">Command line of the other variant.</param>
    /// <param name="build">Checkout of the game whose build shows the second variant; empty for this one.</param>
    public static int Run(string[] first, string[] second, string build)
    {
        string own = typeof(Comparison).Assembly.Location;
        string other = build.Length == 0 ? own : Path.Combine(build, "artifacts", "bin", "Look", "release", Path.GetFileName(own));
        if (!File.Exists(other))
        {
            Console.Error.WriteLine($"There is no {other}; run ./look there with --benchmark first.");
            return 2;
        }
        double[] ours = new double[Turns], theirs = new double[Turns];
        for (int i = 0; i < Turns; i++)
        {
            if (Measure(own, first) is not { } one || Measure(other, second) is not { } two)
                return 1;
            (ours[i], theirs[i]) = (one, two);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{one:0.00} ms against {two:0.00} ms of processor time a frame"));
        }
        Array.Sort(ours);
        Array.Sort(theirs);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Medians: {ours[Turns / 2] / theirs[Turns / 2]:0.000} of the other variant"));
        return 0;
    }

    private static double? Measure(string program, string[] words)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program, .. words]) { RedirectStandardOutput = true })!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (Result().Match(output) is { Success: true } match)
            return double.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture);
        Console.Error.WriteLine($"Nothing was measured with: {string.Join(' ', words)}");
        return null;
    }

    [GeneratedRegex(@"([\d.]+) ms of ")]
    private static partial Regex Result();
}
