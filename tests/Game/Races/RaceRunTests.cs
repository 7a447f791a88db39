using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Simulation;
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

        Assert.That(taps.count, Is.EqualTo(9));
    }

    /// <summary>Strength runs out once, sooner in a tired horse, and costs it speed.</summary>
    [Test]
    public void aTiredRunnerIsSpentSoonerAndSlowsDown()
    {
        StrengthWatch fresh = ride(100f), tired = ride(20f);

        Assert.That(fresh.spentAt, Is.EqualTo(-1), "it lasts to the goal");
        Assert.That((tired.notices, tired.strength[^1] <= 0f), Is.EqualTo((1, true)));
        Assert.That(tired.strength, Is.Ordered.Descending);
        float loss = tired.speeds[tired.spentAt + 2] / tired.speeds[tired.spentAt - 2];
        Assert.That(loss, Is.EqualTo(GameSettings.instance.race.statminaSpeedDown).Within(0.02f));

        StrengthWatch ride(float condition)
        {
            var watch = new StrengthWatch();
            m_simulator.run(EvenField.create(eTrackLength.TL_1200, 4, 0f, new RandomSource(6), (number, horse) =>
            {
                horse.isMyHorse = number == 2;
                if (horse.isMyHorse)
                    horse.aiHorse.stat.condition = condition;
            }), 6, watch);
            return watch;
        }
    }

    private static Action<int, RaceSceneData.AiHorseData> playerIs(int stall) => (number, horse) => horse.isMyHorse = number == stall;

    private static float[] times(RaceReport report) => [.. report.runners.Select(runner => runner.time)];

    private static float stagger(RaceReport.Runner runner) => (runner.horseNumber - 1) * 1.2f;

    private sealed class TapCounter : UIScene, IRaceHud
    {
        public int count { get; private set; }

        public void setDicisionBar(eRaceTabRegion region) => count++;
    }

    /// <summary>Looks at the player's horse in each frame.</summary>
    private sealed class StrengthWatch : UIScene, IRaceHud
    {
        public List<float> strength { get; } = [];

        public List<float> speeds { get; } = [];

        public int notices { get; private set; }

        public int spentAt { get; private set; } = -1;

        public void setStamina(int horseNumber)
        {
            if (horseNumber != RaceHorseHelper.instance.getMyHorse()!.horseNumber)
                return;

            notices++;
            spentAt = speeds.Count;
        }

        public void setCurStaminaValue(float stamina) => strength.Add(stamina);

        public void setSpeedText() => speeds.Add(RaceHorseHelper.instance.getMyHorse()!.getTotalSpeed());
    }
}
