/*
 * Collects the text of each entry logged as an error from construction until Dispose, which also
 * frees the object from the static event.
 */
using Engine.Diagnostics;

namespace Fernhoof.Tests;

/// <summary>The errors that are logged while it exists.</summary>
internal sealed class HeardErrors : IDisposable
{
    public HeardErrors() => Log.Written += hear;

    public List<string> texts { get; } = [];

    public void Dispose() => Log.Written -= hear;

    private void hear(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            texts.Add(entry.ToString());
    }
}
