/*
 * Carries the row id of one item to its window.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public class UIItemUpgradeData : UIGameWindowData
{
    /// <summary>The item.</summary>
    public int rowId;
}
