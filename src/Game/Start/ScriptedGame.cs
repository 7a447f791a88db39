using Engine.Hosting;
using Fernhoof.Scenery;

namespace Fernhoof.Start;

/// <summary>
/// Plays the real game from a script: with a fresh save, a counted clock and known dice, so that every run is the same and
/// the player's own farm is left alone.
/// </summary>
public static class ScriptedGame
{
    private static readonly DateTime s_morning = new(2026, 5, 4, 9, 0, 0, DateTimeKind.Local);

    /// <param name="lines">See <see cref="ScriptPlayer"/> for the commands.</param>
    /// <param name="width">Of the window.</param>
    /// <param name="height">Of the window.</param>
    /// <param name="saveFolder">Where progress is kept from one run to the next; null begins anew and keeps nothing.</param>
    /// <returns>0 when all went well, 1 when a command could not be followed or the game reported an error.</returns>
    public static int play(IEnumerable<string> lines, int width = 1280, int height = 720, string? saveFolder = null)
    {
        string folder = saveFolder ?? Directory.CreateTempSubdirectory("fernhoof").FullName;
        AppInfo.DataFolder = folder;
        PreferenceStore.Current = new FilePreferenceStore(Path.Combine(folder, "save"), SaveVersion.Current);
        var clock = new ManualClock(s_morning);
        Clock.Current = clock;
        RandomSource.Current = new RandomSource(1);
        int errors = 0;
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Trace)
                return;
            Console.Error.WriteLine(entry);
            errors += entry.Level == LogLevel.Error ? 1 : 0;
        };

        var script = new ScriptPlayer(lines);
        using (var host = new WindowHost(new WindowOptions { Title = AppInfo.Name, Width = width, Height = height, Script = script }))
        {
            host.World.FrameBegan += () => clock.Advance(host.World.Time.UnscaledDelta);
            host.World.Scenes.Load(nameof(eScene.Intro));
            host.Run();
        }
        if (script.Failure is not null)
            Console.Error.WriteLine(script.Failure);
        if (saveFolder is null)
            Directory.Delete(folder, recursive: true);
        return script.Failure is null && errors == 0 ? 0 : 1;
    }
}
