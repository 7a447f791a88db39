using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UITakePictureWindowData : UIGameWindowData
{
    /// <summary>Belongs to the window from now on. Null when the picture failed.</summary>
    public Texture? screenShotTexture;

    /// <summary>Called before the farm is entered anew.</summary>
    public Action? destroyFromTop;
}
