/*
 * Runs whole races in a simulated world and checks what follows the finish: the replay, the photo
 * and the final ranking. Each test calls start, which adds a RaceHorseHelper and a scene that
 * opens in the Run case to m_world, then moves time on in small steps and reads the scene's state
 * and the runners. The world is built before each test and disposed after it. Tables, templates
 * and RandomSource.Current are set statically in open, so they are in place before start builds a
 * race.
 */
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>From the deciding runner at the goal to the end of the replay.</summary>
public class RaceFinishTests
{
    private const int Runners = 8;

    private World m_world = null!;

    [SetUp]
    public void open()
    {
        ShippedTables.load();
        Templates.Register(typeof(RaceScene).Assembly);
        // A fixed seed gives each test the same draws on every run; the field of runners has its
        // own source, seeded in start.
        RandomSource.Current = new RandomSource(4);
        m_world = new World();
        m_world.Add(new SceneObject("Services") { Components = [new GameResourceHelper(), new GameMsgHelper(), new CoroutineHelper()] });
    }

    [TearDown]
    public void close() => m_world.Dispose();

    [TestCase(eGameWatchType.Manual)]
    [TestCase(eGameWatchType.Auto)]
    public void theFinishIsShownAgainAndEverybodyGetsOnePlace(eGameWatchType controlMode)
    {
        RaceScene scene = start(controlMode);
        RaceHorseHelper race = RaceHorseHelper.instance;

        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Finish, 100f), "finish");
        // A watched race is decided when one flash has been counted, a ridden one when the
        // player's own horse has reached the goal.
        bool isDecided = controlMode == eGameWatchType.Auto
            ? race.flashCount == 1
            : race.getMyHorse()!.trackPosition == RaceHorse.eTrackPosition.Goal;
        Assert.That(isDecided);

        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Replay, 10f), "replay");
        float before = race.getMyHorse()!.position.X;
        Assert.That(before, Is.LessThan(race.stadium.findEndPosition().Transform.Position.X), "back before the line");
        run(0.5f);
        // Half a second at a tenth of the speed: 0.3 to 1.5 m here means 6 to 30 m/s at full
        // speed.
        Assert.That(race.getMyHorse()!.position.X - before, Is.InRange(0.3f, 1.5f), "a tenth of the speed");

        // These seconds count the steps given to the world, so they run on even while the time
        // scale is zero.
        run(12f);
        var ranking = race.getFinalRanking();
        Assert.That(ranking.Select(entry => entry.horseNumber), Is.EquivalentTo(Enumerable.Range(1, Runners)));
        Assert.That(ranking.Select(entry => entry.raceTime), Is.Ordered);
        Assert.That(ranking[^1].raceTime - ranking[0].raceTime, Is.LessThan(10f));
        Assert.That(m_world.Time.Scale, Is.EqualTo(1f), "the photos let time go on");
    }

    /// <summary>Whatever the screen: pictures between two steps of the race must not show where the runners were before.</summary>
    [TestCase(50f)]
    [TestCase(144f)]
    public void theReplayStopsWhenARunnerIsOnTheLine(float picturesPerSecond)
    {
        RaceScene scene = start(eGameWatchType.Manual);
        RaceHorseHelper race = RaceHorseHelper.instance;
        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Finish, 100f), "finish");
        var stops = new List<float>();
        for (float time = 0f; time < 12f; time += 1f / picturesPerSecond)
        {
            // The scale is read before and after the step, so a stop is noted once, at the step
            // where time halts, and not again while it stays halted.
            bool wasRunning = m_world.Time.Scale > 0f;
            m_world.Step(1f / picturesPerSecond);
            if (wasRunning && m_world.Time.Scale == 0f)
                stops.Add(race.getHorses().Min(horse => MathF.Abs(race.stadium.findWayBeyondGoal(horse.getGoalDummyPosition()))));
        }

        // Is.All passes on an empty list, so a replay that never stops has to be caught here.
        Assert.That(stops, Is.Not.Empty);
        Assert.That(stops, Is.All.LessThan(0.2f), "metres from the line");
    }

    /// <summary>Who watches has seen the end of the run from the goal already; that view must not cut off the replay.</summary>
    [TestCase(0f)]
    [TestCase(30f)]
    public void theReplayOfAWatchedRaceIsSeenWhole(float strength)
    {
        RaceScene scene = start(eGameWatchType.Auto, strength);
        // The scene opens in the Run case, so the count-down has to be asked for.
        RaceHorseHelper.instance.beginCountDownCase();
        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Replay, 110f), "replay");

        float begin = (float)m_world.Time.UnscaledElapsed;
        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.ScreenShot, 30f), "photo");

        // Measured on the unscaled clock, because the replay slows the time scale and the photos
        // stop it.
        Assert.That(m_world.Time.UnscaledElapsed - begin, Is.GreaterThan(8.4));
    }

    [TestCase(eGameWatchType.Manual)]
    [TestCase(eGameWatchType.Auto)]
    public void whoSkipsTheReplayGetsThePhotoBehindTheLine(eGameWatchType controlMode)
    {
        // The lag leaves runners 6 to 8 well behind the others when the replay is skipped.
        RaceScene scene = start(controlMode, lag: 10f);
        RaceHorseHelper race = RaceHorseHelper.instance;
        race.beginCountDownCase();
        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Replay, 110f), "replay");
        run(0.5f);

        race.skipReplay();
        // A second skip must change nothing: the photo still comes in time and each runner still
        // has one place.
        race.skipReplay();

        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.ScreenShot, 2.5f), "photo");
        // Half a second into the replay the horse was still about the line, so skipping has to
        // bring it on to the place of the photo.
        Assert.That(race.stadium.findWayBeyondGoal(race.getMyHorse()!.position), Is.InRange(20f, 40f), "metres");
        Assert.That(race.getFinalRanking().Select(static entry => entry.horseNumber), Is.EquivalentTo(Enumerable.Range(1, Runners)));
        // Stricter than an ordered list, which would let two runners share a time.
        Assert.That(race.getFinalRanking().Select(static entry => entry.raceTime), Is.Unique);
    }

    /// <summary>It comes into the last stretch when the others are in, just before the finish is shown again.</summary>
    [Test]
    public void aWatchedRaceEndsWhateverTheLastOneDoes()
    {
        RaceScene scene = start(eGameWatchType.Auto);
        RaceHorseHelper race = RaceHorseHelper.instance;
        race.beginCountDownCase();
        RaceHorse last = race.getHorseByHorseNumber(1)!;
        Assert.That(runUntil(() =>
        {
            // runUntil asks this before each step, so runner 1 falls again and again until the
            // first flash. With the player's horse at 1000, it falls as soon as it is past 760.
            // After the flash it is left to run.
            if (race.flashCount == 0 && last.absRaceLength > race.getMyHorse()!.absRaceLength - 240f)
                last.fall();
            return scene.getCurState() == (int)eRaceCase.Replay;
        }, 110f), "replay");
        Assert.That(last.absRaceLength, Is.InRange(800f, 900f));

        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.ScreenShot, 30f), "photo");
    }

    [Test]
    public void aRaceCanBeRunAgainFromTheStalls()
    {
        RaceScene scene = start(eGameWatchType.Auto);
        RaceHorseHelper race = RaceHorseHelper.instance;
        run(20f);

        race.restart();
        // Read without a step in between, so restart itself must have put the runners back.
        Assert.That(race.getHorses().Select(static horse => horse.absRaceLength), Is.All.Zero);
        race.beginRunCase();

        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Finish, 90f), "finish");
        // The 20 seconds run before the restart must not count: a clock that kept them would show
        // at least 78.
        Assert.That(race.raceTime, Is.InRange(58f, 70f));
    }

    /// <summary>Rare as it is: who stumbles runs on, and comes in.</summary>
    [Test]
    public void whoFallsGetsUpAndFinishes()
    {
        RaceScene scene = start(eGameWatchType.Manual);
        RaceHorse mine = RaceHorseHelper.instance.getMyHorse()!;
        run(15f);

        mine.fall();
        // The fall is checked in two stages: nearly no speed after 2.2 seconds, and over 12 again
        // 8 seconds later.
        run(2.2f);
        Assert.That(mine.getTotalSpeed(), Is.LessThan(1f), "lies still");
        run(8f);
        Assert.That(mine.getTotalSpeed(), Is.GreaterThan(12f), "runs again");
        Assert.That(runUntil(() => scene.getCurState() == (int)eRaceCase.Finish, 80f), "finish");
    }

    /// <param name="controlMode">Whether the player rides.</param>
    /// <param name="strength">Of all runners.</param>
    /// <param name="lag">Points of speed by which the last three come in later.</param>
    private RunningScene start(eGameWatchType controlMode, float strength = 0f, float lag = 0f)
    {
        RaceSceneData data = EvenField.create(eTrackLength.TL_1000, Runners, 8f, new RandomSource(9),
            (number, horse) =>
            {
                horse.isMyHorse = number == 5;
                // Only runners 6 to 8 are slowed, more with each number. With no strength and no
                // lag they lose 24, 28 and 32 points; with a lag of 10 they lose 34, 38 and 42.
                horse.aiHorse.stat.speed += strength - (number > 5 ? lag + (4f * number) : 0f);
            });
        data.controlMode = controlMode;
        var scene = new RunningScene { m_data = data };
        m_world.Add(new SceneObject("Scene") { Components = [new RaceHorseHelper { m_isDontDestroyOnLoad = false }, scene] });
        // Callers read RaceHorseHelper.instance and its runners right after this, so the world is
        // stepped once, by zero seconds, which uses up no race time.
        m_world.Step(0f);
        return scene;
    }

    /// <summary>
    /// Steps the world by 0.02 seconds until isDone holds or the seconds are used up. The condition
    /// is asked before each step and once more at the end, so success on the last step counts, and
    /// a condition with side effects runs them each time.
    /// </summary>
    private bool runUntil(Func<bool> isDone, float seconds)
    {
        for (float time = 0f; time < seconds && !isDone(); time += 0.02f)
            m_world.Step(0.02f);
        return isDone();
    }

    /// <summary>
    /// The condition never holds, so the full time is stepped: half a second is about 25 steps.
    /// </summary>
    private void run(float seconds) => runUntil(() => false, seconds);

    private sealed class RunningScene : RaceScene
    {
        protected override eRaceCase firstCase => eRaceCase.Run;
    }
}
