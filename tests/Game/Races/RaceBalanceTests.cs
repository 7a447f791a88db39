/*
 * Measures by simulation whether abilities, stalls and shown chances do what players are led to
 * expect. Single races are run by RaceSimulator over fields that are even or built from the race
 * table; whole careers are played by DaysCommand and judged from their diaries. Seeds are fixed,
 * and the limits are wide enough for the luck that remains in averages. The simulator is made anew
 * for each test, after the tables are loaded, and disposed of afterwards.
 */
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Simulation;

namespace Fernhoof.Tests;

/// <summary>Whether races are fair, and the road neither too easy nor too hard. It takes thousands of races to tell.</summary>
public class RaceBalanceTests
{
    private RaceSimulator m_simulator = null!;

    [SetUp]
    public void open()
    {
        ShippedTables.load();
        m_simulator = new RaceSimulator();
    }

    [TearDown]
    public void close() => m_simulator.Dispose();

    // Seconds over 2000 m that 20 points are worth at least. Endurance shows only over a long way, and least.
    [Category("Balance")]
    [TestCase(eTraining.Speed, 1.5f)]
    [TestCase(eTraining.Accel, 1.5f)]
    [TestCase(eTraining.Balance, 0.5f)]
    [TestCase(eTraining.Gallop, 0.4f)]
    [TestCase(eTraining.Endurance, 0.1f)]
    public void everyAbilityHelps(eTraining ability, float least)
    {
        // The field and the run take the same seed, so two calls with one seed differ by horse 2's
        // extra points alone. Comparing them in pairs takes most of the luck out of the
        // difference.
        float time(int seed, float more) => m_simulator.run(
            EvenField.create(eTrackLength.TL_2000, 4, 0f, new RandomSource(seed), (number, horse) =>
            {
                if (number == 2)
                    horse.aiHorse.stat += only(ability, more);
            }), seed).runners.Single(runner => runner.horseNumber == 2).time;

        // Time without the points minus time with them: a positive number is seconds saved,
        // averaged over 60 pairs of races.
        Assert.That(Enumerable.Range(0, 60).Average(seed => time(seed, 0f) - time(seed, 20f)), Is.GreaterThan(least));
    }

    [Test, Category("Balance")]
    public void aFreshHorseIsFaster()
    {
        float time(int seed, float condition) => m_simulator.run(
            EvenField.create(eTrackLength.TL_1800, 4, 0f, new RandomSource(seed), (number, horse) =>
            {
                if (number == 2)
                    horse.aiHorse.stat.condition = condition;
            }), seed).runners.Single(runner => runner.horseNumber == 2).time;

        // Condition 50 has to take longer than 100 on average; how much longer is left open.
        Assert.That(Enumerable.Range(0, 40).Average(seed => time(seed, 50f) - time(seed, 100f)), Is.GreaterThan(0f));
    }

    [Test, Category("Balance")]
    public void noStallDecides()
    {
        const int Races = 480;
        // One source serves all the fields, so they differ from race to race, and yet come out the
        // same each time the test is run.
        var random = new RandomSource(12);
        int[] wins = new int[12];
        for (int seed = 0; seed < Races; seed++)
            wins[m_simulator.run(EvenField.create(eTrackLength.TL_1200, 12, 8f, random), seed).winner.horseNumber - 1]++;

        // With 480 races and 12 stalls, 40 wins each would be even. From 16 to 64 is accepted,
        // which luck alone should hardly leave.
        Assert.That(wins, Is.All.InRange(Races / 12 * 0.4, Races / 12 * 1.6));
    }

