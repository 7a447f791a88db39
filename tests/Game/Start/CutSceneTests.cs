/*
 * Plays cut scenes in a running host and counts how often their follow-up is called, whether they
 * end by themselves, are skipped or are broken off. start sets up a GameCutSceneHelper and a
 * single horse; request builds scene data whose OnFinished raises m_finished, which the tests
 * compare after letting the host run. The last test leaves the helper out and plays a timeline of
 * its own, to check how an actor finds its way over a navigation grid.
 */
using System.Numerics;
using Engine.Navigation;
using Engine.Objects;
using Engine.Timeline;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Scenery;

namespace Fernhoof.Tests;

/// <summary>The race begins, or a new horse's window opens, when a scene is over: exactly once, whatever happens to it.</summary>
public class CutSceneTests : InterfaceFixture
{
    private GameCutSceneHelper m_cutScenes = null!;
    /// <summary>
    /// Calls of OnFinished since the last reset; a test that plays several scenes in turn has to
    /// set it back itself.
    /// </summary>
    private int m_finished;

    [SetUp]
    public void start()
    {
        var owner = new SceneObject("CutScenes");
        m_cutScenes = owner.AddComponent<GameCutSceneHelper>();
        Host.World.Add(owner);
        m_finished = 0;
        // The items are shared between tests, so they are cleared first. With "mare" as the only
        // one, any other uuid stands for something that no longer exists.
        ItemHelper.instance.Dispose();
        ItemHelper.instance.add(new LocalMyHorse { uuid = "mare", id = 4011, parentsType = (int)eItem.Horse });
    }

    [TestCase(eCutScene.Cut_CreateHorse, "mare")]
    [TestCase(eCutScene.Cut_CreateFoal, "mare")]
    [TestCase(eCutScene.Cut_TrainDone, "a horse that was sold")]
    [TestCase(eCutScene.Cut_UpgradeBuilding, "a house that is gone")]
    [TestCase((eCutScene)99, "mare")]
    public void whatFollowsAFarmSceneHappensOnce(eCutScene cutScene, string uuid)
    {
        // 100 is cut to 12 seconds and means that the scene may end before the skip; 0 skips
        // before a single frame has run; the others fall into the scene.
        foreach (float skippedAfter in (float[])[100f, 0f, 0.1f, 3f])
        {
            m_finished = 0;
            m_cutScenes.CreateCutSceneLobby(request(cutScene, uuid));
            Host.Run(Math.Min(skippedAfter, 12f));
            m_cutScenes.setSkip();
            // The second skip, and the 12 seconds after it, must not call OnFinished again.
            m_cutScenes.setSkip();
            Host.Run(12f);
            Assert.That(m_finished, Is.EqualTo(1), $"skipped after {skippedAfter} seconds");

            // The scene has to be removed before the next round, which otherwise would start while
            // it is still there.
            m_cutScenes.deleteCutSceneManually(eProfileMode.FarmHorse);
            Host.Run(0.1f);
            Assert.That(m_cutScenes.isPlayingCutScene(), Is.False);
        }
    }

    [Test]
    public void sceneAfterSceneLeadsToTheRace()
    {
        var before = request(eCutScene.Cut_Before, "");
        // Replaces the counting callback, so this scene adds nothing itself; it starts the next
        // one a frame after it ended.
        before.OnFinished = _ => Host.World.NextFrame(() => m_cutScenes.CreateCutScene(request(eCutScene.Cut_StartIdle, "")));
        m_cutScenes.CreateCutScene(before);
        // Comes while the first scene is playing and must have no effect. Only the scene started
        // by the callback counts, which makes 1; had this one been played as well, the count would
        // be higher.
        m_cutScenes.CreateCutScene(request(eCutScene.Cut_StartIdle, ""));
        Assert.That(m_cutScenes.CameraType, Is.EqualTo(eCameraType.CutScene));

        Host.Run(12f);

        Assert.That(m_finished, Is.EqualTo(1), "the request in between was ignored");
        Assert.That(m_cutScenes.CameraType, Is.EqualTo(eCameraType.Normal));
    }

