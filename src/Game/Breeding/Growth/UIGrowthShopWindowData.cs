using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIGrowthShopWindowData : UIGameWindowData
{
    /// <summary>Which odds are to be bettered.</summary>
    public eGrowth growthType;

    public string horseUuid = "";

    /// <summary>Told whether an item took effect.</summary>
    public Action<bool>? upgradedCallback;
}
