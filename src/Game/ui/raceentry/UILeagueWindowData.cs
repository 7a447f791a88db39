/*
 * Carries the league and an optional race to a window.
 */
namespace Fernhoof;

public class UILeagueWindowData : UIGameWindowData
{
    /// <summary>0 for none.</summary>
    public int raceId;

    public eLeague leagueType;
}
