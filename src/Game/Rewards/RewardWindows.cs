/*
 * Opens the present and login reward windows as plain UIWindow instances told apart by resource
 * id, with the caller deciding through isQueue.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The windows of gifts that several screens open.</summary>
public static class RewardWindows
{
    extension(GameUIHelper windows)
    {
        // Unlike the login window, this sets isInactiveCurrent to false and hands closed over as
        // destroyCallback.
        public void openPresentWindow(bool isQueue, Action? closed = null) => windows.openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UIPresentWindow,
            isInactiveCurrent = false,
            isQueue = isQueue,
            destroyCallback = closed,
        });

        public void openLoginRewardWindow(bool isQueue) => windows.openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UILoginRewardWindow,
            isQueue = isQueue,
        });
    }
}
