namespace Fernhoof;

/// <summary>Something that waits for the player in the league service's inventory.</summary>
public class OnlineItem
{
    public string ItemInstanceId = "";
    public string DisplayName = "";
    public int RemainingUses;
}
