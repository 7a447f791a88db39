using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The windows of races that several screens open.</summary>
public static class RaceWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>Asks whether the player rides or looks on. A rank of -1 is not known yet.</summary>
        /// <param name="runner">Tells who runs.</param>
        public void openRaceSelectWindow(int raceId, int myRank, int totalRank, Func<LocalMyHorse?> runner, Action<eGameWatchType> callback) => windows.openGameWindow<UIWindow>(new UIRaceSelectWindowData
        {
            resourceId = eResource.UIRaceSelectWindow,
            isInactiveCurrent = false,
            raceId = raceId,
            myRank = myRank,
            totalRank = totalRank,
            cbReturnEvent = mode => start(runner(), () => callback(mode)),
        });

        /// <summary>Leaves the race for the farm. Time stands still until the player has decided.</summary>
        public void openGiveUpRaceMsgBox() => windows.openCommonMsgBox("common_pause", StringHelper.get(RaceCourse.isSpin ? "spin_leave" : "system_pause01"), static () =>
        {
            TimeHelper.clearPauseReferenceCount();
            TimeHelper.restoreTimeScale();
            DecidedRace.leave();
            GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
        })?.setPause(true);

        public void openExhaustHorseShoeWindow(bool isChangeEquip, int exhaustHorseShoeId) => windows.openGameWindow<UIWindow>(new UIExhaustHorseShoeWindowData
        {
            resourceId = eResource.UIExhaustHorseShoeWindow,
            isInactiveCurrent = false,
            itemId = exhaustHorseShoeId,
            isChangeEquip = isChangeEquip,
        });
    }

    /// <summary>
    /// The shop may have lain over the last question, and the runner was sold or lent out there: then the entry shows who can run.
    /// </summary>
    private static void start(LocalMyHorse? runner, Action start)
    {
        if (runner is { isIdle: true })
            start();
        else
            UIHelper.instance.closeWindow(nameof(eResource.UIRaceSelectWindow));
    }
}
