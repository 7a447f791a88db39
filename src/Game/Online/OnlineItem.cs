namespace Fernhoof.Online;

/// <summary>Something that waits for the player in the league service's inventory.</summary>
public class OnlineItem
{
    public string ItemId = "";
    public string ItemInstanceId = "";
    public string ItemClass = "";
    public string DisplayName = "";
    public int RemainingUses;
}

/// <summary>A container that the player wants to open.</summary>
public class PresentItem
{
    /// <summary>The catalogue that it comes from.</summary>
    public string storeName = "";

    public string item_Instanceid = "";
}
