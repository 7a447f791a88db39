/*
 * Shows a scene, a template or a scripted game from the command line, to save pictures, measure
 * frames or compare two variants. Templates are registered first, because the lists of names and
 * the checks below read them. Comparison and scripted game return early with their own exit codes.
 * Otherwise the options are turned into script lines, which a ScriptPlayer runs inside a
 * WindowHost.
 */
using Engine.Diagnostics;
using Engine.Hosting;
using Engine.Maths;
using Engine.Rendering;
using Fernhoof.Look;
using Fernhoof.Look.Scenes;
using Fernhoof.Start;
using Fernhoof.Unused;
using Fernhoof.Widgets;

const string Usage = """
    usage: look NAME [OUT.png] [--size 1280x720] [--time SECONDS[,SECONDS...]] [--state STATE] [--language Ru]
           look --script FILE          play the game from a script of commands and save the pictures that it asks for
                                       (--save FOLDER keeps the progress from run to run, --trace TEXT prints the requests,
                                       answers and messages that hold this text; "" prints all)
           look NAME --benchmark 300   measure frames as a player gets them
                                       (--all draws also those that would look the same, --relief 2 with a step of the brake)
           look NAME --benchmark 300 --build FOLDER --against [OPTIONS]
                                       measure in turn with other options, or with the build in another checkout
           Without --time the picture is taken when the scene has settled.
           --state "4 > Photo > Bubble" clicks through windows that open only during play.
    """;

Templates.Register(typeof(Theme).Assembly);
// The game's own scenes need all that a started game has: a script shows them.
string[] played = [.. Templates.SceneNames];
// Registered after played was filled, so that the list of scenes printed below can leave out the
// game's own.
Templates.Register(typeof(LookOptions).Assembly);
Templates.Register(typeof(UnusedRules).Assembly);
LookOptions options;
try
{
    options = LookOptions.Read(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(Usage);
    return 2;
}
if (options.Name.Length == 0 && options.Script.Length == 0)
{
    Console.WriteLine(Usage);
    Console.WriteLine("Scenes: " + string.Join(", ", Templates.SceneNames.Except([.. played, Template.Scene, Race.Interface]).Order()));
    Console.WriteLine("Templates: " + string.Join(", ", Templates.Paths.Where(Template.CanShow).Order()));
    return 2;
}
if (options is { Benchmark: > 0, Against: { } others })
{
    // The other build may be older and know fewer options: it is given its own alone.
    string[] frames = ["--benchmark", $"{options.Benchmark}"];
    // The first variant is all that stands before --against, less --build and its folder, which
    // concern the second alone. Lacking --against, the started program measures instead of
    // comparing again.
    string[] own = [.. args.TakeWhile(static word => word != "--against")];
    int build = Array.IndexOf(own, "--build");
    return Comparison.Run(build < 0 ? own : [.. own[..build], .. own[(build + 2)..]], [options.Name, .. frames, .. others], options.Build);
}
// Refused before a window opens. Names that are no template pass, since they may be scenes.
if (Templates.Exists(options.Name) && !Template.CanShow(options.Name))
{
    Console.Error.WriteLine($"'{options.Name}' shows nothing by itself.");
    return 2;
}

if (options.Script.Length > 0)
{
    AppInfo.Name = "Fernhoof Farm";
    // An empty text still starts the trace; only null, when the option is absent, leaves it off.
    if (options.Trace is { } part)
        GameTrace.begin(part);
    return ScriptedGame.play(File.ReadAllLines(options.Script), options.Width, options.Height, options.SaveFolder);
}

int errors = 0;
// Attached before the host is made, so that errors logged while it starts count towards the exit
// code too.
Log.Written += entry =>
{
    Console.Error.WriteLine(entry);
    errors += entry.Level == LogLevel.Error ? 1 : 0;
};
// A fixed seed gives each run the same sequence of random numbers.
RandomSource.Current = new RandomSource(1);
// Away from the player's own files. The script that starts this program empties its temporary folder.
AppInfo.DataFolder = Directory.CreateTempSubdirectory("look").FullName;

string scene = Templates.Exists(options.Name) ? Template.Scene : options.Name;
string picture = options.File.Length > 0 ? options.File : $"pictures/{options.Name}.png";
// Each click waits for the scene to settle first. "Photo" becomes settle and click "Photo", while
// "Bubble?" becomes settle and wait "Bubble".
List<string> lines = [$"scene \"{scene}\"", .. options.Clicks.SelectMany(static name => new[] { "settle", name.EndsWith('?') ? $"wait \"{name[..^1]}\"" : $"click \"{name}\"" })];
if (options.Times.Length == 0 && options.Benchmark == 0)
    lines.AddRange(["settle", $"shot \"{picture}\""]);
float passed = 0f;
for (int i = 0; i < options.Times.Length; i++)
{
    // Times count from the start but wait takes a span, so the time already passed is subtracted:
    // --time 2,5 gives wait 2 and then wait 3.
    lines.Add(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"wait {options.Times[i] - passed}"));
    passed = options.Times[i];
    // More than one picture: they are numbered.
    string file = options.Times.Length == 1 ? picture : Path.ChangeExtension(picture, $"{i + 1:00}.png");
    if (options.Benchmark == 0)
        lines.Add($"shot \"{file}\"");
}
// Keeps the script waiting while FrameTimes steps the host.
if (options.Benchmark > 0)
    lines.Add("wait 100000");

var script = new ScriptPlayer(lines);
// What a player without a graphics card gets; single pictures are always drawn as finely as can be.
RenderSettings.Quality = options.Quality ?? RenderQuality.Medium;
RenderSettings.Relief = options.Relief;
using var host = new WindowHost(new WindowOptions
{
    Title = "Look",
    Width = options.Width,
    Height = options.Height,
    Script = script,
    DrawsAsPlayed = options.Benchmark > 0 || options.Quality is not null,
    DrawsAll = options.DrawsAll,
});
if (options.Benchmark > 0)
{
    // Measure calls the host frame by frame, so Run is not used here. The last of the --time
    // values tells how many seconds pass before measuring.
    FrameTimes.Measure(host, options.Benchmark, passed);
    return 0;
}
host.Run();
if (script.Failure is { } failure)
    Console.Error.WriteLine(failure);
// A single logged error is enough for exit code 1, even if the picture was saved.
return errors > 0 || script.Failure is not null ? 1 : 0;
