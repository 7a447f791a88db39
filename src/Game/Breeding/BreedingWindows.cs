/*
 * Opens the mating window while the current one stays active, and passes the caller's optional
 * action on as the callback for its destruction.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>The windows of breeding that several screens open.</summary>
public static class BreedingWindows
{
    extension(GameUIHelper windows)
    {
        public void openMatingWindow(Action? closed = null) => windows.openGameWindow<UIWindow>(new UIMatingWindowData
        {
            resourceId = eResource.UIMatingWindow,
            isInactiveCurrent = false,
            destroyCallback = closed,
        });
    }
}
