/*
 * Extension methods on GameUIHelper build the window data for a farm screen and pass it to
 * openGameWindow, so callers supply only what varies.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The windows of the farm that several screens open.</summary>
public static class FarmWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>The farm and its income; before the first upgrade, the way to it.</summary>
        public void openFarmStatusWindow(Action? collectCallback)
        {
            // The negated pattern holds for a missing Ground building as well as for level 0; from
            // level 1 on the status window opens.
            bool isFirstUpgrade = ItemHelper.instance.findBuildingByType(eFarmHouse.Ground) is not { level: > 0 };
            // The callback goes into destroyCallback for the first upgrade but into
            // collectCallback for the status window, so the choice of window also decides which
            // event the caller hears of.
            UIGameWindowData data = isFirstUpgrade
                ? new UIGameWindowData { resourceId = eResource.UIFarmFirstUpgradeWindow, destroyCallback = collectCallback }
                : new UIFarmStatusWindowData { resourceId = eResource.UIFarmStatusWindow, collectCallback = collectCallback };
            data.posLayer = eUIPos.MiddleTop;
            data.isInactiveCurrent = false;
            windows.openGameWindow<UIWindow>(data);
        }

        public void openChestWindow(string itemUuid, int boxId, eBoxOpenType openType, bool isQueue = false) => windows.openGameWindow<UIWindow>(new UIOpenChestWindowData
        {
            resourceId = eResource.UIOpenChestWindow,
            posLayer = eUIPos.Top,
            isQueue = isQueue,
            itemUuid = itemUuid,
            boxId = boxId,
            openType = openType,
        });
    }
}
