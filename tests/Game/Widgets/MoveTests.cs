/*
 * Runs the movers of the helper library on one object and checks arrival, stopping and loss of the
 * object, then tests the boundary rectangle and the ballistic flight. The movers run as
 * coroutines, so start puts a CoroutineHelper into the world before anything moves. A mover passes
 * through set, which gives it the shared object, the destination and a callback that counts in
 * m_arrivals.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using MurvexHelper;

namespace Fernhoof.Tests;

public class MoveTests
{
    private static readonly Vector3 m_dest = new(6f, 0f, 4f);

    private HeadlessHost m_host = null!;
    private SceneObject m_moved = null!;
    private int m_arrivals;

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        m_host.World.Add(new SceneObject("Host")).AddComponent<CoroutineHelper>();
        m_moved = m_host.World.Add(new SceneObject("Moved"));
        m_arrivals = 0;
    }

    [TearDown]
    public void end() => m_host.Dispose();

    /// <summary>
    /// Yields new movers on each enumeration, as a mover keeps state. The number beside each is the
    /// distance from the destination at which it may end, and the display name keeps the test names
    /// readable.
    /// </summary>
    private static IEnumerable<TestCaseData> movers()
    {
        yield return new TestCaseData(new BezierMove(), 0.01f).SetArgDisplayNames("arc");
        yield return new TestCaseData(new BezierAnimationCurve { animationCurveTime = 1f }, 0.01f).SetArgDisplayNames("timed arc");
        yield return new TestCaseData(new LerpMove(), 0.01f).SetArgDisplayNames("straight");
        yield return new TestCaseData(new ForwardMove { rotationWeight = 3f }, 0.5f).SetArgDisplayNames("walk");
        yield return new TestCaseData(new RadialAndLinearMove(), 0.01f).SetArgDisplayNames("burst");
        yield return new TestCaseData(new SmoothRotationMove { smoothRotationTime = 0.01f, destRotation = Rotations.FromEuler(0f, 90f, 0f) }, 0.05f).SetArgDisplayNames("soft");
    }

    [TestCaseSource(nameof(movers))]
    public void arrivesOnceAtItsDestination(BaseMove mover, float within)
    {
        set(mover).move();
        m_host.Run(10);
        Assert.That(m_arrivals, Is.EqualTo(1));
        Assert.That(Vector3.Distance(m_moved.Transform.Position, m_dest), Is.LessThanOrEqualTo(within));
    }

    [TestCaseSource(nameof(movers))]
    public void stopsWhereItIs(BaseMove mover, float _)
    {
        set(mover).move();
        m_host.Run(0.3f);
        mover.stop();
        Vector3 place = m_moved.Transform.Position;
        m_host.Run(5);
        // After a stop the object must stay put, the callback must not come, and no coroutine may
        // be left running.
        Assert.That((m_moved.Transform.Position, m_arrivals), Is.EqualTo((place, 0)));
        Assert.That(m_host.World.RoutineCount, Is.Zero);
    }

    [TestCaseSource(nameof(movers))]
    public void bearsTheLossOfItsObject(BaseMove mover, float _)
    {
        set(mover).move();
        m_host.Run(0.3f);
        // The object goes in mid-flight, so the mover's coroutine has to notice and end by itself.
        m_moved.Destroy();
        m_host.Run(5);
        Assert.That(m_host.World.RoutineCount, Is.Zero);
    }

    [Test]
    public void aMoveStartedAgainAtItsEndCanBeStopped()
    {
        BaseMove mover = set(new LerpMove());
        // The way has no length, so the first move arrives at once and its callback starts the
        // second.
        mover.destPosition = mover.startPosition;
        mover.arriveCallback = () =>
        {
            // Cleared first, or the second arrival would start yet another move.
            mover.arriveCallback = null;
            mover.destPosition = m_dest;
            mover.move();
        };
        mover.move();
        m_host.Frame();
        // The second move was started while the first was still ending. If the first forgot the
        // running coroutine after its callback, this stop would miss the second and the object
        // would travel on.
        mover.stop();
        Vector3 stopped = m_moved.Transform.Position;
        m_host.Run(1f);
        Assert.That(m_moved.Transform.Position, Is.EqualTo(stopped));
    }

    [Test]
    public void bouncesOffTheFenceAndStaysInside()
    {
        // The fence spans x from -5 to -5 + 7 = 2, and the second axis of the rectangle is the
        // world's z. The destination at x = 8 lies beyond it, so the object must run into the
        // right side.
        var fence = new MoveBoundaryRect(new Rect(-5f, -5f, 7f, 10f));
        var mover = (BoundingMove)set(new BoundingMove { rotationWeight = 8f, moveBoundary = fence });
        mover.destPosition = new Vector3(8f, 0f, 0f);
        m_moved.Transform.Rotation = Rotations.Look(Vector3.UnitX);
        float furthest = 0f;
        mover.move();
        for (int frame = 0; frame < 600; frame++)
        {
            m_host.Frame();
            furthest = Math.Max(furthest, m_moved.Transform.Position.X);
        }

        // The object touches x = 2 without passing it and ends clearly further in, so it turned
        // back, and the arrival is still reported once.
        Assert.That(m_arrivals, Is.EqualTo(1));
        Assert.That(furthest, Is.EqualTo(2f).Within(0.001f));
        Assert.That(m_moved.Transform.Position.X, Is.LessThan(1.5f));
    }

    /// <summary>
    /// The first case lies outside on two sides: both axes are clamped, but the x side is the one
    /// reported. The next two lie exactly on an edge, which counts as a collision although the
    /// position stays as it is. Height, 3 here, is not touched.
    /// </summary>
    [TestCase(12f, -1f, 10f, 0f, MoveBoundary.eCollision.RX)]
    [TestCase(0f, 2f, 0f, 2f, MoveBoundary.eCollision.LX)]
    [TestCase(5f, 5f, 5f, 5f, MoveBoundary.eCollision.TY)]
    [TestCase(5f, 2f, 5f, 2f, MoveBoundary.eCollision.None)]
    public void fenceKeepsPositionsInside(float x, float z, float keptX, float keptZ, MoveBoundary.eCollision side)
    {
        var fence = new MoveBoundaryRect(new Rect(0f, 0f, 10f, 5f));
        var position = new Vector3(x, 3f, z);
        Assert.That(fence.isCollision(position), Is.EqualTo(side));
        fence.check(ref position);
        Assert.That(position, Is.EqualTo(new Vector3(keptX, 3f, keptZ)));
    }

    [Test]
    public void aThrownObjectFallsAndLooksWhereItFlies()
    {
        var thrown = new BallisticEquation { v0 = 10f };
        thrown.fire(new Vector3(1f, 2f, 3f));
        // Sixty frames make one second. The test itself calls update after each frame, since the
        // equation is no component of the world.
        for (int frame = 0; frame < 60; frame++)
        {
            m_host.Frame();
            thrown.update(m_moved.Transform);
        }

        // After one second x = 1 + 10 * 1 = 11 and y = 2 - 9.8 / 2 = -2.9. The velocity is then
        // (10, -9.8), so the object's own X axis must point along a slope of -0.98.
        Assert.That(Vector3.Distance(m_moved.Transform.Position, new Vector3(11f, -2.9f, 3f)), Is.LessThan(0.01f));
        Vector3 nose = Vector3.Transform(Vector3.UnitX, m_moved.Transform.Rotation);
        Assert.That(nose.Y / nose.X, Is.EqualTo(-0.98f).Within(0.02f));
    }

    private BaseMove set(BaseMove mover)
    {
        mover.moveObject = m_moved;
        mover.destPosition = m_dest;
        mover.arriveCallback = () => m_arrivals++;
        return mover;
    }
}
