/*
 * Starts the game and turns each way it can fail into a notice. Scripted and picture runs return
 * early, before the lock and the player's save are touched. A normal run takes the lock, opens the
 * save, then sets up log, clock and desktop hooks before the window host loads the intro and runs.
 */
using Engine.Audio;
using Engine.Hosting;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Start;

if (KeyAids.HaveWaited(args))
    return 0;

AppInfo.Name = "Fernhoof Farm";
AppInfo.Identifier = "com.fernhoof.farm";
Templates.Register(typeof(eScene).Assembly);
// Tracing does not end the start: with "--trace" first, neither case below matches, so the normal
// game follows.
if (args is ["--trace", .. var parts])
    GameTrace.begin(parts.FirstOrDefault(""));
switch (args)
{
    case ["--script", var script, ..]:
        return ScriptedGame.play(File.ReadAllLines(script));
    // On a machine without a display the game runs for a moment and leaves a picture.
    case ["--picture", var picture, ..]:
        return ScriptedGame.play(["wait 5", $"shot \"{picture}\""]);
}

ProgramLock? alone;
try
{
    alone = ProgramLock.TryTake(Path.Combine(AppInfo.DataFolder, "running"));
    if (alone is null)
        return StopNotice.show("stop_open");

    AppInfo.CheckWritable(AppInfo.DataFolder);
    PreferenceStore.Current = new FilePreferenceStore(Path.Combine(AppInfo.DataFolder, "save"), SaveVersion.Current);
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    return StopNotice.show("stop_folder", AppInfo.DataFolderPath);
}

// Held until the program returns. Disposal runs in reverse, so the log is closed before the lock
// is let go.
using var held = alone;
using var log = new LogFile(Path.Combine(AppInfo.DataFolder, "log.txt"));
// Comes before the clock, which is built on this store.
if (PreferenceStore.Current.Problems.Contains(StorageProblem.FromNewerVersion))
    return StopNotice.show("stop_newer");

Clock.Current = new SystemClock(PreferenceStore.Current);
Desktop.Opener = Desktop.OpenForReal;
Desktop.Notifier = Desktop.NotifyForReal;
FirebaseAnalytics.sink = EventFile.ofPlayer();
try
{
    using var host = new WindowHost(new WindowOptions { Title = AppInfo.Name, StopsKeyAids = true });
    using var sound = new SoundCard();
    host.World.Scenes.Load(nameof(eScene.Intro));
    host.Run();
    return 0;
}
catch (NoDisplayException)
{
    return StopNotice.show("stop_display");
}
catch (Exception error)
{
    Log.Error("The game had to end", error);
    return StopNotice.show("stop_error");
}
