namespace Fernhoof;

public class UITrainingStartWindowData : UIGameWindowData
{
    /// <summary>The training ring.</summary>
    public string slotUuid = "";
}
