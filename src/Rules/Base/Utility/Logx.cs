using System.Globalization;

namespace MurvexHelper;

/// <summary>
/// The game's own trace, switched on by the debug settings. Call sites ask <see cref="isActive"/> first, so that a
/// build without it pays nothing for putting texts together. Uncaught errors reach <see cref="Log"/> without it.
/// </summary>
public static class Logx
{
    private static eLevel m_level = eLevel.All;
    private static string? m_filter;

    public enum eLevel
    {
        Off,
        Error,
        Warn,
        Trace,
        All,
    }

    public static bool isActive { get; set; }

    public static void setLevel(eLevel level) => m_level = level;

    /// <summary>Messages that contain this text are written whatever the level.</summary>
    public static void setFilter(string? filter) => m_filter = filter;

    public static void trace(object? message) => write(eLevel.Trace, message?.ToString());

    public static void trace(string? message) => write(eLevel.Trace, message);

    public static void trace(string format, params object?[] args) => write(eLevel.Trace, format, args);

    public static void warn(object? message) => write(eLevel.Warn, message?.ToString());

    public static void warn(string? message) => write(eLevel.Warn, message);

    public static void warn(string format, params object?[] args) => write(eLevel.Warn, format, args);

    public static void error(object? message) => write(eLevel.Error, message?.ToString());

    public static void error(string? message) => write(eLevel.Error, message);

    public static void error(string format, params object?[] args) => write(eLevel.Error, format, args);

    /// <summary>Reports a wrong argument; the program goes on.</summary>
    public static void assert(bool condition, string format = "Assertion failed", params object?[] args)
    {
        if (!condition)
            write(eLevel.Error, format, args);
    }

    /// <summary>Drops an error that the caller has dealt with. For one that matters use <see cref="Log"/>.</summary>
    public static void exception(Exception _)
    {
    }

    private static bool isEnable(string? message, eLevel level) =>
        message is not null && (isFiltered(message) || m_level >= level);

    private static bool isFiltered(string message) =>
        !string.IsNullOrEmpty(m_filter) && message.Contains(m_filter, StringComparison.Ordinal);

    private static void write(eLevel level, string? format, params object?[] args)
    {
        // The test is made on the format, so that a filter names a kind of message and not its content.
        if (!isActive || !isEnable(format, level))
            return;

        string text = args.Length == 0 ? format! : string.Format(CultureInfo.InvariantCulture, format!, args);
        switch (level)
        {
            case eLevel.Error:
                Log.Error(text);
                break;
            case eLevel.Warn:
                Log.Warning(text);
                break;
            default:
                Log.Trace(text);
                break;
        }
    }
}
