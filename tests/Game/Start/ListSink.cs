/*
 * Turns each event into one line of text that tests can compare. The answer to initialize comes a
 * frame later, so it needs a world that is running.
 */
using Engine.Objects;
using Fernhoof.Services;

namespace Fernhoof.Tests;

/// <summary>Keeps events as "name parameter=value ...".</summary>
internal sealed class ListSink : IAnalyticsSink
{
    public List<string> events { get; } = [];

    public void initialize(Action<eAnalyticsStatus> done) => World.Current.NextFrame(() => done(eAnalyticsStatus.Available));

    public void logEvent(string name, params EventParameter[] parameters) =>
        events.Add(string.Join(" ", [name, .. parameters.Select(parameter => $"{parameter.name}={parameter.value}")]));
}
