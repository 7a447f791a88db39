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
            Assert.That(races.SelectMany(race => race.runners).Select(runner => runner.length),
                Is.All.EqualTo(GameHelper.getRealTrackLength(length)).Within(2.5), "counted metres at the goal line");
        });
    }

    /// <summary>
    /// The outer stalls stand up to 13 m ahead of the first one, and still the board is right on the way and comes true at the
    /// goal. Two cross the line in one step in the first and the last of these races.
    /// </summary>
    [TestCase(eTrackLength.TL_1200, 8)]
    [TestCase(eTrackLength.TL_1400, 1)]
    [TestCase(eTrackLength.TL_2000, 10)]
    public void theOrderShownIsTheOneOnTheTrackAndOfTheResult(eTrackLength length, int seed)
    {
        var watch = new OrderWatch();

        RaceReport report = m_simulator.run(EvenField.create(length, 12, 8f, new RandomSource(seed)), seed, watch);

        Assert.That(watch.turnedRound, Is.LessThan(0.3f), "metres by which somebody is ahead of who stands above him");
        Assert.That(report.runners.Select(runner => watch.lastShown[runner.horseNumber]), Is.Ordered, "the last place shown, in the order of the finish");
    }

    /// <summary>Behind a turn, where all run at the rail; before the next one they are back there, or it would be a longer way.</summary>
    [Test]
    public void theFieldFansOutOnTheStraights()
    {
        var watch = new LaneWatch();

        m_simulator.run(EvenField.create(eTrackLength.TL_2000, 12, 8f, new RandomSource(5)), 5, watch);

        Assert.That(watch.beforeTurn.Values, Has.Count.EqualTo(12).And.All.LessThan(4f), "metres from the rail");
        Assert.That(watch.beforeGoal.Values.Max() - watch.beforeGoal.Values.Min(), Is.GreaterThan(4.5f), "metres from the innermost to the outermost");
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

    private sealed class TapCounter : UIScene, IRaceHud
    {
        public int count { get; private set; }

        public void setDicisionBar(eRaceTabRegion region) => count++;
    }

    /// <summary>Compares the board with the home straight.</summary>
    private sealed class OrderWatch : UIScene, IRaceHud
    {
        public float turnedRound { get; private set; }

        /// <summary>By the number of the horse: its place just before it came in.</summary>
        public Dictionary<int, int> lastShown { get; } = [];

        public void setSpeedText()
        {
            float ahead = float.PositiveInfinity;
            int place = 0;
            foreach (RaceRanking.RacingRanking entry in RaceHorseHelper.instance.getRacingRanking())
            {
                place++;
                RaceHorse horse = RaceHorseHelper.instance.getHorseByHorseNumber(entry.horseNumber)!;
                if (horse.trackPosition == RaceHorse.eTrackPosition.Goal)
                    continue;

                lastShown[entry.horseNumber] = place;
                if (horse.trackSection != eTrackSection.G1)
                    continue;

                turnedRound = Math.Max(turnedRound, horse.position.X - ahead);
                ahead = horse.position.X;
            }
        }
    }

    /// <summary>Metres from the inner rail, by the number of the horse: at the end of the back straight, and 200 m before the goal.</summary>
    private sealed class LaneWatch : UIScene, IRaceHud
    {
        public Dictionary<int, float> beforeTurn { get; } = [];

        public Dictionary<int, float> beforeGoal { get; } = [];

        public void setSpeedText()
        {
            foreach (RaceHorse horse in RaceHorseHelper.instance.getHorses())
            {
                float lane = MathF.Abs(horse.position.Z) - CourseShape.InnerRail;
                if (horse.forward.X < -0.99f)
                    beforeTurn[horse.horseNumber] = lane;
                else if (horse.isOnHomeStraight && horse.courseLength < 1800f)
                    beforeGoal[horse.horseNumber] = lane;
            }
        }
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
