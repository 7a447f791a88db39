namespace Fernhoof;

public class UIHorseTimeReduceWindowData : UIGameWindowData
{
    /// <summary>Whose timer is shortened, on the farm.</summary>
    public string itemUuid = "";

    /// <summary>The same anywhere else.</summary>
    public LocalMyHorse? myHorse;

    /// <summary>Told what the item does now.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent;

    /// <summary>Runs after an advert that was watched to its end.</summary>
    public Action? showAdsCallback;
}
