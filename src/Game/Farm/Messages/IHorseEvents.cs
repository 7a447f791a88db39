namespace Fernhoof.Farm;

/// <summary>What messages ask of the events that befall horses.</summary>
public interface IHorseEvents
{
    /// <summary>While it is set nothing new befalls the horses.</summary>
    bool isPause { get; set; }

    /// <summary>What is going on now.</summary>
    eItemEvent horseEvent { get; }

    /// <summary>Whether a horse at play has just been hurt.</summary>
    bool checkSelfPlayInjuryEvent();

    /// <summary>Takes away the bubble of a horse that wants to be fed.</summary>
    void closeHorseFeedEventIcon();

    void checkFollowEvent();

    /// <summary>Ends what is going on and begins anew.</summary>
    void run();

    /// <summary>The farm is left.</summary>
    void stop();
}
