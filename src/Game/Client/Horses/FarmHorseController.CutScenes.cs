/*
 * Carries a farm scene across a reload of the farm. setCutScene packs the scene's data into a load
 * request, and once the farm stands again checkCutScene finds that data in GameSceneHelper and
 * hands it to actCutScene. That one starts the scene with setCutsceneSequance as its finish
 * callback, which opens the matching window or leads back to a screen. The data must stay in
 * GameSceneHelper until the scene has been created, and is cleared right after.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Shop;
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// A scene on the farm plays after the farm was loaded anew, so that it shows what has changed; then its window opens.
public partial class FarmHorseController
{
    /// <summary>Loads the farm again, with this scene to play there. Scenes of races are none of the farm's business.</summary>
    public void setCutScene(string uuid, eCutScene kind, Action<GameCutSceneHelper.cutSceneData>? cb = null, LocalTraining? localTraining = null, bool isNamed = false)
    {
        // The scene that is being left is noted now, because loading the farm replaces it; goBack
        // and the race ids below depend on it.
        var data = new GameCutSceneHelper.cutSceneData
        {
            m_curCutScene = kind,
            m_curHorseUuid = uuid,
            m_localTraining = localTraining,
            m_isNamed = isNamed,
            m_prevScene = GameSceneHelper.getInstance().subScene,
        };
        // Race ids travel along just when the player comes from the screen before a race and a
        // race record exists; otherwise they keep their defaults.
        if (data.m_prevScene == eScene.BeforeRacing && raceRecord is { } last)
            (data.m_worldId, data.m_tourId, data.m_raceId) = (last.worIdId, last.tourmentId, last.raceId);

        // The kind decides which screen is loaded with the farm. A kind without a case loads
        // nothing, so a new farm scene needs an entry here and one in setCutsceneSequance.
        switch (kind)
        {
            case eCutScene.Cut_CreateHorse:
                server.requestGetPlayFarmAndLoadFarmScene(eResource.None, eScene.Farm, eShopCategory.Currency, data);
                break;
            case eCutScene.Cut_TrainDone or eCutScene.Cut_UpgradeBuildingTrain:
                GameMsgHelper.post(new LoadFarmSceneMsg(eScene.Training, eMainMenu.Training, null, data));
                break;
            case eCutScene.Cut_CreateFoal or eCutScene.Cut_Potential or eCutScene.Cut_UpgradeBuilding:
                GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null, data));
                break;
        }
    }

    /// <summary>Plays the scene that the farm was loaded for.</summary>
    public void checkCutScene()
    {
        // Without stored data this does nothing, so it may be called after an ordinary load too.
        if (GameSceneHelper.getInstance().cutSceneData is { } data)
            actCutScene(data, setCutsceneSequance);
    }

    /// <summary>
    /// Starts the scene at its own spot on the farm; cb runs as OnFinished with the scene's data.
    /// </summary>
    public void actCutScene(GameCutSceneHelper.cutSceneData data, Action<GameCutSceneHelper.cutSceneData>? cb)
    {
        // The scene brings the old house and the new one; afterwards the farm is entered anew.
        if (data.m_curCutScene is eCutScene.Cut_UpgradeBuilding or eCutScene.Cut_UpgradeBuildingTrain
            && FarmHelper.instance.getBuildingPos(data.m_curCutScene == eCutScene.Cut_UpgradeBuilding ? 0 : 1) is { } place)
        {
            // Place 0 is the horse house and place 1 the training house, the same numbers that
            // toAnchor gives. The standing house goes before the scene is created, or it would
            // stand among the scene's own houses.
            clear(place);
        }

        GameCutSceneHelper.getInstance().initialize();
        // A fresh object is filled instead of the stored one, adding the callback and the parent.
        // A field added to cutSceneData has to be copied here as well, or it is lost before
        // setCutsceneSequance reads it.
        GameCutSceneHelper.getInstance().CreateCutSceneLobby(new GameCutSceneHelper.cutSceneData
        {
            m_curCutScene = data.m_curCutScene,
            m_curHorseUuid = data.m_curHorseUuid,
            m_localTraining = data.m_localTraining,
            m_isNamed = data.m_isNamed,
            m_prevScene = data.m_prevScene,
            m_worldId = data.m_worldId,
            m_tourId = data.m_tourId,
            m_raceId = data.m_raceId,
            OnFinished = cb,
            m_parent = FarmHelper.instance.getCutScenePos((int)data.m_curCutScene),
        });
        // Cleared after the start, so that a later checkCutScene does not play the same scene
        // again.
        GameSceneHelper.getInstance().ClearCutSceneData();
    }

    /// <summary>What follows a scene: a look at the horse, or the place that was built at.</summary>
    public void setCutsceneSequance(GameCutSceneHelper.cutSceneData data)
    {
        string uuid = data.m_curHorseUuid;
        switch (data.m_curCutScene)
        {
            case eCutScene.Cut_CreateHorse:
                show(eProfileMode.CreateHorse, eResource.UIHorseCreateWindow, new UIHorseCreateWindowData { horseUuid = uuid, profileMode = eProfileMode.CreateHorse, isNamed = data.m_isNamed });
                break;
            case eCutScene.Cut_CreateFoal:
                show(eProfileMode.CreateFoal, eResource.UIFoalCreateWindow, new UIFoalCreateWindowData
                {
                    horseUuid = uuid,
                    profileMode = eProfileMode.CreateFoal,
                    checkMode = eProfileMode.CreateFoal,
                });
                break;
            case eCutScene.Cut_Potential:
                show(eProfileMode.Potential, eResource.UIHorsePotentialWindow, new UIHorseProfileWindowData
                {
                    horse_uuid = uuid,
                    profileMode = eProfileMode.Potential,
                    checkMode = eProfileMode.Potential,
                    eProfileTab = eHorseProfileTab.Poten,
                }, eUIPos.Top);
                break;
            case eCutScene.Cut_TrainDone:
                show(eProfileMode.TrainDone, eResource.UITrainEndProfileWindow, new UIHorseProfileWindowData
                {
                    horse_uuid = uuid,
                    profileMode = eProfileMode.TrainDone,
                    checkMode = eProfileMode.TrainDone,
                    localTraining = data.m_localTraining,
                });
                break;
            case eCutScene.Cut_UpgradeBuilding:
                goBack(data, eScene.HorseHouse, eMainMenu.HorseHouse);
                break;
            case eCutScene.Cut_UpgradeBuildingTrain:
                goBack(data, eScene.Training, eMainMenu.Training);
                break;
        }
    }

    /// <summary>The window leads back to the farm when it closes; without it the way back is taken at once.</summary>
    private static void show(eProfileMode mode, eResource window, UIGameWindowData data, eUIPos layer = eUIPos.MiddleTop)
    {
        // The window is opened first and then looked for, since the check has to see whether the
        // opening worked.
        open(window, data, layer);
        if (!windows.isExistWindow(window))
            GameCutSceneHelper.getInstance().deleteCutSceneManually(mode);
    }

    /// <summary>
    /// A scene begun on the farm itself ends with a new request for the farm's data; one begun
    /// elsewhere goes to the given screen and menu, with no scene data, so nothing plays twice.
    /// </summary>
    private static void goBack(GameCutSceneHelper.cutSceneData data, eScene scene, eMainMenu menu)
    {
        if (data.m_prevScene == eScene.Farm)
            server.requestGetPlayFarmAndLoadFarmScene();
        else
            GameMsgHelper.post(new LoadFarmSceneMsg(scene, menu));
    }

    /// <summary>
    /// Writes the window id, layer and the flag for the current window into the caller's data, over
    /// whatever was set there. Pass them as arguments, not in the data object.
    /// </summary>
    private static UIWindow? open(eResource window, UIGameWindowData data, eUIPos layer = eUIPos.MiddleTop, bool isInactiveCurrent = true)
    {
        data.resourceId = window;
        data.posLayer = layer;
        data.isInactiveCurrent = isInactiveCurrent;
        return windows.openGameWindow<UIWindow>(data);
    }
}
