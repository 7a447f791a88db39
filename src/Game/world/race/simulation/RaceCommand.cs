/*
 * Simulates many races and prints figures from which their balance can be judged. Pairs of names
 * and numbers from the command line overwrite a table of defaults, and printLength then runs for
 * each wanted track length. It sends all its races through one shared simulator, gathers the
 * reports and writes averages, shares and faults. The random source starts from the same seed for
 * each length.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>
/// The race runner of the command line, for balance: "race" tells how races go at each length, "race road" how hard the
/// races of the game are. Options: --count, --length (1 to 5), --runners, --spread, --seed, --fps.
/// </summary>
public static class RaceCommand
{
    public static int run(string[] args)
    {
        var options = new Dictionary<string, float> { ["count"] = 1000, ["length"] = 0, ["runners"] = 8, ["spread"] = 8, ["seed"] = 1, ["fps"] = 50 };
        bool isRoad = args is ["road", ..];
        string[] rest = isRoad ? args[1..] : args;
        // Words are read in pairs: "--count 200 --length 3" takes two rounds and sets count to 200
        // and length to 3.
        for (int i = 0; i < rest.Length; i += 2)
        {
            string name = rest[i].TrimStart('-');
            // The order matters: a name without a word after it is refused before rest[i + 1] is
            // read.
            if (!options.ContainsKey(name) || i + 1 == rest.Length
                || !float.TryParse(rest[i + 1], CultureInfo.InvariantCulture, out float value))
            {
                Console.Error.WriteLine($"Unknown: {string.Join(' ', rest[i..])}. Options are {string.Join(", ", options.Keys.Select(key => "--" + key))}, each with a number.");
                return 1;
            }

            options[name] = value;
        }

        using var simulator = new RaceSimulator();
        foreach (eTrackLength length in Enum.GetValues<eTrackLength>())
        {
            // A length of 0, the default, prints all that have a real length. Otherwise the number
            // is compared with the enum value.
            if (GameHelper.getRealTrackLength(length) > 0 && options["length"] is var wanted && (wanted == 0 || (int)wanted == (int)length))
                printLength(simulator, length, options);
        }

        return 0;
    }

    private static void printLength(RaceSimulator simulator, eTrackLength length, Dictionary<string, float> options)
    {
        int count = (int)options["count"], runners = (int)options["runners"];
        var random = new RandomSource((int)options["seed"]);
        var reports = new List<RaceReport>(count);
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        // The frame rate becomes a time step: the default of 50 gives 1 / 50 = 0.02 s.
        for (int i = 0; i < count; i++)
            reports.Add(simulator.run(EvenField.create(length, runners, options["spread"], random), i, frameSeconds: 1f / options["fps"]));
        // Taken before the statistics, so that only the races count: 1000 of them in 20 s are 3000
        // a minute.
        double seconds = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds;

        var all = reports.SelectMany(static report => report.runners).ToList();
        var faults = reports.Where(static report => report.fault.Length > 0).ToList();
        write($"{GameHelper.getRealTrackLength(length)} m, {count} races of {runners}, {count / seconds * 60:0} a minute");
        // Second and last are picked by position, which takes reports that list the runners by
        // arrival and hold at least two of them.
        write($"  winner {reports.Average(static r => r.winner.time):0.00} s, second +{reports.Average(static r => r.runners[1].time - r.winner.time):0.00}, last +{reports.Average(static r => r.runners[^1].time - r.winner.time):0.00}");
        write($"  gallop {all.Average(static r => r.gallopSeconds):0.0} s, injured {all.Average(static r => r.isInjured ? 100 : 0):0.0} %, top speed {all.Max(static r => r.topSpeed):0.0} m/s");
        // The key is the winner's place when the runners are sorted by calcOdds, highest first, so
        // the first share belongs to the highest odds.
        write($"  wins by strength {shares(reports, static r => r.runners.OrderByDescending(static runner => runner.stat.calcOdds()).ToList().IndexOf(r.winner))}");
        write($"  wins by stall    {shares(reports, static r => r.winner.horseNumber - 1)}");
        write($"  length at the goal {all.Min(static r => r.length):0.0} to {all.Max(static r => r.length):0.0} m, overlapping {reports.Average(static r => r.overlapShare) * 100:0.0} %, push at most {reports.Max(static r => r.largestPush):0.00} m, slant {reports.Max(static r => r.largestSlant):0.00} degrees");
        write($"  faults {faults.Count} {faults.FirstOrDefault()?.fault}");
    }

    /// <summary>
    /// Gives the percentage of races whose key is 0, 1, 2 and so on, up to the runner count of the
    /// first report. With 300 of 1000 races at key 0, the line begins with 30.
    /// </summary>
    private static string shares(List<RaceReport> reports, Func<RaceReport, int> key) => string.Join(" / ",
        Enumerable.Range(0, reports[0].runners.Count).Select(i => (reports.Count(report => key(report) == i) * 100f / reports.Count).ToString("0", CultureInfo.InvariantCulture)));

    /// <summary>
    /// A FormattableString is not yet formatted when it arrives, so numbers get a decimal point
    /// whatever the culture of the machine.
    /// </summary>
    private static void write(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));
}
