namespace Fernhoof;

public class UIRaceTrackLengthWindowData : UIGameWindowData
{
    public int worldId;
    public int tournamentId;
}
