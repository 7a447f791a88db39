using System.Globalization;
using Engine.Timing;

namespace Engine.Diagnostics;

/// <summary>
/// Keeps the warnings and errors of this run in a text file, so that a fault seen by a player can be looked into.
/// The file of the run before is kept beside it with the ending ".old".
/// </summary>
public sealed class LogFile : IDisposable
{
    // A fault that repeats each frame must not fill the disk.
    private const int MaximumEntries = 2000;

    private readonly StreamWriter? _writer;
    private int _entryCount;

    /// <summary>Starts a new file. Where none can be written, nothing is kept.</summary>
    public LogFile(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (File.Exists(path))
                File.Move(path, path + ".old", overwrite: true);

            _writer = new StreamWriter(path) { AutoFlush = true };
            Log.Written += Keep;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log: {exception.Message}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Keep;
        try
        {
            _writer?.Dispose();
        }
        catch (IOException)
        {
            // On a full disk the last line is still waiting to be written, and stays unwritten.
        }
    }

    private void Keep(LogEntry entry)
    {
        if (entry.Level == LogLevel.Trace || _entryCount >= MaximumEntries)
            return;

        _entryCount++;
        string time = Clock.Current.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        try
        {
            _writer!.WriteLine($"{time} {entry}");
        }
        catch (IOException)
        {
            // A full disk: the game matters more than its log, and reporting this would come back here.
            _entryCount = MaximumEntries;
        }
    }
}
