using Engine.Hosting;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>
/// One sentence about why the game can't be played now, in a window of its own. It needs no save, no service and no scene of
/// the game. Without a display the desktop is asked to show it.
/// </summary>
public static class StopNotice
{
    /// <summary>Returns when the player has closed it, with the program's exit code.</summary>
    public static int show(string code, params object[] args)
    {
        string text = findText(code, args);
        Log.Error(text);
        Console.Error.WriteLine(text);
        try
        {
            using var host = new WindowHost(new WindowOptions { Title = AppInfo.Name, Width = 960, Height = 540 });
            host.World.Add(build(text));
            host.Run();
        }
        catch (Exception error)
        {
            // Whatever it is: drawing may be the very thing that stopped the game.
            Log.Warning($"No window for it: {error.Message}");
            Desktop.Alert(AppInfo.Name, text);
        }

        return 1;
    }

    [Template("UI/Prefab/StopNotice")]
    private static SceneObject build() => build(StringHelper.get("stop_newer"));

    private static SceneObject build(string text) => new("StopNotice", new RectTransform())
    {
        Components = [new CanvasRoot()],
        Children =
        [
            Ui.box("Sky", RectTransform.Fill(), Theme.Sky),
            Ui.window("Notice", 800f, 340f, "", close: null,
                Ui.paragraph("Text", RectTransform.Fill(48f, 44f, 48f, 120f), text, 26f, align: Anchor.Center),
                Ui.button("Quit", RectTransform.At(Anchor.Bottom, 0f, 32f, 260f, 72f), StringHelper.get("label_quit"), static () => World.Current.Quit())),
        ],
    };

    /// <summary>The game may have stopped before it read its texts.</summary>
    private static string findText(string code, object[] args)
    {
        if (!GameTableHelper.isReady)
        {
            LanguageHelper.language = LanguageHelper.getDeviceLanguage();
            GameTableHelper.instance.initialize(GameTables.all);
        }

        return StringHelper.get(code, args);
    }
}
