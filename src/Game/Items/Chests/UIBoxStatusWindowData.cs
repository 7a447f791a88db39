namespace Fernhoof;

public class UIBoxStatusWindowData : UIGameWindowData
{
    /// <summary>The chest.</summary>
    public string itemUuid = "";
}
