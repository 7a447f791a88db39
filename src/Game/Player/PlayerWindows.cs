using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The windows about the player that several screens open.</summary>
public static class PlayerWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>False when it could not be opened.</summary>
        public bool openLevelUpWindow(LocalBaseItem? gold, LocalBaseItem? gem, int userLevel, LocalBaseItem? farmGround, Action? closed = null) => windows.openGameWindow<UIWindow>(new UILevelUpWindowData
        {
            resourceId = eResource.UILevelUpWindow,
            isInactiveCurrent = false,
            gold = gold,
            gem = gem,
            userLevel = userLevel,
            farmGround = farmGround,
            destroyCallback = closed,
        }) is not null;

        public void openPlayerInfoWindow() => windows.openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UIPlayerInfoWindow,
        });

        /// <summary>Pointing at the saving of the game waits for other windows that queue.</summary>
        public void openOptionWindow(bool isHighlightCloud) => windows.openGameWindow<UIWindow>(new UIOptionWindowData
        {
            resourceId = eResource.UIOptionWindow,
            isInactiveCurrent = false,
            isQueue = isHighlightCloud,
            isHighlightCloud = isHighlightCloud,
        });
    }
}
