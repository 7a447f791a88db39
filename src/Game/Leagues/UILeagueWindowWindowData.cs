/*
 * Tells the league window which league to open on: that of raceId when it is not 0, else
 * leagueType.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public class UILeagueWindowWindowData : UIGameWindowData
{
    /// <summary>0 for none.</summary>
    public int raceId;

    public eLeague leagueType;
}
