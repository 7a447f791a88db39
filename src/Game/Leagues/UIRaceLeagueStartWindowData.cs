/*
 * Holds what a league race window is given when it opens.
 */
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public class UIRaceLeagueStartWindowData : UIGameWindowData
{
    public int raceId;
    public LocalAiHorses? aiHorses;
    public eLeague leagueKind;
}
