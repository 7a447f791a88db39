using Fernhoof.Widgets;

namespace Fernhoof.Services;

public class UILandScapeControllerData : UIGameWindowData
{
    /// <summary>The player wants to leave: the other games stand beside that question.</summary>
    public bool isQuit;
}
