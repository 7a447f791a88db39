/*
 * Loads small scenes into one real window and checks what comes out of it: the colours in a
 * screenshot, what is left after many loads, and how many frames were really drawn. setUp opens
 * the window once and the tests share it, so each test first loads its own scene, which replaces
 * the last one. The scenes are built by the static methods marked SceneSource, which are found by
 * name once the assembly is registered. load, shoot and draw move the host on by calling Frame,
 * and results are read only after that.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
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
        // Ignoring inside the one-time setup skips the whole class and leaves m_host null.
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Assert.Ignore("There is no display.");
        // Without global:: the name Engine would mean Fernhoof.Tests.Engine in this namespace.
        // Registering comes before the first load, which looks scenes up by name.
        global::Engine.Resources.Templates.Register(typeof(WindowTests).Assembly);
        m_host = new WindowHost(new WindowOptions { Title = "Test", Width = 640, Height = 400, Script = new ScriptPlayer(["wait 100000"]), DrawsAsPlayed = true });
    }

    [OneTimeTearDown]
    public void tearDown()
    {
        // The host is null when setUp ended early for want of a display.
        m_host?.Dispose();
        // The screen size is static and outlives the window, so other tests would otherwise
        // inherit it.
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
            // Finalizers run before the frame and the counts are read after it, so both
            // measurements are taken at the same point.
            GC.Collect();
            GC.WaitForPendingFinalizers();
            m_host.Frame();
            return (m_host.World.ObjectCount, m_host.World.RoutineCount, CardMemory.InUse);
        }

        // Three loads come first, so that whatever is made once and then kept is already part of
        // the first count.
        for (int i = 0; i < 3; i++)
            load("test/boxes");
        var before = count();
        for (int i = 0; i < 100; i++)
            load("test/boxes");

        Assert.That(count(), Is.EqualTo(before));
    }

    /// <summary>Whatever the player could see change must be drawn in the same frame; a portrait that moves, within three.</summary>
    [Test]
    public void aStillScreenRestsUntilAnythingChanges()
    {
        load("test/still");
        var label = m_host.World.FindComponent<Label>()!;
        var image = m_host.World.FindComponent<Image>()!;
        var model = m_host.World.FindComponent<ModelRenderer>()!;
        var mask = m_host.World.FindComponent<CanvasGroup>()!;
        (string, int, Action)[] changes =
        [
            ("text", 1, () => label.Text = "0:59"),
            ("colour", 1, () => label.Color = Color.White),
            ("gauge", 1, () => image.FillAmount = 0.4f),
            ("place", 1, () => image.Transform.LocalPosition += Vector3.UnitX),
            ("fading", 1, () => mask.Alpha = 0.5f),
            ("portrait of another", 1, () => model.Tint = new Color(0f, 1f, 0f)),
            ("portrait that moves", 3, () => model.Transform.LocalPosition += Vector3.UnitX * 0.1f),
            ("hidden", 1, () => label.Owner.SetActive(false)),
        ];
        foreach (var (what, frames, change) in changes)
        {
            // Lets the drawing caused by the previous change die down before the rest is measured.
            draw(5);
            // Once a second it is drawn all the same.
            Assert.That(draw(50), Is.LessThanOrEqualTo(1), $"before: {what}");
            // Stops right after one of the once-a-second drawings. The next of those is then far
            // off and can't be mistaken for the one that the change causes.
            while (draw(1) == 0)
            {
            }
            change();
            // Exactly one is asked for, even where three frames are allowed: the moved portrait
            // may come late but may not be drawn twice.
            Assert.That(draw(frames), Is.EqualTo(1), what);
        }
    }

    [SceneSource("test/still")]
    public static IEnumerable<SceneObject> buildStill()
    {
        var picture = new RenderTexture(64, 64);
        var model = box(Vector3.Zero, new Color(1f, 0f, 0f));
        yield return model;
        yield return new SceneObject("Eye", new Transform { LocalPosition = new Vector3(0f, 0f, -5f) })
        {
            // The camera draws into the same picture that the RawImage below shows, so a change to
            // the model reaches the screen only by way of that picture.
            Components = [new Camera { Target = picture, Subject = model, OnlyWhenShown = true, Background = CameraBackground.Color }, new DisposesPicture(picture)],
        };
        yield return new SceneObject("Canvas", new RectTransform())
        {
            Components = [new CanvasRoot(), new CanvasGroup()],
            Children =
            [
                new SceneObject("Time", new RectTransform { Size = new Vector2(200f, 50f) }) { Components = [new Label { Text = "1:00", Color = new Color(1f, 0f, 0f) }] },
                new SceneObject("Gauge", new RectTransform { Size = new Vector2(100f, 20f) }) { Components = [new Image()] },
                new SceneObject("Portrait", new RectTransform { Size = new Vector2(64f, 64f) }) { Components = [new RawImage { Texture = picture }] },
            ],
        };
    }

    /// <summary>
    /// Returns how many of these frames were really drawn, as the growth of a running counter:
    /// draw(50) on a still screen gives 0 or 1.
    /// </summary>
    private int draw(int frames)
    {
        int before = m_host.DrawnFrames;
        for (int i = 0; i < frames; i++)
            m_host.Frame();
        return m_host.DrawnFrames - before;
    }

    [SceneSource("test/boxes")]
    public static IEnumerable<SceneObject> build()
    {
        var picture = new RenderTexture(64, 64);
        // The tag makes this camera Camera.Main, which colorAt relies on. The Mirror camera has
        // none.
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

    /// <summary>
    /// Loading moves on with the frames, so they are run until it is done, and once more with the
    /// scene in place.
    /// </summary>
    private void load(string scene)
    {
        var load = m_host.World.Scenes.Load(scene);
        while (!load.IsDone)
            m_host.Frame();
        m_host.Frame();
    }

    private Texture shoot()
    {
        // The request must come before the frame that fulfils it; Result is read after that.
        var capture = ScreenCapture.Request();
        m_host.Frame();
        return capture.Result!;
    }

    /// <summary>
    /// Gives the pixel to look at, not its colour. Screen places count y from the bottom and
    /// picture rows from the top: at a height of 400, y 100 becomes row 300.
    /// </summary>
    private static (int X, int Y) colorAt(Vector3 world)
    {
        var screen = Camera.Main!.WorldToScreen(world);
        return ((int)screen.X, Screen.Height - (int)screen.Y);
    }

    private static string brightest(Texture picture, (int X, int Y) place)
    {
        // Pixels lie row by row with four values each, of which the fourth is not read.
        int at = ((place.Y * picture.Width) + place.X) * 4;
        var (red, green, blue) = (picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2]);
        // A colour must lead both others by more than 40, which leaves room for shading. 200, 30,
        // 30 is "red"; 100, 70, 20 is neither, and its numbers are returned so that a failed test
        // shows them.
        return red > green + 40 && red > blue + 40 ? "red" : blue > red + 40 && blue > green + 40 ? "blue" : $"{red} {green} {blue}";
    }

    /// <summary>
    /// Ties the picture to the life of a scene object, so that it goes when the scene is replaced.
    /// </summary>
    private sealed class DisposesPicture(RenderTexture picture) : Component
    {
        protected override void OnDestroyed() => picture.Dispose();
    }
}
