namespace Fernhoof;

/// <summary>Where the game's events go.</summary>
public interface IAnalyticsSink
{
    /// <summary>Answers on a later frame whether events are kept.</summary>
    void initialize(Action<bool> done);

    void logEvent(string name, string? parameterName, string? parameterValue);
}
