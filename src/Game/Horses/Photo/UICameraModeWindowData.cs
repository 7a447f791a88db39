using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UICameraModeWindowData : UIGameWindowData
{
    /// <summary>Who stands for the photo.</summary>
    public string horseUuid = "";
}
