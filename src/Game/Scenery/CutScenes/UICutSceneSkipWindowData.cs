using Fernhoof.Widgets;

namespace Fernhoof.Scenery;

public class UICutSceneSkipWindowData : UIGameWindowData
{
    /// <summary>The horse that the scene is about.</summary>
    public string item_uuid = "";
}
