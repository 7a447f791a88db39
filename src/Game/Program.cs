using Engine.Audio;
using Engine.Hosting;
using Fernhoof;

AppInfo.Name = "Fernhoof Farm";
Templates.Register(typeof(eScene).Assembly);
if (args is ["race", ..])
    return RaceCommand.run(args[1..]);

using var log = new LogFile(Path.Combine(AppInfo.DataFolder, "log.txt"));
PreferenceStore.Current = new FilePreferenceStore(Path.Combine(AppInfo.DataFolder, "save"));
Clock.Current = new SystemClock(PreferenceStore.Current);
Desktop.Opener = Desktop.OpenForReal;
Desktop.Notifier = Desktop.NotifyForReal;
FirebaseAnalytics.sink = EventFile.ofPlayer();

// On a machine without a display the game runs for a moment and leaves a picture.
ScriptPlayer? script = args switch
{
    ["--picture", var picture, ..] => new ScriptPlayer(["wait 5", $"shot \"{picture}\""]),
    ["--script", var file, ..] => new ScriptPlayer(File.ReadAllLines(file)),
    _ => null,
};
try
{
    using var host = new WindowHost(new WindowOptions { Title = AppInfo.Name, Script = script });
    using SoundCard? sound = script is null ? new SoundCard() : null;
    host.World.Scenes.Load(nameof(eScene.Intro));
    host.Run();
    if (script?.Failure is not { } failure)
        return 0;

    Console.Error.WriteLine(failure);
    return 1;
}
catch (InvalidOperationException error)
{
    Log.Error("The game could not start", error);
    Console.Error.WriteLine(error.Message);
    return 1;
}
