namespace Fernhoof;

public class UIItemUpgradeData : UIGameWindowData
{
    /// <summary>The item.</summary>
    public int rowId;
}
