using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public class UIItemBuyWindowWindowData : UIGameWindowData
{
    /// <summary>The item that makes the missing tickets.</summary>
    public string uuid = "";

    public Action<eItemEvent, object?>? cbReturn;
}
