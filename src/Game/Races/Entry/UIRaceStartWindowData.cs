using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceStartWindowData : UIGameWindowData
{
    public int raceId;
    public string currentHorseUuid = "";

    /// <summary>The league that the race belongs to.</summary>
    public eLeague leagueKind;

    public LocalAiHorses? aiHorses;

    /// <summary>How well the player rides; see <see cref="LocalRiding.share"/>.</summary>
    public float riding;
}
