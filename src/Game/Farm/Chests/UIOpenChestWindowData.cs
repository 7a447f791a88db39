/*
 * Tells UIOpenChestWindow which chest to open, what kind it is and in which way.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIOpenChestWindowData : UIGameWindowData
{
    /// <summary>The chest.</summary>
    public string itemUuid = "";

    public int boxId;
    public eBoxOpenType openType;
}
