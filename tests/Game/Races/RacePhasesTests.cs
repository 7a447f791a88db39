/*
 * Steps a world by hand through a race of eight horses and checks the order of its phases, the
 * final ranking, the roll of the camera and the time scale. The test fills s_data before it loads
 * the scene, and names there the interface scene whose source builds the Hud. The Hud runs inside
 * the world and answers through the static s_phases, where it notes each change of phase. It also
 * posts the messages that lead from the countdown to the run and from the photo to the result.
 */
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering;
using Engine.Resources;
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Simulation;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A whole race in its own scene, from the opening to the result, with an interface that only does what must be done.</summary>
public class RacePhasesTests
{
    private static readonly List<int> s_phases = [];
    private static RaceSceneData s_data = new();

    [TestCase(eGameWatchType.Manual, eTrackLength.TL_1000, 1)]
    [TestCase(eGameWatchType.Auto, eTrackLength.TL_1400, 3)]
    public void everyPhaseComesOnceAndInOrder(eGameWatchType control, eTrackLength length, int stadium)
    {
        // The list is static and outlives a test case. A Result left from the case before would
        // end the loop below before its first step.
        s_phases.Clear();
        Templates.Register(typeof(RaceScene).Assembly);
        Templates.Register(typeof(RacePhasesTests).Assembly);
        GameTableHelper.instance.initialize(GameTables.all);
        RandomSource.Current = new RandomSource(3);
        s_data = EvenField.create(length, 8, 8f, new RandomSource(2), static (number, horse) => horse.isMyHorse = number == 5);
        s_data.controlMode = control;
        s_data.sceneName = $"Race_0{stadium}";
        s_data.sceneName_Add = "Test/WholeRace_UI";

        using var world = new World();
        World.KeepOnSceneChange(world.Add(new SceneObject("Services")
        {
            Components = [new GameResourceHelper(), new GameMsgHelper(), new CoroutineHelper(), new GameCutSceneHelper(), new SceneHelper()],
        }));
        SceneHelper.instance.loadAdditive(s_data);
        float roll = 0f;
        // 9000 steps of a thirtieth of a second are 300 seconds. A race that hangs ends here, and
        // the comparison of the phases fails.
        for (int frame = 0; frame < 9000 && !s_phases.Contains((int)eRaceCase.Result); frame++)
        {
            world.Step(1f / 30f);
            // Right.Y is the sine of the angle between the camera's right axis and the horizontal,
            // so 0.1 means about 5.7 degrees. The largest value of the race is kept.
            if (Camera.Main is { } camera)
                roll = MathF.Max(roll, float.RadiansToDegrees(MathF.Abs(MathF.Asin(camera.Transform.Right.Y))));
        }

        world.Step(1f / 30f);

        Assert.That(s_phases, Is.EqualTo(Enumerable.Range(0, 8)));
        var places = RaceHorseHelper.instance.getFinalRanking();
        Assert.That(places.Select(static place => place.horseNumber), Is.EquivalentTo(Enumerable.Range(1, 8)));
        Assert.That(places.Select(static place => place.raceTime), Is.Ordered);
        Assert.That(roll, Is.LessThan(8f), "the horizon stays level");
        Assert.That(Camera.Main, Is.Not.Null);
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f), "the photo moments let time go on");
    }

    [SceneSource("Test/WholeRace_UI")]
    private static IEnumerable<SceneObject> buildInterface() => [new SceneObject("Race_UI") { Components = [new Hud()] }];

    private sealed class Hud : UIScene, IRaceHud
    {
        public override void update()
        {
            int phase = WorldScene.instance()!.getCurState();
            // A phase that lasts many frames is noted once, but a fall back to an earlier one adds
            // a further entry and breaks the expected 0 to 7.
            if (phase >= 0 && (s_phases.Count == 0 || s_phases[^1] != phase))
                s_phases.Add(phase);
            // What comes too late must not throw the race back; what comes twice must not end it twice.
            if (phase == (int)eRaceCase.Run)
                goOn(eRaceCase.Ready);
            if (phase == (int)eRaceCase.ScreenShot)
                goOn(eRaceCase.Result);
        }

        public void beginCountDownCase(int raceId) => After(0.5f, static () => goOn(eRaceCase.Run));

        private static void goOn(eRaceCase phase) => GameMsgHelper.post(new SetWorldSceneCaseMsg((int)phase));
    }
}
