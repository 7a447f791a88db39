/*
 * Checks the order in which the world calls its components, and how routines, time and transforms
 * behave. Each test gets a fresh HeadlessHost, adds objects to its World and moves time on with
 * Frame or Run. Recorder components and routine steps write into the shared list _log, and most
 * assertions compare that list, order included. Run takes seconds and works at 60 frames each.
 */
using System.Collections;
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Routines;

namespace Fernhoof.Tests;

public class LifeCycleTests
{
    private sealed class Recorder(string name, List<string> log) : Component
    {
        protected override void OnWake() => log.Add($"{name} wake");
        protected override void OnEnabled() => log.Add($"{name} on");
        protected override void OnStart() => log.Add($"{name} start");
        protected override void OnUpdate() => log.Add($"{name} update");
        protected override void OnDisabled() => log.Add($"{name} off");
        protected override void OnDestroyed() => log.Add($"{name} end");
    }

    /// <summary>
    /// Throws in its update to show that the world catches it.
    /// </summary>
    private sealed class Faulty : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken");
    }

    /// <summary>
    /// Has no behaviour of its own; routines need a component to run on.
    /// </summary>
    private sealed class Host : Component;

    private readonly List<string> _log = [];
    private HeadlessHost _host = null!;

    [SetUp]
    public void setUp()
    {
        // The test class may be reused for several tests, so the list has to be emptied.
        _log.Clear();
        _host = new HeadlessHost();
    }

    [TearDown]
    public void tearDown() => _host.Dispose();

    [Test]
    public void treeWakesAsAWholeParentsFirst()
    {
        var asleep = new SceneObject("asleep") { Components = [new Recorder("asleep", _log)] };
        // Switched off before it is added, so none of its hooks may run, not even the one for its
        // end.
        asleep.SetActive(false);
        var tree = new SceneObject("top")
        {
            Children = [new SceneObject("child") { Components = [new Recorder("child", _log)] }, asleep],
            Components = [new Recorder("top", _log)],
        };
        // Building a tree calls no hooks; that starts with Add.
        Assert.That(_log, Is.Empty);

        _host.World.Add(tree);
        _host.Frame();
        // Destroy only marks the tree. It still gets the update of the next frame, which is why
        // "update" is expected twice, and goes when that frame ends.
        tree.Destroy();
        Assert.That(tree.IsAlive(), "stays until the frame ends");
        _host.Frame();

        Assert.That(tree.IsAlive(), Is.False);
        // Waking, switching on, starting and updating each pass through the whole tree, parents
        // first, before the next begins. The end goes the other way: the child is off and gone
        // before its parent.
        Assert.That(_log, Is.EqualTo(new[]
        {
            "top wake", "child wake", "top on", "child on", "top start", "child start", "top update", "child update",
            "top update", "child update", "child off", "child end", "top off", "top end",
        }));
        Assert.That(_host.World.ObjectCount, Is.Zero);
    }

    [Test]
    public void faultInOneUpdateLeavesTheRestOfTheFrame()
    {
        // The faulty component stands first, so its exception comes before the recorder's turn.
        _host.World.Add(new SceneObject { Components = [new Faulty(), new Recorder("next", _log)] });
        _host.Frame();
        Assert.That(_log, Does.Contain("next update"));
    }

    [Test]
    public void routineMayStopItselfAndItsHostAndStillRunsItsFinally()
    {
        var host = new Host();
        _host.World.Add(new SceneObject { Components = [host] });
        IEnumerator steps()
        {
            try
            {
                _log.Add("first");
                yield return Wait.Seconds(0.5f);
                _log.Add("second");
                // Stopping from inside can't break off the running step. It goes on to its next
                // yield, where the routine ends: "finally" is logged and "never" is not.
                host.StopAllRoutines();
                _log.Add("still in the step");
                yield return null;
                _log.Add("never");
            }
            finally
            {
                _log.Add("finally");
            }
        }
        host.StartRoutine(steps());
        Assert.That(_log, Is.EqualTo(new[] { "first" }), "the first part runs inside the call");
        _host.Run(1f);
        Assert.That(_log, Is.EqualTo(new[] { "first", "second", "still in the step", "finally" }));
        Assert.That(_host.World.RoutineCount, Is.Zero);
    }

    [Test]
    public void routineEndsWithItsObjectAndNestedWaitsChain()
    {
        var host = new Host();
        var owner = _host.World.Add(new SceneObject { Components = [host] });
        IEnumerator inner()
        {
            yield return null;
            _log.Add("inner");
        }
        IEnumerator outer()
        {
            // Yielding an enumerator and yielding a started routine both make the outer one wait
            // for the inner, hence two "inner" before "outer".
            yield return inner();
            yield return host.StartRoutine(inner());
            _log.Add("outer");
            yield return Wait.Seconds(10f);
            _log.Add("too late");
        }
        host.StartRoutine(outer());
        _host.Run(0.2f);
        // Switching the owner off ends the routine during its wait of 10 seconds, so even 11 more
        // seconds don't bring "too late".
        owner.SetActive(false);
        _host.Run(11f);
        Assert.That(_log, Is.EqualTo(new[] { "inner", "inner", "outer" }));
        // On an object that is switched off, StartRoutine still returns a routine, but one that
        // isn't running.
        Assert.That(host.StartRoutine(inner()).IsRunning, Is.False);
    }

    [Test]
    public void timeScaleZeroStopsGameTimeOnly()
    {
        int fixedSteps = 0;
        _host.World.FixedStepped += () => fixedSteps++;
        _host.Run(1f);
        // 50 steps in one second means 0.02 seconds of game time each.
        Assert.That(fixedSteps, Is.EqualTo(50));
        _host.World.Time.Scale = 0f;
        // Added after the first run, so its 60 updates all come from the second, when game time
        // stood still.
        _host.World.Add(new SceneObject { Components = [new Recorder("a", _log)] });
        _host.Run(1f);
        Assert.That(fixedSteps, Is.EqualTo(50));
        Assert.That(_log.Count(line => line == "a update"), Is.EqualTo(60));
    }

    [Test]
    public void reparentingKeepsThePlaceInTheWorld()
    {
        var parent = new SceneObject("parent");
        parent.Transform.LocalPosition = new Vector3(1, 2, 3);
        parent.Transform.LocalEuler = new Vector3(0, 90, 0);
        parent.Transform.LocalScale = new Vector3(2);
        var child = new SceneObject("child");
        child.Transform.LocalPosition = new Vector3(5, 0, 0);
        _host.World.Add(parent);
        _host.World.Add(child);

        // The world place must stay, so the local one has to change: the offset (4, -2, -3),
        // turned back by 90 degrees and halved, is (1.5, -1, 2).
        child.SetParent(parent);
        Assert.That(Vector3.Distance(child.Transform.Position, new Vector3(5, 0, 0)), Is.LessThan(1e-4f));
        // A parent's own move isn't scaled by its scale, so the child rises by 1 and not by 2.
        parent.Transform.LocalPosition += Vector3.UnitY;
        Assert.That(Vector3.Distance(child.Transform.Position, new Vector3(5, 1, 0)), Is.LessThan(1e-4f));
        Assert.That(Vector3.Distance(parent.Transform.Forward, Vector3.UnitX), Is.LessThan(1e-4f), "a positive turn about y takes forward to the right");
    }

    [TestCase(10f, 200f, 30f)]
    [TestCase(300f, 5f, 350f)]
    public void eulerAnglesSurviveTheRoundTrip(float x, float y, float z)
    {
        // Angles must come back between 0 and 360: 350 as 350 and not as -10.
        var back = Rotations.ToEuler(Rotations.FromEuler(x, y, z));
        Assert.That(Vector3.Distance(back, new Vector3(x, y, z)), Is.LessThan(0.01f), back.ToString());
        // A direction says nothing about roll, so z is left at 0 here.
        var look = Rotations.Look(Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(x, y, 0)));
        // A quaternion and its negative are the same rotation, so the sign of the product doesn't
        // matter.
        Assert.That(MathF.Abs(Quaternion.Dot(look, Rotations.FromEuler(x, y, 0))), Is.GreaterThan(0.9999f));
    }
}
