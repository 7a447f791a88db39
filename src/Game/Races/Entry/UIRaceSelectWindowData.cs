using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceSelectWindowData : UIGameWindowData
{
    public int raceId;

    /// <summary>Told whether the player rides.</summary>
    public Action<eGameWatchType>? cbReturnEvent;

    /// <summary>The runner's place in the bets, from 1; -1: unknown.</summary>
    public int myRank;

    public int totalRank;
}
