/*
 * Checks the maths between world, viewport and screen without drawing anything. Before each test
 * setUp makes a new world with one camera and sets the screen size, which is static and feeds the
 * aspect ratio; tests then turn or change that camera.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Objects;
using Engine.Rendering;

namespace Fernhoof.Tests.Engine.Rendering;

public class CameraTests
{
    private HeadlessHost m_host = null!;
    private Camera m_camera = null!;

    [SetUp]
    public void setUp()
    {
        m_host = new HeadlessHost();
        // One test changes the size, so it is set again here for the next.
        Screen.Resize(1280, 720);
        var eye = new SceneObject("Eye") { Components = [m_camera = new Camera { FieldOfView = 90f }] };
        eye.Transform.LocalPosition = new Vector3(5f, 2f, -3f);
        m_host.World.Add(eye);
    }

    [TearDown]
    public void tearDown() => m_host.Dispose();

    [Test]
    public void whatIsToTheRightIsSeenToTheRight()
    {
        // Looking along +x, the right-hand side is -z.
        m_camera.Transform.LookAt(m_camera.Transform.Position + Vector3.UnitX);
        // The point is 10 ahead, 10 up and 10 to the right. At 90 degrees the view reaches 10 up
        // at that depth, so y is at the very edge, 1. It reaches 10 × 1280 / 720 ≈ 17.8 sideways,
        // so x is 0.78125. z is the depth itself.
        var place = m_camera.WorldToViewport(m_camera.Transform.Position + new Vector3(10f, 10f, -10f));
        Assert.Multiple(() =>
        {
            Assert.That(place.X, Is.EqualTo(0.5f + (0.5f * 720f / 1280f)).Within(1e-4f));
            Assert.That(place.Y, Is.EqualTo(1f).Within(1e-4f));
            Assert.That(place.Z, Is.EqualTo(10f).Within(1e-4f));
        });
    }

    [TestCase(0f, 1280, 720)]
    [TestCase(0f, 1024, 768)]
    [TestCase(4f, 2560, 1080)]
    public void screenPlacesLeadBackToTheWorld(float orthographic, int width, int height)
    {
        Screen.Resize(width, height);
        // With 0 the camera keeps its perspective; the third case makes it orthographic.
        m_camera.OrthographicSize = orthographic;
        // The camera fills the right half of the screen, whose middle is at 0.75 of the width. A
        // point to the right of the camera's axis must therefore land beyond that.
        m_camera.Viewport = new Vector4(0.5f, 0f, 0.5f, 1f);
        m_camera.Transform.LocalEuler = new Vector3(20f, 130f, 0f);
        var world = m_camera.Transform.Position + (m_camera.Transform.Forward * 7f) + (m_camera.Transform.Right * 1.5f);

        var screen = m_camera.WorldToScreen(world);

        Assert.That(screen.X, Is.GreaterThan(width * 0.75f));
        Assert.That(Vector3.Distance(m_camera.ScreenToWorld(screen), world), Is.LessThan(1e-3f));
    }

    [Test]
    public void nothingBehindTheCameraIsSeen() =>
        Assert.That(m_camera.Sees(m_camera.Transform.Position - Vector3.UnitZ), Is.False);
}
