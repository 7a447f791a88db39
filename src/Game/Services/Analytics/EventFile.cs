/*
 * Appends each event as one line of JSON to the file at the given path. Once that file has grown
 * past 512 KiB, it is moved to a second name ending in .old before the next line is written. The
 * first file fault ends the logging for this instance.
 */
using System.Text.Json;
using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Writes events as lines of JSON into the player's own folder. They never leave this computer.</summary>
public sealed class EventFile(string path) : IAnalyticsSink
{
    private const long MostBytes = 512 * 1024;

    private bool m_isWorking = true;

    public static EventFile ofPlayer() => new(Path.Combine(AppInfo.DataFolder, "events.jsonl"));

    /// <summary>
    /// m_isWorking is read on the later frame, so a write that failed in between is answered with
    /// Unavailable.
    /// </summary>
    public void initialize(Action<eAnalyticsStatus> done) =>
        World.Current.NextFrame(() => done(m_isWorking ? eAnalyticsStatus.Available : eAnalyticsStatus.Unavailable));

    public void logEvent(string name, params EventParameter[] parameters)
    {
        if (!m_isWorking)
            return;

        var entry = new Dictionary<string, object> { ["time"] = Clock.Current.Now.ToString("s"), ["event"] = name };
        // A parameter called "time" or "event" would replace the entry's own value.
        foreach (var parameter in parameters)
            entry[parameter.name] = parameter.value;

        try
        {
            // The older half goes: nobody reads far back.
            if (new FileInfo(path) is { Exists: true, Length: > MostBytes })
                File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, JsonSerializer.Serialize(entry) + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            m_isWorking = false;
            Log.Warning($"Events are not kept: {e.Message}");
        }
    }
}
