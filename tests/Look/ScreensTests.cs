using System.Numerics;
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Engine.Scenes;
using Fernhoof.Look;
using Fernhoof.Look.Scenes;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>
/// What each scene of <c>./look</c> shows stands in a file below <c>Screens/</c>, in all of its states. A change of the game
/// that a player would see changes these files: renew them with <c>./test --renew</c> and read the difference.
/// </summary>
[Category("Screens")]
[SetCulture("")]
public partial class ScreensTests
{
    /// <summary>A screen that still moves after this long is written down as it is.</summary>
    private const float Longest = 5f;

    /// <summary>Displays of 4:3 and 16:10, a maximised window on the latter below narrow and wide bars of the desktop, and 21:9.</summary>
    private static readonly (int Width, int Height)[] s_shapes = [(1024, 768), (1280, 800), (1280, 781), (1280, 740), (2560, 1080)];

    private static readonly bool s_isRenewed = Environment.GetEnvironmentVariable("RENEW_SCREENS") is not null;

    private static string Folder => Path.Combine(SourceTree.Root, "tests", "Look", "Screens");

    [OneTimeSetUp]
    public void findScenes()
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
    }

    [OneTimeTearDown]
    public void forgetState() => LookOptions.Read([]);

    [TestCaseSource(nameof(scenes))]
    public void showsWhatItShowed(string scene, string[] states)
    {
        var shown = new StringBuilder();
        foreach (string state in (string[])["", .. states])
            shown.Append(state.Length == 0 ? "" : $"\n=== {state}\n").Append(show(scene, state));

        string file = Path.Combine(Folder, scene + ".txt");
        if (s_isRenewed)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, shown.ToString());
            return;
        }

        Assert.That(File.Exists(file), $"Nothing is written down of '{scene}' yet: ./test --renew");
        string before = File.ReadAllText(file);
        if (before != shown.ToString())
            Assert.Fail($"'{scene}' no longer shows what it did (-) but something else (+). If it shall: ./test --renew\n{LineChanges.tell(before, shown.ToString())}");
    }

    [TestCaseSource(nameof(scenes))]
    public void buttonsStayInReachInWindowsOfAnyShape(string scene, string[] _)
    {
        using var morning = new KnownMorning();
        LookOptions.Read([scene]);
        using var host = new HeadlessHost();
        host.World.Scenes.Load(scene);
        host.Run(2f);
        SceneObject[] buttons = [.. host.World.FindComponents<Button>().Select(static button => button.Owner).Where(isWholeAndInReach)];
        foreach (var (width, height) in s_shapes)
        {
            Screen.Resize(width, height);
            host.Run(0.1f);
            Assert.That(buttons.Where(static button => !isWholeAndInReach(button)).Select(static button => button.Path), Is.Empty, $"{width} x {height}");
        }
    }

    [Test]
    public void noFileOutlivesItsScene()
    {
        string[] known = [.. scenes().Select(static scene => Path.Combine(Folder, scene.Arguments[0] + ".txt"))];
        string[] left = [.. Directory.EnumerateFiles(Folder, "*.txt", SearchOption.AllDirectories).Except(known)];
        if (s_isRenewed)
            Array.ForEach(left, File.Delete);
        else
            Assert.That(left, Is.Empty, "./test --renew removes them");
    }

    private static IEnumerable<TestCaseData> scenes() => typeof(LookOptions).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(static method => method.GetCustomAttributes<SceneSourceAttribute>(), static (method, source) => (source.Name, method))
        .Where(static scene => scene.Name is not (Template.Scene or "look/icons" or "race-player"))
        .OrderBy(static scene => scene.Name, StringComparer.Ordinal)
        .Select(static scene => new TestCaseData(scene.Name, scene.method.GetCustomAttribute<StatesAttribute>()?.States.ToArray() ?? []).SetArgDisplayNames(scene.Name));

    private static string show(string scene, string state)
    {
        using var errors = new HeardErrors();
        using var morning = new KnownMorning();
        LookOptions.Read([scene, "--state", state]);
        using var host = new HeadlessHost();
        host.World.Scenes.Load(scene);
        string shown = settle(host);
        foreach (string click in LookOptions.Current.Clicks)
        {
            string name = click.TrimEnd('?');
            // What a click brings may take its time, such as a horse that comes to be photographed.
            host.RunUntil(() => host.CanTouch(name));
            if (click == name)
                host.Click(name);
            shown = settle(host);
        }

        // One scene shows what players see of an error.
        if (scene != "window/error")
            Assert.That(errors.texts, Is.Empty, $"'{scene}' {state}");
        return dataFolder().Replace(shown, "DATA/");
    }

    /// <summary>Those in lists can be scrolled to.</summary>
    private static bool isWholeAndInReach(SceneObject button) => button.GetComponentInParent<RectMask>() is not null || (TouchFinder.IsInReach(button)
        && button.Rect().GetWorldCorners().Select(CanvasRoot.WorldToScreen).All(static corner => Vector2.Clamp(corner, -Vector2.One, Screen.Size + Vector2.One) == corner));

    private static string settle(HeadlessHost host)
    {
        host.Run(1f);
        string shown = ScreenText.Write(host.World);
        for (float time = 1f; time < Longest; time += 0.5f)
        {
            host.Run(0.5f);
            string now = ScreenText.Write(host.World);
            if (now == shown)
                break;
            shown = now;
        }

        return shown;
    }

    /// <summary>Another one in each run, and cut short where there is no room.</summary>
    [GeneratedRegex(@"\S*/data/")]
    private static partial Regex dataFolder();
}
