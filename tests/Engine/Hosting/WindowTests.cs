using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering;
using Engine.Rendering.Drawing;
using Engine.Scenes;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Looks at real pictures. Without a display there are none, and these tests are skipped.</summary>
[SingleThreaded]
public class WindowTests
{
    private WindowHost m_host = null!;

    [OneTimeSetUp]
    public void setUp()
    {
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Assert.Ignore("There is no display.");
        global::Engine.Resources.Templates.Register(typeof(WindowTests).Assembly);
        m_host = new WindowHost(new WindowOptions { Title = "Test", Width = 640, Height = 400, Script = new ScriptPlayer(["wait 100000"]), DrawEveryFrame = true });
    }

    [OneTimeTearDown]
    public void tearDown()
    {
        m_host?.Dispose();
        Screen.Resize(1280, 720);
    }

    [Test]
    public void theCameraShowsThingsWhereItsMathsSays()
    {
        load("test/boxes");
        var picture = shoot();

        // One box ahead to the right and high, another to the left and low.
        Assert.That(brightest(picture, colorAt(new Vector3(2f, 1.5f, 8f))), Is.EqualTo("red"));
        Assert.That(brightest(picture, colorAt(new Vector3(-2f, -0.5f, 8f))), Is.EqualTo("blue"));
    }

    [Test]
    public void aHundredScenesLeaveNothingBehind()
    {
        (int, int, int) count()
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            m_host.Frame();
            return (m_host.World.ObjectCount, m_host.World.RoutineCount, CardMemory.InUse);
        }

        for (int i = 0; i < 3; i++)
            load("test/boxes");
        var before = count();
        for (int i = 0; i < 100; i++)
            load("test/boxes");

        Assert.That(count(), Is.EqualTo(before));
    }

    [SceneSource("test/boxes")]
    public static IEnumerable<SceneObject> build()
    {
        var picture = new RenderTexture(64, 64);
        yield return new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera()] };
        yield return box(new Vector3(2f, 1f, 8f), new Color(1f, 0f, 0f));
        yield return box(new Vector3(-2f, -1f, 8f), new Color(0f, 0f, 1f));
        yield return new SceneObject("Mirror")
        {
            Components = [new Camera { Target = picture }, new ParticleSystem(new ParticleEffect { Rate = 50f }), new DisposesPicture(picture)],
        };
    }

    private static SceneObject box(Vector3 place, Color color)
    {
        var box = new SceneObject("Box") { Components = [new ModelRenderer(SimpleShapes.Box(Vector3.One, color))] };
        box.Transform.LocalPosition = place;
        return box;
    }

    private void load(string scene)
    {
        var load = m_host.World.Scenes.Load(scene);
        while (!load.IsDone)
            m_host.Frame();
        m_host.Frame();
    }

    private Texture shoot()
    {
        var capture = ScreenCapture.Request();
        m_host.Frame();
        return capture.Result!;
    }

    private static (int X, int Y) colorAt(Vector3 world)
    {
        var screen = Camera.Main!.WorldToScreen(world);
        return ((int)screen.X, Screen.Height - (int)screen.Y);
    }

    private static string brightest(Texture picture, (int X, int Y) place)
    {
        int at = ((place.Y * picture.Width) + place.X) * 4;
        var (red, green, blue) = (picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2]);
        return red > green + 40 && red > blue + 40 ? "red" : blue > red + 40 && blue > green + 40 ? "blue" : $"{red} {green} {blue}";
    }

    private sealed class DisposesPicture(RenderTexture picture) : Component
    {
        protected override void OnDestroyed() => picture.Dispose();
    }
}
