/*
 * Runs the farm without a screen and checks that its horses lead lively, unobstructed lives and
 * that the interface around them reacts properly. Every test opens its own FarmVisit, lets time
 * pass with host.Run and then reads the scene, the server's records or what can be touched. The
 * long tests wrap horses in Life, which keeps a record from one sample to the next. Its watch()
 * has to be called once after every quarter second of host time, since it counts in such steps and
 * cannot measure the time itself.
 */
using System.Numerics;
using Engine.Behaviour;
using Engine.Input;
using Engine.Navigation;
using Engine.Objects;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class FarmLifeTests
{
    /// <summary>
    /// In seconds of host time. The comparison is strict, so 239 still samples in a row (59.75 s)
    /// pass and the 240th fails.
    /// </summary>
    private const float LongestStandstill = 60f;

    /// <summary>
    /// The order matters: filtering keeps it, and one test compares the filtered names with this
    /// array as a sequence.
    /// </summary>
    private static readonly string[] s_besideThePurse = ["Profile", "Menu", "Missions", "Shop"];

    [TestCase(2)]
    [TestCase(12)]
    [Category("Slow")]
    public void horsesLiveForHalfAnHour(int count)
    {
        using var visit = new FarmVisit(count);
        // Their own lives only: nobody leads a horse while the player is away, and nothing befalls it.
        UIScene.instance<IFarmScreen>()!.pauseScreenModeChecker(true);
        HorseEventHandler.instance.stop();
        LocalMyHorse mother = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        // The foal is a copy of the current horse that names it as its parent. It is created
        // before the list of lives is taken, because that list is fixed from then on and a horse
        // arriving later would go unwatched.
        FarmHorseController.getInstance().createFoal(new LocalMyHorse(mother) { horseBio = eHorseBio.Baby, parentId = mother.uuid });
        NavigationGrid ground = NavigationGround.Of(visit.host.World)!.Grid;
        var lives = visit.horses.ConvertAll(horse => new Life(horse));

        float nearest = float.PositiveInfinity;
        // Despite its name the counter runs in quarter seconds: 30 * 60 * 4 = 7200 steps of 0.25 s
        // make 1800 s. The messages therefore divide it by 4.
        for (int second = 0; second < 30 * 60 * 4; second++)
        {
            visit.host.Run(0.25f);
            foreach (Life life in lives)
            {
                // Sampled before the checks, so that standstill already includes the step that has
                // just run.
                life.watch();
                Assert.That(ground.IsFree(life.place), Is.True, $"{life} is in an obstacle after {second / 4} s");
                Assert.That(life.standstill, Is.LessThan(LongestStandstill), $"{life} has not moved a hoof since");
                foreach (Life other in lives)
                {
                    // A horse compared with itself would give a distance of 0 and hide the real
                    // minimum. The result is only printed; no assertion depends on it.
                    if (!ReferenceEquals(other, life))
                        nearest = MathF.Min(nearest, Vector3.Distance(other.place, life.place));
                }
            }
        }

        TestContext.Out.WriteLine($"nearest {nearest:0.00}");
        foreach (Life life in lives)
        {
            // The counts are samples, four to a second, and the division drops the rest: 7 samples
            // are printed as 1s.
            TestContext.Out.WriteLine($"{life}: " + string.Join(' ', life.clips.OrderByDescending(clip => clip.Value).Select(clip => $"{clip.Key}:{clip.Value / 4}s")));
            // Each horse must have shown all four clips at least once; further clips are allowed.
            Assert.That(life.clips.Keys, Is.SupersetOf(new[] { "EatingGrass", "FastWalk", "StandingSleep", "HeadUp" }), $"{life} lives a poor life");
            Assert.That(life.patches, Has.Count.GreaterThan(4));
        }

        // Seconds in half an hour: not every horse feels like it.
        Assert.That(lives.Exists(static life => life.clips.ContainsKey("Run")), Is.True, "nobody runs");
    }

    /// <summary>The rows end at the hill: the twelfth horse was put into the eleventh, and neither could walk away.</summary>
    [Test]
    public void noHorseBeginsInsideAnother()
    {
        using var visit = new FarmVisit(12);
        // Read before the host runs any further, so these are the places where the horses begin
        // and not where they have walked to.
        Vector3[] places = [.. visit.horses.Select(static horse => horse.Transform.Position)];
        // Takes the distance from each horse to its nearest neighbour, and then the smallest of
        // these, so a single crowded pair is enough to fail.
        Assert.That(places.Min(place => places.Where(other => other != place).Min(other => Vector3.Distance(place, other))), Is.GreaterThan(3f));
    }

    [Test]
    [Category("Slow")]
    public void aHorseThatPlaysOrWaitsNeverFreezes()
    {
        using var visit = new FarmVisit();
        NavigationGrid ground = NavigationGround.Of(visit.host.World)!.Grid;
        var first = new Life(visit.horses[0]);
        // Here the counter really is in seconds, with four samples in each. The horse is set to
        // play at 0 s and released at 360 s, which leaves four of the ten minutes to show that it
        // finds its way back to normal life.
        for (int second = 0; second < 10 * 60; second++)
        {
            if (second == 0)
                FarmHelper.instance.playHorse(true);
            else if (second == 6 * 60)
                FarmHelper.instance.playHorse(false);
            for (int i = 0; i < 4; i++)
            {
                visit.host.Run(0.25f);
                first.watch();
            }

            Assert.That(ground.IsFree(first.place), Is.True, $"in an obstacle after {second} s");
            Assert.That(first.standstill, Is.LessThan(LongestStandstill), $"has not moved a hoof since, after {second} s");
        }

        Assert.That(first.patches, Has.Count.GreaterThan(4));
    }

    /// <summary>
    /// Gathers what one horse does over time. The starting place is read on construction, so create
    /// it just before the sampling begins.
    /// </summary>
    private sealed class Life(FarmHorse horse)
    {
        private Vector3 m_place = horse.Transform.Position;

        /// <summary>
        /// Clip name to number of samples in which it was playing; four samples are one second.
        /// </summary>
        public Dictionary<string, int> clips { get; } = [];

        public HashSet<(int, int)> patches { get; } = [];

        /// <summary>
        /// Seconds since the horse last moved noticeably; 0 right after a step in which it did.
        /// </summary>
        public float standstill { get; private set; }

        public Vector3 place => horse.Transform.Position;

        public void watch()
        {
            // Moving more than 0.05 between two samples resets the count, so anything up to 0.2
            // units a second passes for standing. The 0.25 must equal the time that the caller
            // runs between samples.
            standstill = Vector3.Distance(place, m_place) > 0.05f ? 0f : standstill + 0.25f;
            // Only after the comparison above, which needs the previous place.
            m_place = place;
            // Ground is counted in squares of five units, and the cast drops the fraction: X 12
            // and Z -7 give the patch (2, -1). The set ignores squares visited before.
            patches.Add(((int)(place.X / 5f), (int)(place.Z / 5f)));
            // Needs a horse with a model and a clip that is playing; without either the test
            // breaks off here.
            string clip = horse.horseModel!.GetComponent<ModelAnimator>()!.Pose.Current!.Clip.Name;
            clips[clip] = clips.GetValueOrDefault(clip) + 1;
        }

        public override string ToString() => $"horse {horse.horseUuid[..4]}";
    }

    [Test]
    public void theHeartFollowsTheHorse()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        UIValue heart = visit.host.World.FindComponent<UITop>()!.Owner.Find("Condition")!.GetComponent<UIValue>()!;
        foreach (float condition in (float[])[72f, 100f])
        {
            // The record is changed directly and no message is sent, so the display has to notice
            // the new value by itself within the next half second.
            visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!.condition = condition;
            visit.host.Run(0.5f);
            Assert.That(heart.value, Is.EqualTo(condition));
        }
    }

    /// <summary>A horse could be called, and would come to a player who is still being asked.</summary>
    [Test]
    public void nothingButThePurseIsInReachWhileAStallIsAskedFor()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        FarmHorseController.getInstance().openHorseMsgBox(visit.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!.uuid);
        visit.host.Run(1f);
        // Filtering by touch leaves the names that can still be reached, so a failure lists
        // exactly the buttons that were not blocked.
        Assert.That(s_besideThePurse.Where(visit.host.CanTouch), Is.Empty);
        Assert.That(visit.host.CanTouch("Gold/Plus"), Is.True);

        visit.host.Key(Key.Escape);
        visit.host.Run(1f);
        // After Escape all four must be back, which also proves that the names are right and the
        // empty result above was no accident.
        Assert.That(s_besideThePurse.Where(visit.host.CanTouch), Is.EqualTo(s_besideThePurse));
    }

    [TestCase(1, false)]
    [TestCase(2, true)]
    public void theMenuLeadsToBreedingFromTheSameLevelAsTheStable(int level, bool isOpen)
    {
        using var visit = new FarmVisit(level: level);
        visit.host.Run(2f);
        visit.click("Menu");
        visit.click("Breeding");

        // The window must be absent at level 1 and present at level 2, although the same two
        // buttons are clicked in both cases.
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIMatingWindow), Is.EqualTo(isOpen));
    }
    [TestCase(false)]
    [TestCase(true, TestName = "The camera was still on its way back from a horse that posed")]
    public void whoBreedsFromTheMenuSeesThePairAndThenTheFarmAgain(bool isReturning)
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        Transform camera = Camera.Main!.Transform;
        // Position, rotation and field of view are kept as values before anything opens, and
        // compared at the end without a tolerance: the camera must return exactly.
        var farm = (camera.Position, camera.Rotation, Camera.Main!.FieldOfView);
        visit.click("Menu");
        if (isReturning)
        {
            // Imitates a camera that is still under way: it is moved 30 units off and its tree is
            // told to cancel, and breeding is opened in that state. The view remembered above
            // stays the expected one.
            camera.Position += new Vector3(30f, 0f, 0f);
            Camera.Main!.GetComponent<BehaviourTree>()!.Variable<int>("CameraStatus").Value = (int)FarmHorse.HorseCameraStatus.Cancel;
        }

        visit.click("Breeding");
        // The camera must hang on the breeding view with no offset of its own straight after the
        // click.
        Assert.That((camera.Owner.Parent?.Name, camera.LocalPosition), Is.EqualTo(("MatingView", Vector3.Zero)));

        visit.host.Key(Key.Escape);
        visit.host.Run(4f);
        Assert.That((camera.Position, camera.Rotation, Camera.Main!.FieldOfView), Is.EqualTo(farm));
    }
}
