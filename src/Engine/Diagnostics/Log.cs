namespace Engine.Diagnostics;

/// <summary>
/// The one log of the process. Whoever wants the lines (console, file, error box, a test) listens to
/// <see cref="Written"/>; nobody listening costs nothing.
/// </summary>
public static class Log
{
    /// <summary>Raised on the caller's stack for each line. A listener may itself write to the log.</summary>
    public static event Action<LogEntry>? Written;

    public static void Trace(string text) => Write(new LogEntry(LogLevel.Trace, text, null));

    public static void Warning(string text) => Write(new LogEntry(LogLevel.Warning, text, null));

    public static void Error(string text) => Write(new LogEntry(LogLevel.Error, text, null));

    /// <summary>For an error that no code deals with.</summary>
    public static void Error(string text, Exception exception) =>
        Write(new LogEntry(LogLevel.Error, text, exception));

    private static void Write(LogEntry entry) => Written?.Invoke(entry);
}
