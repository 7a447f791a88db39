/*
 * Adds a call to GameUIHelper that opens the reward window of a part-time job, packing the level
 * experience and the job id into the window's data.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The window of work that several screens open.</summary>
public static class JobWindows
{
    extension(GameUIHelper windows)
    {
        public void openPartTimeJobRewardWindow(UIHorseLevelExp levelExp, ePartTimeJobId partTimeJobId) => windows.openGameWindow<UIWindow>(new UIPartTimeJobRewardData
        {
            resourceId = eResource.UIPartTimeJobRewardWindow,
            levelExp = levelExp,
            partTimeJobId = partTimeJobId,
        });
    }
}
