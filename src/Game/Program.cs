using Engine.Audio;
using Engine.Hosting;
using Fernhoof;

AppInfo.Name = "Fernhoof Farm";
AppInfo.Identifier = "com.fernhoof.farm";
Templates.Register(typeof(eScene).Assembly);
switch (args)
{
    case ["race", ..]:
        return RaceCommand.run(args[1..]);
    case ["--script", var file, ..]:
        return ScriptedGame.play(File.ReadAllLines(file));
    // On a machine without a display the game runs for a moment and leaves a picture.
    case ["--picture", var picture, ..]:
        return ScriptedGame.play(["wait 5", $"shot \"{picture}\""]);
}

using var log = new LogFile(Path.Combine(AppInfo.DataFolder, "log.txt"));
PreferenceStore.Current = new FilePreferenceStore(Path.Combine(AppInfo.DataFolder, "save"));
Clock.Current = new SystemClock(PreferenceStore.Current);
Desktop.Opener = Desktop.OpenForReal;
Desktop.Notifier = Desktop.NotifyForReal;
FirebaseAnalytics.sink = EventFile.ofPlayer();
try
{
    using var host = new WindowHost(new WindowOptions { Title = AppInfo.Name });
    using var sound = new SoundCard();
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
