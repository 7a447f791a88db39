namespace Fernhoof;

public class UITrainSelectWindowData : UIGameWindowData
{
    /// <summary>The training ring.</summary>
    public string slotUuid = "";
}
