namespace Fernhoof;

public class UIRaceLeagueStartWindowData : UIGameWindowData
{
    public int raceId;
    public LocalAiHorses? aiHorses;
    public eLeague leagueKind;
}
