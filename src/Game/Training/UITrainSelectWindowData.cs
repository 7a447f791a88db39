namespace Fernhoof;

public class UITrainSelectWindowData : UIGameWindowData
{
    /// <summary>Who is to learn.</summary>
    public string itemUuid = "";

    /// <summary>The training ring.</summary>
    public string slotUuid = "";
}
