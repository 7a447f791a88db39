using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIMatingWindowData : UIGameWindowData
{
    /// <summary>The tab of the stable to go back to.</summary>
    public eHorseHouseTab horseHouseTab;

    public Action<eItemEvent, object?>? cbReturnHorseEvent;
}
