using System.Globalization;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>
/// "days 60": how two months go for several kinds of player. Options: --minutes and --taps (good, average, none) for one kind
/// only, --seed, --all 1 for every single day, --real 1 to run each race in full, which takes minutes, --runs 8 for one line on each of eight runs of luck.
/// </summary>
public static class DaysCommand
{
    private const int RacesToWatch = 90;
    private const int RacesToCheck = 75;

    private static readonly int[] Minutes = [45, 90, 20];

    private static readonly Dictionary<string, float[]> Taps = new()
    {
        ["average"] = RaceTapper.average().m_skill,
        ["good"] = RaceTapper.good().m_skill,
        ["none"] = RaceTapper.none().m_skill,
    };

    public static int run(string[] args)
    {
        var options = new Dictionary<string, int> { ["days"] = 60, ["minutes"] = 0, ["seed"] = 1, ["all"] = 0, ["real"] = 0, ["runs"] = 0 };
        string onlyTaps = "";
        if (args is [var days, ..] && !days.StartsWith('-'))
            args = ["--days", .. args];
        for (int i = 0; i < args.Length; i += 2)
        {
            string name = args[i].TrimStart('-');
            string text = args.ElementAtOrDefault(i + 1) ?? "";
            if (name == "taps" && Taps.ContainsKey(text))
            {
                onlyTaps = text;
            }
            else if (options.ContainsKey(name) && int.TryParse(text, CultureInfo.InvariantCulture, out int value))
            {
                options[name] = value;
            }
            else
            {
                Console.Error.WriteLine($"Unknown: {string.Join(' ', args[i..])}. Say how many days, and if you like --taps {string.Join('|', Taps.Keys)}, --{string.Join(", --", options.Keys)}, each with a number.");
                return 1;
            }
        }

        Log.Written += static entry => Console.Error.WriteLine(entry);
        using var simulator = new RaceSimulator();
        Func<RaceSceneData, float[], RaceReport.Runner> race = options["real"] != 0
            ? (data, skill) => simulator.run(data, RandomSource.Current.Range(0, int.MaxValue), new RaceTapper { m_skill = skill }).mine!
            : watch(simulator).run;
        foreach ((string taps, float[] skill) in Taps.Where(kind => onlyTaps.Length == 0 || kind.Key == onlyTaps))
        {
            foreach (int minutes in Minutes.Where(each => options["minutes"] == 0 || each == options["minutes"]))
            {
                if (options["runs"] > 0)
                {
                    Console.WriteLine($"\n{minutes} minutes a day, {taps} taps\n  luck  {DayDiary.summaryHeads}");
                    for (int seed = options["seed"]; seed < options["seed"] + options["runs"]; seed++)
                        Console.WriteLine($"  {seed,4}  {play(minutes, skill, race, seed, options["days"]).summarize()}");
                    continue;
                }

                using var player = new DayPlayer(minutes, skill, race, options["seed"]);
                player.play(options["days"]);
                Console.WriteLine($"\n{minutes} minutes a day, {taps} taps{(player.championDay is { } day ? FormattableString.Invariant($", champion of the world on day {day}") : "")}");
                player.diary.print(options["all"] != 0);
            }
        }

        return 0;
    }

    private static DayDiary play(int minutes, float[] skill, Func<RaceSceneData, float[], RaceReport.Runner> race, int seed, int days)
    {
        using var player = new DayPlayer(minutes, skill, race, seed);
        player.play(days);
        return player.diary;
    }

    private static RaceModel watch(RaceSimulator simulator)
    {
        RaceModel model = RaceModel.watch(simulator, RacesToWatch);
        (float real, float modelled) = model.check(simulator, RacesToCheck);
        Console.WriteLine(FormattableString.Invariant($"Races are modelled after real ones. Wins in {RacesToCheck} others: {real * 100:0} %, the model says {modelled * 100:0} %."));
        return model;
    }
}
