using Engine.Maths;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Whole races, as players see them.</summary>
public class RaceRunTests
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

    [TestCase(eTrackLength.TL_1000, 64, 8)]
    [TestCase(eTrackLength.TL_1200, 77, 12)]
    [TestCase(eTrackLength.TL_1400, 90, 8)]
    [TestCase(eTrackLength.TL_1800, 116, 12)]
    [TestCase(eTrackLength.TL_2000, 129, 8)]
    public void fieldsComeInTogetherAndNobodyIsLost(eTrackLength length, float winnerTime, int runners)
    {
        var random = new RandomSource(3);
        List<RaceReport> races = [.. Enumerable.Range(0, 3).Select(seed => m_simulator.run(EvenField.create(length, runners, 8f, random), seed))];

        Assert.Multiple(() =>
        {
            Assert.That(races.Select(race => race.fault), Is.All.Empty);
            Assert.That(races.Average(race => race.winner.time), Is.EqualTo(winnerTime).Within(3));
            Assert.That(races.Average(race => race.runners[^1].time - race.winner.time), Is.InRange(1, 12));
            Assert.That(races.Average(race => race.overlapShare), Is.LessThan(0.06));
            Assert.That(races.Select(race => race.largestSlant), Is.All.LessThan(1));
            Assert.That(races.SelectMany(race => race.runners).Select(runner => runner.length + stagger(runner)),
                Is.All.EqualTo(GameHelper.getRealTrackLength(length)).Within(2.5), "counted metres at the goal line");
        });
    }

    [Test]
    public void theFrameRateDecidesNothing()
    {
        RaceSceneData field() => EvenField.create(eTrackLength.TL_1000, 8, 8f, new RandomSource(7), playerIs(3));

        float[] slow = times(m_simulator.run(field(), 7, null, 1f / 30f));
        float[] fast = times(m_simulator.run(field(), 7, null, 1f / 144f));

        Assert.That(fast, Is.EqualTo(slow));
    }

    [Test]
    public void whoTapsAndGallopsIsMuchFaster()
    {
        float time(int seed, RaceTapper player) => m_simulator.run(
            EvenField.create(eTrackLength.TL_1000, 8, 0f, new RandomSource(seed), playerIs(4)), seed, player).mine!.time;

        double gain = Enumerable.Range(0, 4).Average(seed => time(seed, RaceTapper.none()) - time(seed, RaceTapper.good()));

        Assert.That(gain, Is.InRange(1.5, 8));
    }

    /// <summary>The place of the tap moves ahead with the horse, and must not sweep over it on the way.</summary>
    [Test]
    public void aWatchedHorseTapsOnceAtEachMark()
    {
        var taps = new TapCounter();
        RaceSceneData data = EvenField.create(eTrackLength.TL_1200, 6, 8f, new RandomSource(5), playerIs(2));
        data.controlMode = eGameWatchType.Auto;

        m_simulator.run(data, 5, taps);

        Assert.That(taps.count, Is.EqualTo(5));
    }

    // Seconds over 2000 m that 20 points are worth at least. Endurance shows only over a long way, and least.
    [Test, Category("Slow")]
    [TestCase(eTraining.Speed, 1.5f)]
    [TestCase(eTraining.Accel, 1.5f)]
    [TestCase(eTraining.Balance, 0.5f)]
    [TestCase(eTraining.Gallop, 0.4f)]
    [TestCase(eTraining.Endurance, 0.1f)]
    public void everyAbilityHelps(eTraining ability, float least)
    {
        float time(int seed, float more) => m_simulator.run(
            EvenField.create(eTrackLength.TL_2000, 4, 0f, new RandomSource(seed), (number, horse) =>
            {
                if (number == 2)
                    horse.aiHorse.stat += only(ability, more);
            }), seed).runners.Single(runner => runner.horseNumber == 2).time;

        Assert.That(Enumerable.Range(0, 60).Average(seed => time(seed, 0f) - time(seed, 20f)), Is.GreaterThan(least));
    }

    [Test, Category("Slow")]
    public void noStallDecides()
    {
        const int Races = 480;
        var random = new RandomSource(12);
        int[] wins = new int[12];
        for (int seed = 0; seed < Races; seed++)
            wins[m_simulator.run(EvenField.create(eTrackLength.TL_1200, 12, 8f, random), seed).winner.horseNumber - 1]++;

        Assert.That(wins, Is.All.InRange(Races / 12 * 0.4, Races / 12 * 1.6));
    }

    [Test, Category("Slow")]
    public void theRoadCanBeWonButNotAtOnce()
    {
        var races = GameTableHelper.instance.getRowList<RaceRow>(eTable.Race)
            .Where(row => row.raceType == (int)eRaceMode.Normal && row.tourNameNum % 2 == 1 && RoadPlayer.findGoal(row) is not null);

        double tries(RaceRow row) =>
            Enumerable.Range(0, 8).Average(seed => RoadPlayer.play(m_simulator, row, RoadPlayer.findGoal(row)!.Value, seed).tries);

        // Few players a race: the bounds leave room for their luck.
        Assert.That(races.ToDictionary(row => row.id, tries).Where(race => race.Value > 6), Is.Empty);
    }

    private static RaceHorseStat only(eTraining ability, float value) => ability switch
    {
        eTraining.Speed => new RaceHorseStat { speed = value },
        eTraining.Accel => new RaceHorseStat { acceleration = value },
        eTraining.Balance => new RaceHorseStat { balance = value },
        eTraining.Gallop => new RaceHorseStat { gallop = value },
        _ => new RaceHorseStat { endurance = value },
    };

    private static Action<int, RaceSceneData.AiHorseData> playerIs(int stall) => (number, horse) => horse.isMyHorse = number == stall;

    private static float[] times(RaceReport report) => [.. report.runners.Select(runner => runner.time)];

    private static float stagger(RaceReport.Runner runner) => (runner.horseNumber - 1) * 1.2f;

    private sealed class TapCounter : UIScene, IRaceHud
    {
        public int count { get; private set; }

        public void setDicisionBar(eRaceTabRegion region) => count++;
    }
}
