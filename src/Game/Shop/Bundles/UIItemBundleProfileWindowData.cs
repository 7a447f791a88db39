/*
 * Carries the uuid of the offer to open with, and the callback that the window hands to its
 * profile.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public class UIItemBundleProfileWindowData : UIGameWindowData
{
    public string bundleUuid = "";
    public eProfileMode profileMode = eProfileMode.Shop;
    public Action<eItemEvent, object?>? cbReturnItemEvent;
}
