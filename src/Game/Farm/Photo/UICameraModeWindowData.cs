using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UICameraModeWindowData : UIGameWindowData
{
    /// <summary>Who stands for the photo.</summary>
    public string horseUuid = "";
}
