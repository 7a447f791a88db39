using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceWorldMapWindowData : UIGameWindowData
{
    public int worldId;
    public int tourId;

    /// <summary>Entered at once by way of its country; 0 for none.</summary>
    public int raceId;

    /// <summary>The race from whose country the player came; 0 for none.</summary>
    public int backRaceId;
}
