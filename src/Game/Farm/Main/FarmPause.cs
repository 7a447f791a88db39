using Fernhoof.Client;

namespace Fernhoof.Farm;

/// <summary>Nothing new befalls the horses while the player is busy with one of them.</summary>
public static class FarmPause
{
    public static void begin() => Receivers.tell<IHorseEvents>(static events =>
    {
        events.isPause = true;
        events.closeHorseFeedEventIcon();
    });

    public static void end() => Receivers.tell<IHorseEvents>(static events => events.isPause = false);
}