    // The first race is a lesson. From the second on there is a rival who may win; training makes up for the harder fields. The last is a final.
    [Category("Balance")]
    [TestCase(101, 0, 75, 99)]
    [TestCase(102, 0, 40, 80)]
    [TestCase(103, 0, 35, 75)]
    [TestCase(104, 10, 35, 75)]
    [TestCase(105, 16, 35, 65)]
    public void aNewcomersRacesAreContestsAndTheirChancesTrue(int raceId, int training, int least, int most)
    {
        RaceRow race = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)!;
        FirstHorse horse = FirstHorse.race(m_simulator, race, training, count: 150);
        Assert.Multiple(() =>
        {
            // Win limits are in percent of 150 races. The shown chance may be off by 14 points:
            // for 60 percent won, anything from 46 to 74 passes.
            Assert.That(horse.wonPercent, Is.InRange(least, most));
            Assert.That(horse.wonPercent + horse.secondPercent, Is.GreaterThan(65), "so the next race opens soon");
            Assert.That(horse.shownPercent, Is.EqualTo(horse.wonPercent).Within(14));
        });
    }

    /// <summary>Who taps gallops longer than any rival, and a gallop is as fast as the horse accelerates. The sums of each two horses are alike.</summary>
    [Category("Balance")]
    [TestCase(1404, 103f, 116f, 90f, 79f, 78f)]
    [TestCase(1404, 120f, 88f, 83f, 83f, 92f)]
    [TestCase(303, 44f, 66f, 60f, 50f, 48f)]
    [TestCase(303, 72f, 42f, 46f, 52f, 56f)]
    public void chancesKnowWhatARiderMakesOfAOneSidedHorse(int raceId, float speed, float acceleration, float gallop, float endurance, float balance)
    {
        const int Races = 120;
        RaceRow row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, raceId)!;
        float shown = 0f, won = 0f;
        for (int seed = 0; seed < Races; seed++)
        {
            // The calls that build the field and the race are not handed a source, so the shared
            // one is seeded before them. Otherwise a failure could not be repeated.
            RandomSource.Current = new RandomSource(seed);
            // Gallop comes before acceleration here, unlike in the test's own arguments. The five
            // abilities add up to 466 for both horses of race 1404 and to 268 for both of race
            // 303, so a difference in chances comes from how they are spread.
            var stat = new RaceHorseStat(speed, gallop, acceleration, endurance, balance, condition: 100f, ePreferencePosition.Two);
            var rivals = new LocalAiHorses();
            // One place in the field is kept for the player's horse.
            RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount - 1, 0f, []);
            RaceSceneData race = RaceSetup.create(row, RaceSetup.describe(new LocalMyHorse(), stat, [], eGameWatchType.Manual), rivals, eGameWatchType.Manual);
            // The chances must be worked out for the same rider who then runs the race, an average
            // one. Horse numbers start at 1, the list at 0.
            shown += ShownChances.find(race, WinChances.Average)[race.myHorseNumber - 1];
            // A win counts 100 and a loss 0, so the mean is a percentage like the shown chance.
            won += m_simulator.run(race, seed, RaceTapper.average()).mine!.place == 1 ? 100f : 0f;
        }

        Assert.That(shown / Races, Is.EqualTo(won / Races).Within(15f));
    }

    /// <summary>The best that can be bred, fully trained and in good gear, has a chance before any rival slows down.</summary>
    [Test, Category("Balance")]
    public void theLastCountriesCanBeWon([Values(1305, 1405, 1505)] int raceId)
    {
        GameTableHelper tables = GameTableHelper.instance;
        RaceRow row = tables.getRow<RaceRow>(eTable.Race, raceId)!;
        var gear = RaceHorseStat.Abilities.ToDictionary(static ability => ability.statusBuff, static _ => 0.15f);

        // At least four of the 30 races have to be won.
        Assert.That(Enumerable.Range(0, 30).Count(isWon), Is.GreaterThan(3));

        bool isWon(int seed)
        {
            RandomSource.Current = new RandomSource(seed);
            // The horse itself is drawn at random, so the source has to be seeded before this, not
            // just before the field is built.
            int itemId = tables.getTable<ItemTable>(eTable.Item).getRandomItemTypeByGrade((int)eItem.Horse, (int)eHorseGrade.SSS)!.id;
            LocalMyHorse horse = tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createLocalHorse(itemId, eHorseQuality.S)!;
            // What was left to learn is added at once, which makes the horse fully trained.
            horse.stat += horse.statMaxSave;
            horse.condition = 100f;
            var rivals = new LocalAiHorses();
            RaceFieldBuilder.createRaceHorse(rivals, row.ai, row.trackType, row.horseCount - 1, 0f, []);
            RaceSceneData race = RaceSetup.create(row, RaceSetup.describe(horse, RunnerAbilities.calcStat(horse, row, gear, 0f), [], eGameWatchType.Manual), rivals, eGameWatchType.Manual);
            return m_simulator.run(race, seed, RaceTapper.good()).mine!.place == 1;
        }
    }

    /// <summary>What "days" prints at length, in short: a fortnight of 45 minutes a day with average taps, in three runs of luck.</summary>
    [Test, Category("Road")]
    public void aFortnightIsWorthPlaying()
    {
        // The same habits are played with seeds 1 to 3, so the three diaries differ in luck alone.
        DayDiary[] diaries = [.. DaysCommand.playAll(Enumerable.Range(1, 3).Select(static seed => (DayHabits.all[0], seed)), days: 14)];
        var report = new DaysReport(diaries);
        Assert.Multiple(() =>
        {
            Assert.That(diaries.Select(static diary => diary.findDay(country: 2)), Is.All.LessThanOrEqualTo(2));
            Assert.That(diaries.Select(static diary => diary.findDay(country: 5)), Is.All.InRange(3, 9));
            // A country that was not reached has no day, hence null.
            Assert.That(diaries.Select(static diary => diary.findDay(country: 14)), Is.All.Null, "the road is no sprint");
            Assert.That(report.winPercent, Is.InRange(25, 60));
            // The middle entry is read as the median and the last as the longest wait, which holds
            // as long as the runs are in ascending order.
            Assert.That(report.runs[report.runs.Count / 2], Is.InRange(4, 10), "runs until the next race opens");
            Assert.That(report.runs[^1], Is.LessThan(35), "no wall");
            Assert.That(report.longestDrought, Is.LessThan(22), "nobody loses for a day");
            Assert.That(diaries.SelectMany(static diary => diary.days).Where(static day => day.wishes.Count == 0), Is.Empty, "something worth wanting");
            checkPromises(diaries);
        });
    }

    /// <summary>Before a race everybody reads his own chances, however he rides.</summary>
    [Category("Road")]
    [TestCase("skilled")]
    [TestCase("clumsy")]
    public void playersWinWhatTheEntryPromises(string name)
    {
        DayHabits player = DayHabits.all.Single(habits => habits.name == name);
        checkPromises(DaysCommand.playAll(Enumerable.Range(1, 4).Select(seed => (player, seed)), days: 8));
    }

    /// <summary>Of the races that looked open. A run of luck alone may be off by ten percent and more.</summary>
    private static void checkPromises(IEnumerable<DayDiary> diaries)
    {
        // Races that are nearly lost or nearly won beforehand would make the averages agree too
        // easily, so chances up to 10 and from 90 are left out. More than 100 starts must remain
        // for the comparison to mean anything.
        DayDiary.Start[] open = [.. diaries.SelectMany(static diary => diary.starts).Where(static start => start.shownChance is > 10f and < 90f)];
        Assert.That(open, Has.Length.GreaterThan(100));
        // With an average promise of 40 percent, from 30 to 50 percent of the starts must be won.
        Assert.That(open.Average(static start => start.place == 1 ? 100f : 0f), Is.EqualTo(open.Average(static start => start.shownChance)).Within(10f));
    }

    /// <summary>
    /// The other abilities stay at zero, so adding the result to a horse raises just one. Endurance
    /// is what any value not listed falls back to.
    /// </summary>
    private static RaceHorseStat only(eTraining ability, float value) => ability switch
    {
        eTraining.Speed => new RaceHorseStat { speed = value },
        eTraining.Accel => new RaceHorseStat { acceleration = value },
        eTraining.Balance => new RaceHorseStat { balance = value },
        eTraining.Gallop => new RaceHorseStat { gallop = value },
        _ => new RaceHorseStat { endurance = value },
    };
}
