/*
 * Hands UIRaceSpinStartWindow its race id and field; null aiHorses becomes an empty field.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceSpinStartWindowData : UIGameWindowData
{
    public int raceId;

    /// <summary>The whole field.</summary>
    public LocalAiHorses? aiHorses;
}
