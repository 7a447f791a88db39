/*
 * Loads small scenes over and over through the real scene loader and checks that nothing stays
 * behind: no objects, coroutines, looping effects, loading screen or blocked back key. start puts
 * the services into a new host. load and restartFromTheFirstFrame each run a SceneLoader behind a
 * loading screen, and settle then waits and checks the end state. The scenes come from the
 * builders at the bottom, which are registered once by their attributes.
 */
using System.Collections;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SceneRoundsTests
{
    private const string LoadingScreen = "Test/LoadingScreen";

    private HeadlessHost m_host = null!;
    private SampleSounds m_sounds = null!;
    private BackKey m_back = null!;

    [OneTimeSetUp]
    public void register() => Templates.Register(typeof(SceneRoundsTests).Assembly);

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        var home = new SceneObject("Services");
        home.AddComponent<CoroutineHelper>();
        home.AddComponent<SceneHelper>();
        home.AddComponent<VibrationHelper>();
        m_back = home.AddComponent<BackKey>();
        m_sounds = SampleSounds.addTo(home);
        m_host.World.Add(home);
        SceneHelper.instance.initialize();
    }

    [TearDown]
    public void end() => m_host.Dispose();

    [Test]
    public void twentyRoundsLeaveNothingBehind()
    {
        m_sounds.playBgm(eBgmId.Farm_01);
        // The first visit comes before the counting, so that the starting numbers already include
        // one loaded farm and can be compared with the farm of the last round.
        visitFarm();
        (int objects, int routines) = (m_host.World.ObjectCount, m_host.World.RoutineCount);

        for (int round = 0; round < 20; round++)
        {
            m_sounds.play(SampleSounds.Neigh, isLoop: true);
            // The count of pauses is cleared before the matching resume, so the resume finds
            // nothing to undo. The load that follows must still work.
            TimeHelper.pause();
            TimeHelper.clearPauseReferenceCount();
            TimeHelper.resume();
            load("Test/Race_01", "Test/Race_UI");
            Assert.That(SceneHelper.instance.sceneStatus, Is.EqualTo(eSceneStatus.Race));
            Assert.That(m_sounds.isPlaying(SampleSounds.Neigh), Is.False, "effects end with their scene");

            if (round == 10)
                restartFromTheFirstFrame();
            visitFarm();
        }

        Assert.That(m_host.World.ObjectCount, Is.EqualTo(objects));
        // Each SampleWorld starts an endless coroutine on the lasting CoroutineHelper. One that
        // outlived its scene would raise this number with every load.
        Assert.That(m_host.World.RoutineCount, Is.EqualTo(routines));
        Assert.That(m_sounds.m_bgm.IsPlaying, "music plays on");
        Assert.That(SceneHelper.instance.beforeStatus, Is.EqualTo(eSceneStatus.Race));
    }

    /// <summary>A lesson, a box or the last picture of a race may have stopped time in the scene that is left.</summary>
    [Test]
    public void theNextSceneComesAndMovesThoughTimeStoodStill()
    {
        visitFarm();
        // The loading has to get through its fades while game time stands still, and must set the
        // scale back to 1.
        TimeHelper.setTimeScale(0f);
        load("Test/Race_01", "Test/Race_UI");
        Assert.That(SceneHelper.instance.sceneStatus, Is.EqualTo(eSceneStatus.Race));
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
    }

    [Test]
    public void progressEndsWithOneAndThenTheCallback()
    {
        var reports = new List<float>();
        // The callback adds 100 to the same list as the progress values, so the list shows the
        // order: it must end with 1 and then 100, with 1 reported a single time.
        SceneHelper.instance.asyncLoadAdditive(
            new SceneLoadData { sceneName = "Test/Farm", sceneName_Add = "Test/Farm_UI", callback = () => reports.Add(100f) }, reports.Add);
        Assert.That(SceneHelper.instance.isLoaded, Is.False);

        m_host.Run(3);

        Assert.That(reports, Is.Ordered);
        Assert.That(reports[^2..], Is.EqualTo(new[] { 1f, 100f }));
        Assert.That(reports.Count(value => value is 1f), Is.EqualTo(1));
        Assert.That(SceneHelper.instance.isLoaded);
    }

    [Test]
    public void aLoadMayStartInsideTheLastCallOfARamp()
    {
        visitFarm();
        // The load starts from inside the ramp's own last step, while its coroutine is still
        // running. It must neither be lost nor break the ramp.
        CoroutineHelper.changeValue(0f, 1f, 10f, (_, isEnd) =>
        {
            if (isEnd)
                SceneHelper.instance.asyncLoad("Test/Restart");
        });
        m_host.Run(2);
        // No loading screen is shown on this way, so Restarting stays and doesn't load the next
        // scene.
        Assert.That(WorldScene.instance<Restarting>(), Is.Not.Null);
    }

    [Test]
    public void anUnknownSceneLeavesThePlayerWhereHeIs()
    {
        visitFarm();
        WorldScene farm = WorldScene.instance()!;
        // No builder has this name. The farm must remain the same object, and the checks in settle
        // also require that the loading screen goes and the back key works.
        load("Nowhere", "Test/Farm_UI");
        Assert.That(WorldScene.instance(), Is.SameAs(farm));
    }

    private void visitFarm() => load("Test/Farm", "Test/Farm_UI");

    private void load(string world, string ui)
    {
        var loader = new SceneLoader();
        loader.add(new SceneLoaderAsyncLoadSceneItemAdditive("load scene", new SceneLoadData { sceneName = world, sceneName_Add = ui }));
        loader.run(UISceneLoader.create(LoadingScreen));
        m_host.Frame();
        // Proves that the loading screen was really up, without which the checks in settle would
        // mean little.
        Assert.That(UISceneLoader.IsLoading);
        settle();
    }

    /// <summary>The scene that is loaded here loads the next one as soon as it starts, while its own loading screen fades.</summary>
    private void restartFromTheFirstFrame()
    {
        var loader = new SceneLoader();
        loader.add(new SceneLoaderAsyncLoadSceneItem("load scene", new SceneLoadData { sceneName = "Test/Restart" }));
        loader.run(UISceneLoader.create(LoadingScreen));
        settle();
        // Restarting has already been replaced by the scene it asked for, so two loads have passed
        // behind the screens.
        Assert.That(WorldScene.instance<Restarting>(), Is.Null);
    }

    private void settle()
    {
        m_host.Run(4);
        Assert.That(UISceneLoader.IsLoading, Is.False, "no loading screen is left");
        Assert.That(m_back.isBlock, Is.False, "the back key answers");
    }

    [Template(LoadingScreen)]
    private static SceneObject buildLoadingScreen()
    {
        var screen = new SceneObject("LoadingScreen");
        // Keeps the screen alive while the scene under it is exchanged; it has to remove itself
        // after fading out.
        screen.AddComponent<DontDestroyObject>();
        screen.Add(new UISceneLoader { m_canvasGroup = screen.AddComponent<CanvasGroup>(), m_fadeInSpeed = 4f, m_fadeOutSpeed = 4f });
        return screen;
    }

    [SceneSource("Test/Farm")]
    [SceneSource("Test/Race_01")]
    [SceneSource("Test/Start")]
    private static IEnumerable<SceneObject> buildWorld()
    {
        var root = new SceneObject("World");
        root.AddComponent<SampleWorld>();
        yield return root;
        // A second root beside the world, so that leaving a scene must clear more than the object
        // with the WorldScene. A forgotten one would show in ObjectCount.
        yield return new SceneObject("Trees");
    }

    [SceneSource("Test/Restart")]
    private static IEnumerable<SceneObject> buildRestart()
    {
        var root = new SceneObject("Restart");
        root.AddComponent<Restarting>();
        yield return root;
    }

    [SceneSource("Test/Farm_UI")]
    [SceneSource("Test/Race_UI")]
    private static IEnumerable<SceneObject> buildInterface()
    {
        var root = new SceneObject("UI");
        var block = new SceneObject("Block");
        block.SetParent(root);
        root.Add(new SampleUI { m_block = block });
        yield return root;
    }

    private sealed class SampleWorld : WorldScene
    {
        public override void initialize() => CoroutineHelper.instance.StartRoutine(coForever());

        private static IEnumerator coForever()
        {
            while (true)
                yield return null;
        }
    }

    private sealed class SampleUI : UIScene;

    private sealed class Restarting : WorldScene
    {
        public override void initialize()
        {
            // True when the scene was loaded behind a loading screen, and then the next load
            // begins within this one. Without a screen the scene simply stays.
            if (UISceneLoader.IsLoading)
                SceneHelper.instance.asyncLoad("Test/Start");
        }
    }

    private sealed class BackKey : Component, IBackKeyHandler
    {
        /// <summary>
        /// Starts blocked, so the check in settle passes only if the loading has released it.
        /// </summary>
        public bool isBlock { get; set; } = true;
    }
}
