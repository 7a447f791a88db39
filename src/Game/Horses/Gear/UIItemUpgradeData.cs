/*
 * Carries the row id that UIItemUpgrade reads in initialize.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIItemUpgradeData : UIGameWindowData
{
    /// <summary>The item.</summary>
    public int rowId;
}
