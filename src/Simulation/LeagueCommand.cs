/*
 * Measures how a farm's best horse does in a league. run checks the arguments, then either hands
 * leagues 1 to 3 to Shares as three runs of this same command, or plays one league itself. A kept
 * farm is played from a temporary copy, an absent one from an empty store in memory. play lets
 * LeagueRacer ride the seasons and sums up its starts and final places.
 */
using System.Globalization;

namespace Fernhoof.Simulation;

/// <summary>
/// "league FOLDER": how seasons of the leagues go for the best horses of a farm that "days" has kept. Without a folder the player
/// begins anew. Options: --seasons, --races (each day), --league (1 to 3), --seed.
/// </summary>
public static class LeagueCommand
{
    private const int FirstRaces = 9;

    /// <summary>
    /// Ascending, as each band begins after the last place of the one before: rank 12 belongs to
    /// "to 25th".
    /// </summary>
    private static readonly (string name, int last)[] s_places = [("first to third", 3), ("to 10th", 10), ("to 25th", 25), ("lower", int.MaxValue)];

    public static int run(string[] args)
    {
        string folder = args is [var first, ..] && !first.StartsWith('-') ? first : "";
        var options = new Dictionary<string, int> { ["seasons"] = 4, ["races"] = 6, ["league"] = 0, ["seed"] = 1 };
        // An odd argument at the end makes a chunk of one, which the length test below catches
        // before pair[1] is read.
        foreach (string[] pair in args.Skip(folder.Length > 0 ? 1 : 0).Chunk(2))
        {
            string name = pair[0].TrimStart('-');
            if (pair.Length < 2 || !options.ContainsKey(name) || !int.TryParse(pair[1], CultureInfo.InvariantCulture, out int value) || value < 0)
            {
                Console.Error.WriteLine($"Unknown: {string.Join(' ', pair)}. Say the folder of a kept farm, if you like, and {string.Join(", ", options.Keys.Select(static key => "--" + key))}, each with a number.");
                return 1;
            }

            options[name] = value;
        }

        string save = Path.Combine(folder, "save");
        if (folder.Length > 0 && !File.Exists(save))
        {
            Console.Error.WriteLine($"There is no farm in {folder}.");
            return 1;
        }

        if (options["league"] == 0)
        {
            // The added --league comes last and so overwrites an earlier one; being above 0, it
            // keeps the new run from splitting again.
            foreach (string output in Shares.run(Enumerable.Range(1, 3).Select(league => (string[])["league", .. args, "--league", $"{league}"])))
                Console.Write(output);
            return 0;
        }

        Log.Written += static entry =>
        {
            if (entry.Level != LogLevel.Trace)
                Console.Error.WriteLine(entry);
        };
        if (folder.Length == 0)
        {
            play(new MemoryPreferenceStore(), options);
            return 0;
        }

        // The kept farm stays as it is.
        DirectoryInfo copy = Directory.CreateTempSubdirectory("fernhoof-league-");
        // The copy goes even when play throws; by then play has disposed its racer and simulator.
        try
        {
            File.Copy(save, Path.Combine(copy.FullName, "save"));
            play(new FilePreferenceStore(Path.Combine(copy.FullName, "save"), SaveVersion.Current), options);
        }
        finally
        {
            copy.Delete(recursive: true);
        }

        return 0;
    }

    private static void play(PreferenceStore store, Dictionary<string, int> options)
    {
        using var simulator = new RaceSimulator();
        var league = (eLeague)options["league"];
        // Declared after the simulator that it uses, and therefore disposed before it.
        using var racer = new LeagueRacer(simulator, store, league, options["seed"]);
        string name = GameTableHelper.instance.getString($"league_{(int)league}");
        if (racer.horse is null)
        {
            write($"{name}: no horse of the farm may run there");
            return;
        }

        // Zero passes the argument check; raised to 1 here, it leaves at least one start and one
        // place for the averages and the division below.
        racer.play(Math.Max(options["seasons"], 1), Math.Max(options["races"], 1));
        List<LeagueRacer.Start> starts = racer.starts;
        write($"{name}, horse {racer.horse.grade} of {racer.horse.stat.totalStat}: wins {share(starts)}, mean place {starts.Average(static start => start.place):0.0}, {starts.Count(static start => MathF.Abs(start.lead) < 1f) * 100f / starts.Count:0} % are won or lost by less than a second, the last comes in {starts.Average(static start => start.length):0.0} s after the winner, at most {starts.Max(static start => start.length):0.0}");
        write($"  wins by place on the board: {string.Join(", ", s_places.Select((place, i) => $"{place.name} {share(starts.FindAll(start => start.rank <= place.last && (i == 0 || start.rank > s_places[i - 1].last)))}"))}");
        // Seasons have equally many starts, so the quotient cuts the list at their borders: 240
        // starts and 4 places make chunks of 60.
        write($"  of a season's first {FirstRaces} races it wins {string.Join(", ", starts.Chunk(starts.Count / racer.places.Count).Select(static season => season.Take(FirstRaces).Count(static start => start.place == 1)))}; the seasons end on place {string.Join(", ", racer.places)}");
    }

    /// <summary>
    /// The dash also avoids dividing by zero for a band without starts.
    /// </summary>
    private static string share(List<LeagueRacer.Start> starts) => starts.Count == 0
        ? "-"
        : FormattableString.Invariant($"{starts.Count(static start => start.place == 1) * 100f / starts.Count:0} % of {starts.Count}");

    private static void write(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));
}
