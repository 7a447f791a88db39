using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceCountryMapWindowData : UIGameWindowData
{
    /// <summary>The world.</summary>
    public eContinental eContinent;

    /// <summary>The row of the country in the tournament table; 0 for none.</summary>
    public int eCountrySelect;

    /// <summary>0 for none.</summary>
    public int raceId;

    public bool isAutoEntrance;
}
