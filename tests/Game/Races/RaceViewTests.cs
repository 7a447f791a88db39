/*
 * Runs a small race world and measures how far a horse moves in each frame. Coarse steps of 0.1
 * seconds first bring the field up to speed, then one second is played at the tested frame rate.
 * The distances must be nearly equal and add up to the horse's own speed.
 */
using Engine.Maths;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class RaceViewTests
{
    [TestCase(60f)]
    [TestCase(144f)]
    public void runnersGlideHoweverFramesAndStepsFall(float framesPerSecond)
    {
        Templates.Register(typeof(RaceScene).Assembly);
        GameTableHelper.instance.initialize(GameTables.all);
        RandomSource.Current = new RandomSource(8);
        using var world = new World();
        world.Add(new SceneObject("Services") { Components = [new GameResourceHelper(), new GameMsgHelper()] });
        world.Add(new SceneObject("Scene")
        {
            Components =
            [
                new RaceHorseHelper { m_isDontDestroyOnLoad = false },
                new OpenedRace { m_data = EvenField.create(eTrackLength.TL_1200, 8, 8f, new RandomSource(4)) },
            ],
        });
        for (float time = 0f; time < 6f; time += 0.1f)
            world.Step(0.1f);

        RaceHorse horse = RaceHorseHelper.instance.getHorses()[0];
        var ways = new List<float>();
        float last = horse.Transform.Position.X;
        for (int frame = 0; frame < framesPerSecond; frame++)
        {
            world.Step(1f / framesPerSecond);
            // X falls as the horse runs here, so the old place minus the new one is positive.
            ways.Add(last - horse.Transform.Position.X);
            last = horse.Transform.Position.X;
        }

        // The first frames still come from the long ones before.
        var seen = ways.Skip(5).ToList();
        // A frame without movement makes the smallest distance zero, and the quotient leaves the
        // range.
        Assert.That(seen.Max() / seen.Min(), Is.InRange(1f, 1.25f), "no frame stands still and none leaps");
        Assert.That(seen.Average() * framesPerSecond, Is.EqualTo(horse.getTotalSpeed()).Within(1f));
    }

    private sealed class OpenedRace : RaceScene
    {
        /// <summary>
        /// Starts in the running phase, so neither an opening nor a countdown uses up the measured
        /// time.
        /// </summary>
        protected override eRaceCase firstCase => eRaceCase.Run;

        protected override void dress()
        {
        }
    }
}
