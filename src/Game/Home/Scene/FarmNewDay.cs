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
/// no window, race or lesson is disturbed.
/// </summary>
public class FarmNewDay : Component
{
    protected override void OnStart() => StartRoutine(coWatch());

    private IEnumerator coWatch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1f);
            if (GameServer.getInstance().isNewDay && FarmPause.isPastureFree)
                beginDay();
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