    [Test]
    public void nothingFollowsWhenThePlayerLeaves()
    {
        m_cutScenes.CreateCutScene(request(eCutScene.Cut_Before, ""));
        Host.Run(1f);
        // Destroys the running scene as leaving would; the 12 seconds after it would be enough for
        // a follow-up that was still pending.
        m_cutScenes.curCutScene!.Owner.Destroy();
        Host.Run(12f);
        Assert.That(m_finished, Is.Zero);

        m_cutScenes.CreateCutScene(request(eCutScene.Cut_Before, ""));
        // Ends the scene within the call: no frame runs before the two checks.
        m_cutScenes.setSkipRaceForced();
        Assert.That(m_finished, Is.Zero);
        Assert.That(m_cutScenes.isPlayingCutScene(), Is.False);
    }

    [Test]
    public void aSkippedHorseStandsWhereTheCameraLooks()
    {
        m_cutScenes.CreateCutSceneLobby(request(eCutScene.Cut_CreateHorse, "mare"));
        // Fetched before the skip, so the same actor is measured both times. Distances are taken
        // from the origin, where the horse has to stand in the end.
        var horse = m_cutScenes.curCutScene!.FindGroup("Horse")!.Actor!;
        Host.Run(0.5f);
        Assert.That(horse.Transform.Position.Length(), Is.GreaterThan(4f), "still on its way");
        m_cutScenes.setSkip();
        Host.Run(0.5f);
        Assert.That(horse.Transform.Position.Length(), Is.LessThan(0.1f));
    }

    /// <summary>Round a wall that is longer than the straight way; the walk takes as long as that needs.</summary>
    [Test]
    public void anActorWalksRoundWhatIsInItsWay()
    {
        var grid = new NavigationGrid(new Vector3(-10f, 0f, -10f), 40, 40, 0.5f);
        grid.SetBlocked(Vector3.Zero, 0f, new Vector2(0.5f, 6f), blocked: true);
        // Starts away from both ends of the walk and above the ground, so the walk itself has to
        // put the actor on its path.
        var actor = Host.World.Add(new SceneObject("horse", new Transform { LocalPosition = new Vector3(3f, 2f, 0f) }));
        Host.World.Add(new SceneObject("ground") { Components = [new NavigationGround(grid)] });
        var walk = new PathfindFromTo { sourcePosition = PlaceReference.At(new Vector3(-5f, 0f, 0f)), targetPosition = PlaceReference.At(new Vector3(5f, 0f, 0f)), speed = 2f };
        var scene = new TimelinePlayer { Groups = [new ActorGroup("Horse", actor) { Tracks = [new TimelineTrack(walk)] }] };
        Host.World.Add(new SceneObject("scene") { Components = [scene] });
        // The straight way is 10 long and would take 5 seconds at speed 2. A length of 7 to 10
        // seconds means a path of 14 to 20, so the detour is part of the planned time.
        Assert.That(scene.Length, Is.InRange(7f, 10f));

        bool hasHitWall = false;
        scene.Play();
        Host.RunUntil(() =>
        {
            // Checked each time the condition is asked, and kept once true, so a short cut through
            // the wall is noticed even if the actor arrives correctly.
            hasHitWall |= !grid.IsFree(actor.Transform.Position);
            return !scene.IsPlaying;
        }, 11f);

        Assert.That(hasHitWall, Is.False);
        Assert.That(Vector3.Distance(actor.Transform.Position, new Vector3(5f, 0f, 0f)), Is.LessThan(0.1f));
    }

    /// <summary>
    /// Each call makes new data, but all of it counts into the same m_finished unless a test
    /// replaces OnFinished.
    /// </summary>
    private GameCutSceneHelper.cutSceneData request(eCutScene cutScene, string uuid) =>
        new() { m_curCutScene = cutScene, m_curHorseUuid = uuid, OnFinished = _ => m_finished++ };
}
