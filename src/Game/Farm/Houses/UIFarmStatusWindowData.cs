using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIFarmStatusWindowData : UIGameWindowData
{
    /// <summary>Runs when the income was collected.</summary>
    public Action? collectCallback;

    public Action<eItemEvent, object?>? cbReturnItemEvent;
}
