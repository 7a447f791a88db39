using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIHorseTimeReduceWindowData : UIGameWindowData
{
    /// <summary>What the player waits for.</summary>
    public string itemUuid = "";

    /// <summary>The horse, where the farm is not loaded.</summary>
    public LocalMyHorse? myHorse;

    public Action<eItemEvent, object?>? cbReturnHorseEvent;
    public Action? showAdsCallback;
}
