using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Farm;

/// <summary>Ways to the farm. A scene plays there after the farm was loaded anew, so that it shows what has changed; then its window opens.</summary>
public static class FarmVisits
{
    extension(GameServer server)
    {
        /// <summary>Takes the player back to the farm as it stands now, and there to a league, the shop or a window.</summary>
        public void requestGetPlayFarmAndLoadFarmScene(eResource openWindowId = eResource.None, eScene eSubScene = eScene.Farm,
            eShopCategory eCategory = eShopCategory.Currency, GameCutSceneHelper.cutSceneData? cutScenedata = null)
        {
            if (server.request<S2C_GetPlayFarm>(new C2S_GetPlayFarm()) is not { isSuccess: true } s2c)
                return;

            GameSceneHelper.getInstance().loadFarmdScene(s2c.farmResourceId, openWindowId, false, eSubScene, cutScenedata,
                () => arriveAtFarm(eSubScene, eCategory, cutScenedata));
        }

        /// <summary>To the farm, where the league's window opens again.</summary>
        /// <param name="raceId">The race that the player comes from; 0 for none.</param>
        public void requestLoadLeague(int raceId, eLeague league) => server.requestGetPlayFarmAndLoadFarmScene(eResource.None, eScene.League, eShopCategory.Horse,
            new GameCutSceneHelper.cutSceneData { m_curCutScene = eCutScene.None, m_raceId = raceId, m_worldId = (int)league });
    }

    extension(FarmHorseController farm)
    {
        /// <summary>Loads the farm again, with this scene to play there. Scenes of races are none of the farm's business.</summary>
        public void setCutScene(string uuid, eCutScene kind, LocalTraining? localTraining = null, bool isNamed = false)
        {
            var data = new GameCutSceneHelper.cutSceneData
            {
                m_curCutScene = kind,
                m_curHorseUuid = uuid,
                m_localTraining = localTraining,
                m_isNamed = isNamed,
                m_prevScene = GameSceneHelper.getInstance().subScene,
                m_leagueStart = GameSceneHelper.getInstance().cutSceneData?.m_leagueStart,
                m_isBreeding = windows.isExistWindow(eResource.UIMatingWindow),
            };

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
            if (GameSceneHelper.getInstance().cutSceneData is { } data)
                farm.actCutScene(data, farm.setCutsceneSequance);
        }

        public void actCutScene(GameCutSceneHelper.cutSceneData data, Action<GameCutSceneHelper.cutSceneData>? cb)
        {
            // The scene brings the old house and the new one; afterwards the farm is entered anew.
            if (data.m_curCutScene is eCutScene.Cut_UpgradeBuilding or eCutScene.Cut_UpgradeBuildingTrain
                && FarmHelper.instance.getBuildingPos(data.m_curCutScene == eCutScene.Cut_UpgradeBuilding ? 0 : 1) is { } place)
            {
                HouseModels.clear(place);
            }

            GameCutSceneHelper.getInstance().initialize();
            GameCutSceneHelper.getInstance().CreateCutSceneLobby(data with
            {
                OnFinished = cb,
                m_parent = FarmHelper.instance.getCutScenePos((int)data.m_curCutScene),
            });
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
    }

    private static void arriveAtFarm(eScene subScene, eShopCategory category, GameCutSceneHelper.cutSceneData? cutScene)
    {
        if (subScene == eScene.League && cutScene is not null)
        {
            GameMsgHelper.post(new GotoLeague(cutScene.m_raceId, cutScene.m_worldId));
            return;
        }

        if (subScene == eScene.Store)
            GameMsgHelper.post(new GotoShop(category, eItemShopTab.None));
        else
            UIScene.instance<IFarmScreen>()?.pointAtCopies();

        if (cutScene is not null && GameSceneHelper.getInstance().isCutScene)
            UIScene.instance<IFarmScreen>()?.checkCutScene();
    }

    /// <summary>The window leads back to the farm when it closes; without it the way back is taken at once.</summary>
    private static void show(eProfileMode mode, eResource window, UIGameWindowData data, eUIPos layer = eUIPos.MiddleTop)
    {
        open(window, data, layer);
        if (!windows.isExistWindow(window))
            GameCutSceneHelper.getInstance().deleteCutSceneManually(mode);
    }

    private static void goBack(GameCutSceneHelper.cutSceneData data, eScene scene, eMainMenu menu)
    {
        if (data.m_prevScene == eScene.Farm)
            server.requestGetPlayFarmAndLoadFarmScene();
        else
            GameMsgHelper.post(new LoadFarmSceneMsg(scene, menu));
    }
}
