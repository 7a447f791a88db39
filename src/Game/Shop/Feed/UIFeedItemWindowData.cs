namespace Fernhoof;

public class UIFeedItemWindowData : UIGameWindowData
{
    /// <summary>Who is hungry.</summary>
    public string horseUuid = "";
}
