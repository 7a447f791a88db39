using System.Collections;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Leagues;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>
/// Begins the new day on a farm that was left open over midnight. It waits until the player is on the pasture, so that
/// no window, race or lesson is disturbed. Only what there is to do and to get each day makes way: it would be yesterday's.
/// </summary>
public class FarmNewDay : Component
{
    private static readonly eResource[] s_ofTheDay = [eResource.UIQuestWindow, eResource.UIPartTimeJobWindow];

    protected override void OnStart() => StartRoutine(coWatch());

    private IEnumerator coWatch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1f);
            if (!GameServer.getInstance().isNewDay)
                continue;

            if (FarmPause.isPastureFree)
                beginDay();
            else if (Array.Find(s_ofTheDay, GameUIHelper.getInstance().isCurrentWindow) is not eResource.None and { } window)
                GameUIHelper.getInstance().closeWindowByAnimation(window);
        }
    }

    private void beginDay()
    {
        if (GameServer.getInstance().requestLogin() is not { isSuccess: true })
            return;

        foreach (UICall call in World.FindComponents<UICall>())
            call.initialize();
        GameMsgHelper.post(new RefreshMission());
        refreshFarm();
        UINotificationHelper.instance.refreshAll();
        FarmHorseController.getInstance().openGifts();
        // Some days bring a present, or the end of a season.
        GameServer.getInstance().renewLeagueLogin(refreshFarm);
    }

    private static void refreshFarm() => GameUIHelper.getInstance().sendMessageUI(eResource.UIFarmMainMiddle, eMessageUI.Refresh, null);
}
