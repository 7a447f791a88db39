namespace Fernhoof;

/// <summary>What messages ask of the events that befall horses.</summary>
public interface IHorseEvents
{
    void checkFollowEvent();

    /// <summary>Ends what is going on and begins anew.</summary>
    void run();

    /// <summary>The farm is left.</summary>
    void stop();
}
