namespace Engine.Diagnostics;

/// <summary>
/// One line of the log. <see cref="Exception"/> is set only for an error that no code dealt with: the game tells the
/// player about those. Who handles an error logs its message as text.
/// </summary>
public readonly record struct LogEntry(LogLevel Level, string Text, Exception? Exception)
{
    public override string ToString() =>
        Exception is null ? $"{Level}: {Text}" : $"{Level}: {Text}{Environment.NewLine}{Exception}";
}
