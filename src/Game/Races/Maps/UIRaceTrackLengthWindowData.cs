/*
 * Tells the race list window which tournament to show.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceTrackLengthWindowData : UIGameWindowData
{
    public int worldId;
    public int tournamentId;
}
