using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UICutSceneSkipWindowData : UIGameWindowData
{
    /// <summary>The horse that the scene is about.</summary>
    public string item_uuid = "";
}
