using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>The windows of the shop that several screens open.</summary>
public static class ShopWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>Whether there is a page about another edition of the game.</summary>
        public static bool isOtherEdition => GameTableHelper.instance.getRow<CorvantaSteamRow>(eTable.CorvantaSteam, 1) is { steamUrl.Length: > 0 };

        /// <summary>Tells of the game's other edition, when there is a page about it.</summary>
        public void openCorvantaSteamWindow()
        {
            if (GameUIHelper.isOtherEdition)
            {
                windows.openGameWindow<UIWindow>(new UIGameWindowData
                {
                    resourceId = eResource.UICorvantaSteamWindow,
                    isInactiveCurrent = false,
                    isQueue = true,
                });
            }
        }

        public void openBundleItemWindow(string itemUuid, bool isQueue, Action<eItemEvent, object?>? cb, Action? destroyCallback) => windows.openGameWindow<UIWindow>(new UIItemBundleProfileWindowData
        {
            resourceId = eResource.UIItemBundleProfileWindow,
            isQueue = isQueue,
            bundleUuid = itemUuid,
            cbReturnItemEvent = cb,
            destroyCallback = destroyCallback,
        });
    }
}
