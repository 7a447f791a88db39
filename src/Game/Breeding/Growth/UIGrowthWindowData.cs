using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIGrowthWindowData : UIGameWindowData
{
    public string horseUuid = "";
    public bool isFirstScrollItem;
    public bool isLastScrollItem;

    /// <summary>Told which foal was shown last.</summary>
    public Action<string>? returnCallback;
}
