namespace Fernhoof.Services;

/// <summary>Whether events can be kept.</summary>
public enum eAnalyticsStatus
{
    Available = 0,
    Unavailable = 1,
    NoAnswer = 2,
}

/// <summary>A value that goes with an event: a text or a whole number.</summary>
public readonly record struct EventParameter(string name, object value);

/// <summary>Where the game's events go.</summary>
public interface IAnalyticsSink
{
    /// <summary>Answers on a later frame. Events may be logged before.</summary>
    void initialize(Action<eAnalyticsStatus> done);

    void logEvent(string name, params EventParameter[] parameters);
}
