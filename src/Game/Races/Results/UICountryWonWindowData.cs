using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UICountryWonWindowData : UIGameWindowData
{
    /// <summary>The country whose last race was won.</summary>
    public int tournamentId;

    /// <summary>It was the last country, too.</summary>
    public bool isWorldWon;

    public string horseName = "";

    /// <summary>Stands in the frame when there is no photo.</summary>
    public string horseUuid = "";

    /// <summary>The photo of the finish, if there is one. It stays with whoever opens the window.</summary>
    public Texture? photo;
}
