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
/// no window, race or lesson is disturbed. Only the windows of what there is to do and to get each day go on with the new
/// one at once: they would show yesterday's.
/// </summary>
public class FarmNewDay : Component
{
    private static readonly eResource[] s_ofTheDay = [eResource.UIQuestWindow, eResource.UIPartTimeJobWindow];

    /// <summary>The player looks at it, and nothing that he did there is still under way.</summary>
    private static UIWindow? windowOfTheDay =>
        UIScene.instance() is { isBlocked: false } && Array.Exists(s_ofTheDay, GameUIHelper.getInstance().isCurrentWindow)
            ? UIHelper.instance.windowHelper.getCurrentWindow()
            : null;

    protected override void OnStart() => StartRoutine(coWatch());

    private IEnumerator coWatch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1f);
            if (GameServer.getInstance().isNewDay && (FarmPause.isPastureFree || windowOfTheDay is { isClosing: false }))
                beginDay();
        }
    }

    private void beginDay()
    {
        if (GameServer.getInstance().requestLogin() is not { isSuccess: true })
            return;

        windowOfTheDay?.refresh();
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
