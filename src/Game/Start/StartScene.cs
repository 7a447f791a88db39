/*
 * Logs the player in and decides what follows. initialize leads to requestLogin, directly or, when
 * the app starts, as the callback of the ads' setup. A successful answer settles the decided race,
 * sets the tutorial to the answer's status and loads the farm.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Begins the day: logs in, and takes the player to his farm.</summary>
public partial class StartScene : GameScene
{
    /// <summary>
    /// False also when loadData is null or of another type.
    /// </summary>
    private static bool isStartApp => SceneHelper.instance.loadData is StartSceneLoadData { isStartApp: true };

    public override void initialize()
    {
        base.initialize();
        if (!isStartApp)
        {
            requestLogin();
            return;
        }

        NotificationPermissionChecker.check();
        AdHelper.instance.initialize(AdSettings.instance, requestLogin);
    }

    public void requestLogin()
    {
        // A null answer lands here too; the box's first choice calls requestLogin again.
        if (GameServer.getInstance().requestLogin() is not { isSuccess: true } answer)
        {
            GameUIHelper.getInstance().openStartMsgBox("start_again", "start_again_yes", requestLogin, "label_quit", World.Quit);
            return;
        }

        DecidedRace.settle();
        checkTutorial(answer.tutorialStatus);
        loadFarm(answer.farmResourceId);
    }

    public void loadFarm(int farmResourceId) =>
        GameSceneHelper.getInstance().loadFarmdScene(farmResourceId, eResource.None, isStartApp, eScene.Farm, null, null);

    private static void checkTutorial(eTutorialType tutorialStatus)
    {
        // An existing tutorial takes on any status, Complete included; a new one is made only when
        // something is left to learn.
        if (UITutorialManager.orNull is { } tutorial)
            tutorial.startAgain(tutorialStatus);
        else if (tutorialStatus != eTutorialType.Complete)
            UITutorialManager.create(tutorialStatus);
    }
}
