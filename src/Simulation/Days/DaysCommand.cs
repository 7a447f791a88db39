using System.Globalization;
using System.Text.Json;

namespace Fernhoof.Simulation;

/// <summary>
/// "days 60": how two months go for several kinds of player, in full races. Options: --player for one kind only, --runs for
/// how many runs of luck, --seed for the first of them, --every 1 to print every single day. With --keep FOLDER one player
/// plays once, and his farm is kept there: "./look --script FILE --save FOLDER" goes on with it in a window.
/// </summary>
public static class DaysCommand
{
    public static int run(string[] args)
    {
        var options = new Dictionary<string, int> { ["days"] = 60, ["seed"] = 1, ["runs"] = 3, ["every"] = 0, ["share"] = 0 };
        string onlyPlayer = "";
        string? keptFarm = null;
        if (args is [var days, ..] && !days.StartsWith('-'))
            args = ["--days", .. args];
        for (int i = 0; i < args.Length; i += 2)
        {
            string name = args[i].TrimStart('-');
            string text = args.ElementAtOrDefault(i + 1) ?? "";
            if (name == "player" && DayHabits.all.Any(habits => habits.name == text))
            {
                onlyPlayer = text;
            }
            else if (name == "keep" && text.Length > 0)
            {
                keptFarm = text;
            }
            else if (options.ContainsKey(name) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) && value >= 0)
            {
                options[name] = value;
            }
            else
            {
                Console.Error.WriteLine($"Unknown: {string.Join(' ', args[i..])}. Say how many days, and if you like --player {string.Join('|', DayHabits.all.Select(static habits => habits.name))}, --runs, --seed, --every 1, --keep FOLDER.");
                return 1;
            }
        }

        DayHabits[] players = [.. DayHabits.all.Where(habits => onlyPlayer.Length == 0 || habits.name == onlyPlayer)];
        if (options["share"] != 0)
        {
            Console.Write(JsonSerializer.Serialize(play(players[0], options["seed"], options["days"], new MemoryPreferenceStore())));
            return 0;
        }

        if (keptFarm is not null)
        {
            string path = Path.Combine(keptFarm, "save");
            if (File.Exists(path))
            {
                Console.Error.WriteLine($"There is a farm in {keptFarm} already.");
                return 1;
            }

            var store = new FilePreferenceStore(path, SaveVersion.Current);
            play(players[0], options["seed"], options["days"], store).print(options["every"] != 0);
            return 0;
        }

        int runs = Math.Max(options["runs"], 1);
        var shares = players.SelectMany(player => Enumerable.Range(options["seed"], runs).Select(seed => (player, seed)));
        foreach ((DayDiary[] diaries, DayHabits player) in playAll(shares, options["days"]).Chunk(runs).Zip(players))
        {
            Console.WriteLine($"\n{player}");
            if (options["every"] != 0 || onlyPlayer.Length > 0)
                Array.ForEach(diaries, diary => diary.print(options["every"] != 0));
            new DaysReport(diaries).print();
        }

        return 0;
    }

    /// <summary>Plays side by side: each in a process of its own, on half of the cores.</summary>
    public static IEnumerable<DayDiary> playAll(IEnumerable<(DayHabits player, int seed)> shares, int days) =>
        Shares.run(shares.Select(share => (string[])["days", $"{days}", "--player", share.player.name, "--seed", $"{share.seed}", "--share", "1"]))
            .Select(static share => JsonSerializer.Deserialize<DayDiary>(share)!);

    private static DayDiary play(DayHabits habits, int seed, int days, PreferenceStore store)
    {
        Log.Written += static entry => Console.Error.WriteLine(entry);
        using var simulator = new RaceSimulator();
        using var player = new DayPlayer(habits, seed, (race, luck) => simulator.run(race, luck, new RaceTapper { m_spread = habits.spread }).mine!, store);
        player.play(days);
        return player.diary;
    }
}
