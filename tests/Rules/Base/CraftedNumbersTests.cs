/*
 * Plays a few days, puts -1, 0 or int.MaxValue in place of numbers in the saved databases and
 * checks that the game still loads, plays on and keeps a sound farm. One run changes several
 * databases at once; only when it fails is each change tried alone to find the guilty one. Every
 * run starts from the same saved texts and the same time. Faults travel as texts, null meaning
 * none, so that one pass can list them all.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Somebody has changed a number in his saved farm to one that the game never writes.</summary>
public partial class CraftedNumbersTests
{
    private static readonly int[] s_numbers = [-1, 0, int.MaxValue];

    [Test]
    public void theGameGoesOnWithEachOfThem()
    {
        using var game = RulesGame.started();
        new PlayedMonth(game, isRestarting: false).play(days: 4);
        game.ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal });
        game.server.saveUsedDBs();
        // Each database must have been saved by now: a missing one yields an empty text, on which
        // JsonNode.Parse throws below.
        Dictionary<string, string> saved = Enum.GetNames<eDB>().ToDictionary(static name => name, static name => PreferenceStore.Current.GetString(name, ""));
        DateTime now = game.clock.Now;
        using var errors = new HeardErrors();

        // One of each kind: the first horse stands for all. And one of each database at a time, which takes a fraction of the runs.
        var changes = saved.SelectMany(static db => findNumbers(JsonNode.Parse(db.Value)!).DistinctBy(static place => Index().Replace(place, ""))
            .SelectMany((place, i) => s_numbers.Select(number => (run: (i, number), db: db.Key, place, number))));
        var faults = new List<string>();
        // A run is a position and a number: run (0, -1) sets the first kind of number in each
        // database to -1. The database with the most kinds thus decides how many runs there are,
        // three for each kind.
        foreach (var together in changes.GroupBy(static change => change.run, static change => (change.db, change.place, change.number)))
        {
            if (playOn(together) is not { } fault)
                continue;

            // If the count stays the same, no change fails alone, and the whole group is reported
            // as the cause.
            int before = faults.Count;
            faults.AddRange(together.Select(change => (change, fault: playOn([change]))).Where(static alone => alone.fault is not null).Select(static alone => $"{alone.change}: {alone.fault}"));
            if (faults.Count == before)
                faults.Add($"{string.Join(", ", together)}: {fault}");
        }

        Assert.That(faults, Is.Empty, string.Join('\n', faults));

        string? playOn(IEnumerable<(string db, string place, int number)> crafted)
        {
            game.clock.Set(now);
            // Restores all databases, not just the changed ones, because the run before has played
            // on and may have saved over them.
            foreach (var (name, text) in saved)
                PreferenceStore.Current.SetString(name, text);
            // Starts from the untouched text, so a run can hold only one change for each database;
            // a second would overwrite the first.
            foreach (var (db, place, number) in crafted)
                PreferenceStore.Current.SetString(db, change(saved[db], place, number));
            PreferenceStore.Current.Flush();
            errors.texts.Clear();
            return findFault(game) ?? errors.texts.FirstOrDefault();
        }
    }

    private static string? findFault(RulesGame game)
    {
        try
        {
            game.server.initialize(Crypto.empty());
            // Checked once after loading, for what was not mended there, and again after a day,
            // for what playing on has spoiled.
            if (findUnsound(game) is { } unsound)
                return unsound;

            new PlayedMonth(game, isRestarting: false) { racesAVisit = 1 }.play(days: 1);
            return findUnsound(game);
        }
        catch (Exception error) when (error is not AssertionException)
        {
            // The whole exception becomes the fault, with its stack trace. A failed assertion is
            // not caught and ends the test.
            return error.ToString();
        }
    }

    /// <summary>What the screens rely on.</summary>
    private static string? findUnsound(RulesGame game)
    {
        LocalFarms farms = game.db<FarmDB>(eDB.Farm).farms;
        ItemBuildingTable levels = GameTableHelper.instance.getItemBuildingTable();
        foreach (eFarmHouse kind in Enum.GetValues<eFarmHouse>().Where(kind => levels.findMaxLevel((int)kind) > 0))
        {
            // The number of slots is stored beside the list of them, so a changed number shows up
            // as a mismatch between the two.
            if (farms.findBuildingWithType((int)kind) is not { } house || levels.findItemRow((int)kind, house.level) is null || house.slot != house.slotList.Count)
                return $"the {kind} is broken";
        }

        List<LocalMyHorse> horses = game.db<HorseDB>(eDB.Horse).horses.getHorses();
        // Fewer than two horses is a fault as well, even if those left are sound.
        return horses.Count < 2 || horses.Exists(static horse => !isSound(horse)) ? "a horse is broken" : null;
    }

    /// <summary>
    /// NaN fails the range patterns too, since no comparison with it holds.
    /// </summary>
    private static bool isSound(LocalMyHorse horse) =>
        horse.parentsType == (int)eItem.Horse && Enum.IsDefined(horse.grade) && Enum.IsDefined(horse.itemEvent)
        && horse.stat is { speed: >= 0f and < 10_000f, balance: >= 0f and < 10_000f, condition: >= 0f and <= 100f };

    /// <summary>
    /// Walks objects and lists down to the numbers and gives their paths, such as
    /// $.horses[2].level. Fields that are null are passed over.
    /// </summary>
    private static IEnumerable<string> findNumbers(JsonNode node) => node switch
    {
        JsonObject record => record.SelectMany(static field => field.Value is null ? [] : findNumbers(field.Value)),
        JsonArray list => list.SelectMany(static item => findNumbers(item!)),
        _ => node.GetValueKind() == JsonValueKind.Number ? [node.GetPath()] : [],
    };

    private static string change(string text, string place, int number)
    {
        JsonNode root = JsonNode.Parse(text)!, node = root;
        // Follows the path one step at a time: for $.horses[2].level it goes to the field horses,
        // the item 2 and the field level, which is then replaced within the tree.
        foreach (Match step in Step().Matches(place))
            node = step.Groups[1].Success ? node[step.Groups[1].Value]! : node[int.Parse(step.Groups[2].Value, CultureInfo.InvariantCulture)]!;
        node.ReplaceWith(JsonValue.Create(number));
        return root.ToJsonString();
    }

    /// <summary>
    /// Without their indices, $.horses[0].level and $.horses[7].level are the same kind, of which
    /// only the first is tried.
    /// </summary>
    [GeneratedRegex(@"\[\d+\]")]
    private static partial Regex Index();

    [GeneratedRegex(@"\.(\w+)|\[(\d+)\]")]
    private static partial Regex Step();
}
