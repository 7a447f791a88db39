namespace Engine.Diagnostics;

/// <summary>One line of the log. <see cref="Exception"/> is set when an error was caught or left uncaught.</summary>
public readonly record struct LogEntry(LogLevel Level, string Text, Exception? Exception)
{
    public override string ToString() =>
        Exception is null ? $"{Level}: {Text}" : $"{Level}: {Text}{Environment.NewLine}{Exception}";
}
