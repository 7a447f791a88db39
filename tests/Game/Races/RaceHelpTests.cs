/*
 * Checks how a horse's state becomes a runner's speed, how rivals are carried into the race data,
 * and how much charge a tap earns. The first test applies one change at a time from two tables to
 * an Entry and compares the speed from RunnerAbilities.calcStat with that of an unchanged horse.
 * The first two tests take the player's horse from RulesGame.started, while the tap test needs
 * only the tables and loads them itself.
 */
using Fernhoof.Horses;
using Fernhoof.Base;
using Fernhoof.Races;

namespace Fernhoof.Tests;

/// <summary>What a player does for a horse before a race counts in it, rivals start as they were announced, and a good tap pays.</summary>
public class RaceHelpTests
{
    private const int RaceId = 405;
    private const float Usual = 50f;

    /// <summary>
    /// Each action changes one thing on an otherwise neutral Entry. The keys are shown when a check
    /// fails, and "a talent" is also looked up by name, so renaming it here alone breaks the test.
    /// </summary>
    private static readonly Dictionary<string, Action<Entry>> s_helps = new()
    {
        ["a talent"] = static entry => (entry.horse.potenSlot[0].buffType, entry.horse.potenSlot[0].stat) = (eBuff.PotentialSpeed, 4),
        ["better gear"] = static entry => entry.gear[eBuff.StatusSpeed] = 0.1f,
        ["its favourite ground"] = static entry => entry.horse.preferTrack = entry.race.trackType,
    };

    /// <summary>
    /// These are looked up one by one and not looped over, because the last has another bound than
    /// the first two. A new entry is not tested until it gets its own assertion.
    /// </summary>
    private static readonly Dictionary<string, Action<Entry>> s_hindrances = new()
    {
        ["a tired horse"] = static entry => entry.horse.condition = 10f,
        ["many wins in this race"] = static entry => entry.wins = 100f,
        ["more than the race allows"] = static entry => entry.horse.stat.speed = 1000f,
    };

    [Test]
    public void whatHelpsMakesFasterAndWhatHindersSlower()
    {
        using var game = RulesGame.started();
        float usual = speed(static _ => { });
        Assert.Multiple(() =>
        {
            // Exact equality shows that the base horse is neutral; otherwise the comparisons below
            // would mix two effects.
            Assert.That(usual, Is.EqualTo(Usual), "nothing helps or hinders");
            foreach (var (name, change) in s_helps)
                Assert.That(speed(change), Is.GreaterThan(usual), name);
            // The talent's points are added as they are: 50 and 4 give 54.
            Assert.That(speed(s_helps["a talent"]), Is.EqualTo(usual + 4f));
            Assert.That(speed(s_hindrances["a tired horse"]), Is.LessThan(usual));
            Assert.That(speed(s_hindrances["many wins in this race"]), Is.LessThan(usual));
            // A raw speed of 1000 is far above the usual 50, so this one checks the limit: the
            // result must stay below 200.
            Assert.That(speed(s_hindrances["more than the race allows"]), Is.LessThan(200f));
        });

        // All calls share game.horse, so stat, ground and first talent are set anew each time, or
        // an earlier change would leak into the next result. Gear and wins begin empty with each
        // new Entry.
        float speed(Action<Entry> change)
        {
            LocalMyHorse horse = game.horse;
            var entry = new Entry(horse, GameTableHelper.instance.getRow<RaceRow>(eTable.Race, RaceId)!);
            horse.stat = new RaceHorseStat(Usual, Usual, Usual, Usual, Usual, 100f, ePreferencePosition.Two);
            // Takes the first ground that is neither the race's own nor the default value, so the
            // ground gives no help until a change asks for it.
            horse.preferTrack = Enum.GetValues<ePreferenceTrack>().First(track => track != entry.race.trackType && track != default);
            horse.potenSlot[0].buffType = eBuff.None;
            // Must come after the resets above, which would otherwise overwrite the change.
            change(entry);
            return RunnerAbilities.calcStat(horse, entry.race, entry.gear, entry.wins).speed;
        }
    }

    /// <summary>Coat, colours, name and ground are what the player saw before he entered; in a league also the face and the flag.</summary>
    [TestCase(RaceId, false)]
    [TestCase(2001, true)]
    public void rivalsStartAsTheyWereAnnounced(int raceId, bool isLeague)
    {
        using var game = RulesGame.started();
        RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)!;
        var rivals = new LocalAiHorses();
        RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount, 0f, row.botGradePick);
        // Each rival gets its own face and flag, so a mix-up between two of them shows in the
        // comparison.
        for (int i = 0; i < rivals.horseCount; i++)
            (rivals.getHorse(i)!.avatarUrl, rivals.getHorse(i)!.country) = ($"face {i}", $"flag {i}");

        var mine = RaceSetup.describe(game.horse, game.horse.stat, [], eGameWatchType.Auto);
        RaceSceneData data = RaceSetup.create(row, mine, rivals, eGameWatchType.Auto);

        var names = GameTableHelper.instance.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        // The player's horse takes one of the places, so there is one rival fewer than horseCount.
        // Outside a league the name comes from the pool, and face and flag must arrive empty
        // although they were set above.
        var announced = Enumerable.Range(0, row.horseCount - 1).Select(i => rivals.getHorse(i)!).Select(horse =>
            (isLeague ? horse.horseName : names.getName(horse.namePoolId), horse.trackType, horse.lookId, gear(horse), isLeague ? horse.avatarUrl : "", isLeague ? horse.country : ""));
        var started = data.horseDatas.Cast<RaceSceneData.AiHorseData>().Where(static horse => !horse.isMyHorse).Select(static horse =>
            (horse.horseName, horse.preferenceTrack, horse.aiHorse.lookId, gear(horse.aiHorse), horse.avatarUrl, horse.country));
        // Compares the order too: the rivals must start in the order in which they were announced.
        Assert.That(started, Is.EqualTo(announced));
        Assert.That(data.controlMode, Is.EqualTo(eGameWatchType.Auto));
        Assert.That(mine.aiHorse.perfections, Is.Not.Empty, "a horse that is only watched taps for itself");

        // Joins the item ids into one string, so that gear can be compared as a plain value within
        // the tuple.
        static string gear(LocalAiHorse horse) => string.Join(',', horse.equipItems.Select(static item => item.id));
    }

    [Test]
    public void aBetterTapChargesMore()
    {
        ShippedTables.load();
        RaceSettingRow setting = GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)!;
        // The same order must hold for the charge at the start and during the run: Perfect above
        // Good, Good above zero, a real miss exactly zero.
        foreach (Func<eRaceTabRegion, int> charge in (Func<eRaceTabRegion, int>[])[setting.getStartChargeCount, setting.getRunChargeCount])
        {
            Assert.That(charge(eRaceTabRegion.Perfect), Is.GreaterThan(charge(eRaceTabRegion.Good)));
            Assert.That(charge(eRaceTabRegion.Good), Is.Positive);
            Assert.That(charge(eRaceTabRegion.RealMiss), Is.Zero);
        }
    }

    private sealed class Entry(LocalMyHorse horse, RaceRow race)
    {
        public readonly LocalMyHorse horse = horse;
        public readonly RaceRow race = race;
        public readonly Dictionary<eBuff, float> gear = [];
        public float wins;
    }
}
