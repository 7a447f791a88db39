using System.ComponentModel;
using System.Diagnostics;
using Engine.Hosting;

namespace Fernhoof;

/// <summary>
/// Notes for the time after the game has ended. They lie in a file, and the program runs on without a window until the
/// last one is shown or the file is gone: the next game deletes it.
/// </summary>
public static class Reminders
{
    public const string Argument = "--reminders";

    private const string Files = "reminders-*.json";

    private static readonly TimeSpan s_look = TimeSpan.FromSeconds(20);

    /// <summary>Runs this program again with the file. Without it, as in trials, notes end with the game.</summary>
    public static Action<string>? Starter { get; set; }

    public static void keep(List<Note> notes)
    {
        if (Starter is null || notes.Count == 0)
            return;

        string file = Path.Combine(AppInfo.DataFolder, Files.Replace("*", Guid.NewGuid().ToString("N"), StringComparison.Ordinal));
        if (FileHelper.writeJson(file, new Notes { notes = notes }))
            Starter(file);
    }

    /// <summary>Ends what an earlier game left running.</summary>
    public static void forget()
    {
        if (Starter is null || !Directory.Exists(AppInfo.DataFolder))
            return;

        foreach (string file in Directory.GetFiles(AppInfo.DataFolder, Files))
            File.Delete(file);
    }

    public static void startForReal(string file)
    {
        string program = Environment.ProcessPath ?? "";
        List<string> arguments = [Argument, file];
        if (Path.GetFileNameWithoutExtension(program) == "dotnet")
            arguments.Insert(0, Environment.GetCommandLineArgs()[0]);
        try
        {
            using Process? _ = Process.Start(new ProcessStartInfo(program, arguments));
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"There will be no reminders: {e.Message}");
        }
    }

    /// <summary>Shows the notes of a file, each in its time. A computer that slept shows late what it missed.</summary>
    public static async Task show(string file, TimeProvider time)
    {
        List<Note> notes = FileHelper.readJson<Notes>(file)?.notes ?? [];
        while (notes.Count > 0 && File.Exists(file))
        {
            long now = time.GetUtcNow().Ticks;
            foreach (Note due in notes.FindAll(note => note.dueTicks <= now))
            {
                Desktop.Notify(AppInfo.Name, due.message);
                notes.Remove(due);
            }

            if (notes.Count > 0)
                await Task.Delay(s_look, time).ConfigureAwait(false);
        }

        File.Delete(file);
    }

    public class Notes
    {
        public List<Note> notes = [];
    }

    public class Note
    {
        /// <summary>Universal time.</summary>
        public long dueTicks;

        public string message = "";
    }
}
