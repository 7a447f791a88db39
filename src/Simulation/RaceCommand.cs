/*
 * Runs many simulated races and prints what they say about balance. run reads a topic and options;
 * when no length or race is chosen, it passes the work to Shares as one run of this command for
 * each, otherwise it calls the print method of the topic. Lengths and stats race made-up fields
 * from EvenField, the other topics race rows of the game's tables. Seeds come from the loop index
 * or --seed, so the variants that are compared begin from the same luck. Reports go to standard
 * output, complaints and log entries to the error stream.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Simulation;

/// <summary>
/// The race runner of the command line, for balance: "race" tells how races go at each length,
/// "race spin" what bets bring back, "race stats" what each ability is worth,
/// "race taps" what riding well is worth, "race first" how a newcomer fares in the first country. Options: --count, --length (1 to 5), --runners, --spread, --seed, --fps, --race (one of the road or of the spin races).
/// </summary>
public static class RaceCommand
{
    /// <summary>
    /// Key of an ItemEquip row; printSpin takes the first of its status values as the speed buff.
    /// </summary>
    private const int SpeedSnack = 5001;
    /// <summary>
    /// Compared with tourNameNum, to pick the road races that "taps" measures.
    /// </summary>
    private const int MiddleRace = 3;

    /// <summary>
    /// Gives the exit code: 0 after a report, 1 for arguments that it can't use.
    /// </summary>
    public static int run(string[] args)
    {
        // All are kept as float and cut to whole numbers where needed. A length or race of 0 means
        // all of them. Only "lengths" reads fps, and only "lengths" and "stats" read runners,
        // spread and seed.
        var options = new Dictionary<string, float> { ["count"] = 1000, ["length"] = 0, ["runners"] = 8, ["spread"] = 8, ["seed"] = 1, ["fps"] = 50, ["race"] = 0 };
        // A first argument with a dash is an option already, so "race --count 50" reports on
        // lengths.
        bool hasTopic = args is [var first, ..] && !first.StartsWith('-');
        string topic = hasTopic ? args[0] : "lengths";
        string[] rest = hasTopic ? args[1..] : args;
        for (int i = 0; i < rest.Length; i += 2)
        {
            string name = rest[i].TrimStart('-');
            // The test for a missing value must stand before the parsing, which would otherwise
            // read past the end.
            if (!options.ContainsKey(name) || i + 1 == rest.Length
                || !float.TryParse(rest[i + 1], CultureInfo.InvariantCulture, out float value))
            {
                Console.Error.WriteLine($"Unknown: {string.Join(' ', rest[i..])}. Options are {string.Join(", ", options.Keys.Select(key => "--" + key))}, each with a number.");
                return 1;
            }

            // The last of two equal options wins; the split into shares below relies on it.
            options[name] = value;
        }

        Log.Written += static entry => Console.Error.WriteLine(entry);
        using var simulator = new RaceSimulator();
        // Lengths or races: each is a share of the work.
        (string option, int[] shares) = topic switch
        {
            "lengths" or "stats" => ("length", Enum.GetValues<eTrackLength>().Where(static each => GameHelper.getRealTrackLength(each) != 0).Select(static each => (int)each).ToArray()),
            "taps" => ("race", roadRaces().Where(static row => row.tourNameNum == MiddleRace).Select(static row => row.id).ToArray()),
            "spin" => ("race", GameTableHelper.instance.getRowList<SpinRaceRow>(eTable.SpinRaceTable).Select(static row => row.id).ToArray()),
            "first" => ("race", roadRaces().Where(static row => row.tournamentId == 1).Select(static row => row.id).ToArray()),
            _ => ("", []),
        };
        // An empty option name marks a topic that the switch doesn't know.
        if (option.Length == 0)
        {
            Console.Error.WriteLine($"Unknown: {topic}. There are lengths, stats, taps, first and spin.");
            return 1;
        }

        // The topic decides which option names the share: --length for "lengths" and "stats",
        // --race for the rest.
        int count = (int)options["count"], share = (int)options[option];
        if (share == 0)
        {
            // "stats --count 200" becomes "race stats --count 200 --length 1" and so on. The
            // leading word is what the program chooses the command by, and the added value isn't
            // 0, so the new run doesn't split again.
            foreach (string output in Shares.run(shares.Select(each => (string[])["race", .. args, $"--{option}", $"{each}"])))
                Console.Write(output);
            return 0;
        }

        // Past this check the id is one of the table's, which is why the rows fetched below are
        // taken as present.
        if (!shares.Contains(share))
        {
            Console.Error.WriteLine($"Unknown: --{option} {share}. There are {string.Join(", ", shares)}.");
            return 1;
        }

        switch (topic)
        {
            case "lengths":
                printLength(simulator, (eTrackLength)share, options);
                break;
            case "stats":
                printStats(simulator, (eTrackLength)share, options);
                break;
            case "taps":
                printTaps(simulator, GameTableHelper.instance.getRow<RaceRow>(eTable.Race, share)!, count);
                break;
            case "first":
                printFirst(simulator, GameTableHelper.instance.getRow<RaceRow>(eTable.Race, share)!, count);
                break;
            case "spin":
                printSpin(simulator, count, share);
                break;
        }

        return 0;
    }

    private static IEnumerable<RaceRow> roadRaces() =>
        GameTableHelper.instance.getRowList<RaceRow>(eTable.Race).Where(static row => row.mode == eRaceMode.Normal);

    private static void printLength(RaceSimulator simulator, eTrackLength length, Dictionary<string, float> options)
    {
        int count = (int)options["count"], runners = (int)options["runners"];
        // One source for all the fields: it runs on from race to race, so each field differs, and
        // the same seed brings the same series back.
        var random = new RandomSource((int)options["seed"]);
        var reports = new List<RaceReport>(count);
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        // The index seeds the race itself, apart from the stats. A frame lasts 1 / fps seconds,
        // 0.02 at the default of 50.
        for (int i = 0; i < count; i++)
            reports.Add(simulator.run(EvenField.create(length, runners, options["spread"], random), i, frameSeconds: 1f / options["fps"]));
        // Includes the making of the fields, not only the races.
        double seconds = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds;

        // Averages over this list are per runner, not per race.
        var all = reports.SelectMany(static report => report.runners).ToList();
        var faults = reports.Where(static report => report.fault.Length > 0).ToList();
        write($"{GameHelper.getRealTrackLength(length)} m, {count} races of {runners}, {count / seconds * 60:0} a minute");
        // Reads runners as the order of finish, so a field needs at least two, and there must be
        // at least one race to average.
        double winner = reports.Average(static r => r.winner.time), second = reports.Average(static r => r.runners[1].time), last = reports.Average(static r => r.runners[^1].time);
        write($"  winner {winner:0.00} s, second +{second - winner:0.00}, last +{last - winner:0.00}");
        write($"  gallop {all.Average(static r => r.gallopSeconds):0.0} s, injured {all.Average(static r => r.isInjured ? 100 : 0):0.0} %, top speed {all.Max(static r => r.topSpeed):0.0} m/s");
        // The key is the winner's rank by total stat, so the first number tells how often the
        // strongest won.
        write($"  wins by strength {shares(reports, static r => r.runners.OrderByDescending(static runner => runner.stat.totalAiStat).ToList().IndexOf(r.winner))}");
        // Horse numbers begin at 1, the places in the list of shares at 0.
        write($"  wins by stall    {shares(reports, static r => r.winner.horseNumber - 1)}");
        write($"  length at the goal {all.Min(static r => r.length):0.0} to {all.Max(static r => r.length):0.0} m, overlapping {reports.Average(static r => r.overlapShare) * 100:0.0} %");
        write($"  push at most {reports.Max(static r => r.largestPush):0.00} m, slant {reports.Max(static r => r.largestSlant):0.00} degrees");
        write($"  faults {faults.Count} {faults.FirstOrDefault()?.fault}");
    }

    /// <summary>How often one runner wins among equals when something of it is better.</summary>
    private static void printStats(RaceSimulator simulator, eTrackLength length, Dictionary<string, float> options)
    {
        write($"{GameHelper.getRealTrackLength(length)} m, wins of one runner among {(int)options["runners"]}, in %:");
        // The yardstick for the lines below: among 8 equal runners a fair share is 12.5 %.
        tell("as the others", static _ => { });
        // With the default spread of 8, 20 points are 2.5 standard deviations.
        tell("speed +20", static stat => stat.speed += 20f);
        tell("acceleration +20", static stat => stat.acceleration += 20f);
        tell("balance +20", static stat => stat.balance += 20f);
        tell("gallop +20", static stat => stat.gallop += 20f);
        tell("endurance +20", static stat => stat.endurance += 20f);
        // Replaces the drawn condition, which is anywhere from 50 to 100, where the lines above
        // add to a stat.
        tell("condition 60", static stat => stat.condition = 60f);
        tell("condition 100", static stat => stat.condition = 100f);
        // The lambda captures the loop's one variable. That works because tell runs its races at
        // once, before style moves on.
        for (ePreferencePosition style = ePreferencePosition.One; style <= ePreferencePosition.Four; style++)
            tell($"running style {(int)style}", stat => stat.prefer = style);
        // The stats stay as drawn; only the rider differs. The factory is called for each race, so
        // no tapper is used twice.
        tell("player who taps well", static _ => { }, RaceTapper.good);
        tell("player who does nothing", static _ => { }, RaceTapper.none);

        void tell(string name, Action<RaceHorseStat> change, Func<RaceTapper>? player = null) => write($"  {name} {wins(change, player)}");

        // Starts again from the same seed at each call, so all lines of the table meet the same
        // drawn fields and differ by the change or the rider.
        string wins(Action<RaceHorseStat> change, Func<RaceTapper>? player)
        {
            int count = (int)options["count"], runners = (int)options["runners"];
            var random = new RandomSource((int)options["seed"]);
            int won = 0;
            for (int i = 0; i < count; i++)
            {
                // Every stall in turn, so that its luck cancels out.
                int number = (i % runners) + 1;
                // EvenField calls this after it has drawn the runner's stats, so the change
                // doesn't shift the draws of the others.
                RaceSceneData data = EvenField.create(length, runners, options["spread"], random, (each, horse) =>
                {
                    if (each != number)
                        return;

                    change(horse.aiHorse.stat);
                    // Without a tapper the runner stays an ordinary one of the field, though its
                    // wins are still counted by number.
                    horse.isMyHorse = player is not null;
                });
                data.myHorseNumber = number;
                if (simulator.run(data, i, player?.Invoke()).winner.horseNumber == number)
                    won++;
            }

            return (won * 100f / count).ToString("0", CultureInfo.InvariantCulture);
        }
    }

    /// <summary>What riding is worth: the player's horse is one of the field in all but its rider.</summary>
    private static void printTaps(RaceSimulator simulator, RaceRow row, int count)
    {
        // The fair share is what a rider who makes no difference would reach: 12.5 % in a field of
        // 8, rounded in print.
        write($"{row.id}: a fair share of wins {100f / row.horseCount:0} %, good taps {wins(RaceTapper.good)} %, average {wins(RaceTapper.average)} %, none {wins(RaceTapper.none)} %");

        string wins(Func<RaceTapper> player)
        {
            int won = 0;
            for (int i = 0; i < count; i++)
            {
                // Set before the field is built, so race i begins from the same luck for good,
                // average and no taps.
                RandomSource.Current = new RandomSource(i);
                var field = new LocalAiHorses();
                // One runner fewer than the race holds, to leave room for the player's.
                RaceFieldBuilder.createRaceHorse(field, row.ai, row.trackType, row.horseCount - 1, 0f, []);
                // Takes the rivals in turn as the model, so that over many races the player's
                // horse is as good as the field on average. getHorse counts from 0.
                LocalAiHorse twin = field.getHorse(i % field.horseCount)!;
                // The stats are copied because the condition set below is for this horse alone;
                // the twin still runs as a rival.
                var mine = new RaceSceneData.AiHorseData
                {
                    isMyHorse = true,
                    preferenceTrack = twin.trackType,
                    aiHorse = new LocalAiHorse { trackType = twin.trackType, horseId = twin.horseId, equipItems = twin.equipItems, stat = twin.stat.copy() },
                };
                mine.aiHorse.stat.condition = RandomSource.Current.Range(50f, 100f);
                // The field has a horse marked as the player's, so the report's mine is taken as
                // present.
                won += simulator.run(RaceSetup.create(row, mine, field, eGameWatchType.Manual), i, player()).mine!.place == 1 ? 1 : 0;
            }

            return (won * 100f / count).ToString("0", CultureInfo.InvariantCulture);
        }
    }

    private static void printFirst(RaceSimulator simulator, RaceRow row, int count)
    {
        // FirstHorse seeds its races from 0 upwards at each call, so the four levels of training
        // can be compared.
        foreach (int training in new[] { 0, 8, 16, 30 })
        {
            FirstHorse horse = FirstHorse.race(simulator, row, training, count);
            write($"{row.id}: after {training} points of training it wins {horse.wonPercent:0} % ({horse.shownPercent:0} % shown, {horse.rivalPercent:0} % for the best rival), and is second in {horse.secondPercent:0} %");
        }
    }

    /// <summary>What a bet brings back on average, as a share of the stake, and how often its horse comes first, second and third.</summary>
    private static void printSpin(RaceSimulator simulator, int count, int raceId)
    {
        // The buff that the two bets on the best horse get; the wheel's horse runs without any.
        var snack = new Dictionary<eBuff, float> { [eBuff.StatusSpeed] = GameTableHelper.instance.getRow<ItemEquipRow>(eTable.ItemEquip, SpeedSnack)!.statusValues[0] };
        foreach (SpinRaceRow row in GameTableHelper.instance.getRowList<SpinRaceRow>(eTable.SpinRaceTable).Where(row => row.id == raceId))
        {
            // Each figure adds to the one before: first the choice of the horse and the snack,
            // then the tapping.
            write($"{row.id}: the wheel's horse {worth(row, false, [], null)}, the best one after a snack {worth(row, true, snack, null)}, ridden well {worth(row, true, snack, RaceTapper.good)}");
        }

        string worth(SpinRaceRow row, bool isBest, Dictionary<eBuff, float> buffs, Func<RaceTapper>? player)
        {
            // One longer than the field, so that the place itself is the index; entry 0 stays
            // empty.
            int[] places = new int[row.horseCount + 1];
            for (int i = 0; i < count; i++)
            {
                RandomSource.Current = new RandomSource(i);
                var field = new LocalAiHorses();
                // The full number of runners, since the player bets on one of these and brings no
                // horse of his own.
                RaceFieldBuilder.createRaceHorse(field, row.ai, row.trackType, row.horseCount, 0f, []);
                RaceFields.evenOut(field);
                // The best is looked for only after evenOut has gone over the field. Otherwise the
                // bets go round: in a field of 8, races 0 and 8 both bet on horse 1.
                int bet = isBest
                    ? Enumerable.Range(1, row.horseCount).MaxBy(number => field.getHorse(number - 1)!.stat.calcOdds())
                    : (i % row.horseCount) + 1;
                // Without a tapper nobody rides by hand, so the race is set up as one that is only
                // watched.
                var control = player is null ? eGameWatchType.Auto : eGameWatchType.Manual;
                places[simulator.run(RaceSetup.createSpin(row, field, bet, buffs, control), i, player?.Invoke()).mine!.place]++;
            }

            // Places after the third bring nothing. A result of 1 means that the stake just comes
            // back.
            float paid = ((places[1] * row.reward1) + (places[2] * row.reward2) + (places[3] * row.reward3)) / count;
            // The shares of places are cut, not rounded: 2 of 3 shows as 66.
            return FormattableString.Invariant($"{paid:0.00} ({places[1] * 100 / count}/{places[2] * 100 / count}/{places[3] * 100 / count} %)");
        }
    }

    /// <summary>
    /// Takes the size of the first race's field for all of them and needs at least one report. A
    /// key of i counts towards the number at position i: 30 of 200 reports give "15".
    /// </summary>
    private static string shares(List<RaceReport> reports, Func<RaceReport, int> key) => string.Join(" / ",
        Enumerable.Range(0, reports[0].runners.Count).Select(i => (reports.Count(report => key(report) == i) * 100f / reports.Count).ToString("0", CultureInfo.InvariantCulture)));

    private static void write(FormattableString line) => Console.WriteLine(FormattableString.Invariant(line));
}
