/*
 * Carries the uuid by which UIBoxStatusWindow finds its chest.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIBoxStatusWindowData : UIGameWindowData
{
    /// <summary>The chest.</summary>
    public string itemUuid = "";
}
