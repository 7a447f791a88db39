/*
 * Carries the uuid of one chest to its window.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public class UIBoxStatusWindowData : UIGameWindowData
{
    /// <summary>The chest.</summary>
    public string itemUuid = "";
}
