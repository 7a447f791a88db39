using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIHorseRoomWindowData : UIGameWindowData
{
    /// <summary>The tab to show first.</summary>
    public eHorseHouseTab eTab;
}
