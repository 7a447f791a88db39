using System.Collections;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// Begins the new day on a farm that was left open over midnight. It waits until the player is on the pasture, so that
/// no window, race or lesson is disturbed.
/// </summary>
public class FarmNewDay : Component
{
    protected override void OnStart() => StartRoutine(coWatch());

    /// <summary>The player is on the pasture and looks on.</summary>
    internal static bool isPastureFree => GameSceneHelper.getInstance() is { subScene: eScene.Farm, isCutScene: false }
        && UIHelper.instance.windowHelper.isCurrentWindow(eResource.UIFarmMainMiddle)
        && GameUIHelper.getInstance().getWindow<UIFarmMainMiddle>(nameof(eResource.UIFarmMainMiddle)) is not { isPhotoMode: true }
        && UITutorialManager.orNull?.isRunning() != true;

    private IEnumerator coWatch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1f);
            if (GameServer.getInstance().isNewDay && isPastureFree)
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
        GameUIHelper.getInstance().sendMessageUI(eResource.UIFarmMainMiddle, eMessageUI.Refresh, null);
        UINotificationHelper.instance.refreshAll();
        FarmHorseController.getInstance().openGifts();
    }
}
