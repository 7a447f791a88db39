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

// On a machine without a display the game runs for a moment and leaves a picture.
string? picture = args is ["--picture", var file, ..] ? file : null;
ScriptPlayer? script = picture is null ? null : new ScriptPlayer(["wait 5", $"shot \"{picture}\""]);
try
{
    using var host = new WindowHost(new WindowOptions { Title = AppInfo.Name, Script = script });
    using SoundCard? sound = script is null ? new SoundCard() : null;
    host.World.Scenes.Load(nameof(eScene.Intro));
    host.Run();
    return 0;
}
catch (InvalidOperationException error)
{
    Log.Error("The game could not start", error);
    Console.Error.WriteLine(error.Message);
    return 1;
}
