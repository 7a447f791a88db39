/*
 * Adds openers for the mission and quest windows to GameUIHelper as extension methods; each packs
 * its arguments into a data object and hands that to openGameWindow.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>The windows of missions that several screens open.</summary>
public static class MissionWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>Shows a mission first; 0 for none.</summary>
        public void openMissionWindow(int missionId) => windows.openGameWindow<UIWindow>(new UIMissionWindowData
        {
            resourceId = eResource.UIMissionWindow,
            isInactiveCurrent = false,
            missionId = missionId,
        });

        public void openQuestWindow(bool isQueue)
        {
            // While a quest window exists the call does nothing, and its isQueue is dropped too.
            if (windows.isExistWindow(eResource.UIQuestWindow))
                return;

            windows.openGameWindow<UIWindow>(new UIGameWindowData
            {
                resourceId = eResource.UIQuestWindow,
                isQueue = isQueue,
            });
        }
    }
}
