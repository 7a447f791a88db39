/*
 * Runs the farm's timeline scenes from the request to the way back. CreateCutSceneLobby starts
 * LoadAsyncLobby, which loads the template and calls PlayCutSceneLobby; that hides the farm's
 * bars, dresses the actors and starts the timeline. A frame after its end afterCutSceneIdle
 * finishes the request and lets a horse scene loop in its idle section. Later
 * deleteCutSceneManually removes the scene and posts the message that findWayBack picks. The steps
 * share the request in cutSceneParam.
 */
using System.Collections;
using Engine.Timeline;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Scenes on the farm: a new horse, a finished training, a new building.</summary>
public static class FarmCutScenePlayer
{
    extension(GameCutSceneHelper cutScenes)
    {
        /// <summary>Does nothing while another scene plays.</summary>
        public void CreateCutSceneLobby(GameCutSceneHelper.cutSceneData request)
        {
            if (cutScenes.isPlayingCutScene())
                return;

            // Set before the routine starts, because LoadAsyncLobby reads the request from here
            // and gets only the path as an argument.
            cutScenes.cutSceneParam = request;
            cutScenes.StartRoutine(cutScenes.LoadAsyncLobby(GameCutSceneHelper.TemplateFolder + request.m_curCutScene));
        }

        /// <summary>Plays the template at this path at once; the routine ends a frame later. One that is missing counts as over.</summary>
        public IEnumerator LoadAsyncLobby(string path)
        {
            var request = cutScenes.cutSceneParam;
            if (cutScenes.load(path) is not { } built)
            {
                // The farm has not been hidden yet at this point, so there is nothing to show
                // again.
                GameCutSceneHelper.finish(request);
                yield break;
            }

            if (request.m_parent.IsAlive())
            {
                // Cameras and walks are given in the space of their parent, so the scene has to
                // sit on the parent's origin without an offset of its own.
                built.SetParent(request.m_parent, keepWorld: false);
                built.Transform.ResetLocal();
            }

            cutScenes.PlayCutSceneLobby();
            yield return null;
            GameCutSceneHelper.traceLoaded(request);
        }

        /// <summary>Does nothing without a present scene.</summary>
        public void PlayCutSceneLobby()
        {
            if (cutScenes.curCutScene is not { } cutScene)
                return;

            // The callbacks below hold on to this request, so a later change of cutSceneParam does
            // not reach them.
            var request = cutScenes.cutSceneParam;
            showFarm(false, request);
            UIHelper.instance.closeAllWindow();
            if (!dress(cutScene, request))
            {
                Log.Warning($"'{request.m_curCutScene}' has nothing to show: '{request.m_curHorseUuid}' is gone.");
                cutScenes.remove();
                // Undoes the hiding above, which had to happen before it was known whether the
                // actors exist.
                showFarm(true, request);
                GameCutSceneHelper.finish(request);
                return;
            }

            // Building scenes are short, and end before a player would have found the button.
            if (request.m_curCutScene is not (eCutScene.Cut_UpgradeBuilding or eCutScene.Cut_UpgradeBuildingTrain))
                openSkipWindow(request);

            // A horse scene plays only its Start section here, so the callback comes while the
            // Idle section is still to follow. Building scenes have no sections and run through
            // once.
            if (isHorseScene(request))
                cutScene.PlaySection("Start", completed: () => endFarmCutScene(cutScene, request));
            else
                cutScene.Play(() => endFarmCutScene(cutScene, request));
        }

        /// <summary>The window that followed a scene has closed: its horse goes, and the player returns to where he came from.</summary>
        public void deleteCutSceneManually(eProfileMode mode)
        {
            if (!cutScenes.isPlayingCutScene())
                return;

            // The request is still read after this, to work out the way back.
            cutScenes.remove();
            if (findWayBack(mode, cutScenes.cutSceneParam) is { } way)
                GameMsgHelper.post(way);
        }
    }

    /// <summary>
    /// Null means that no message is posted. The check for BeforeRacing comes first: a scene asked
    /// for from there leads back there whatever the mode, except for PotentialPop, which goes on to
    /// the switch.
    /// </summary>
    private static Msg? findWayBack(eProfileMode mode, GameCutSceneHelper.cutSceneData request)
    {
        // Who asked for the talents finds them in the stable.
        if (request.m_prevScene == eScene.BeforeRacing && mode != eProfileMode.PotentialPop)
        {
            // Three ways back, tried in this order: a stored league start is sent as it is, a race
            // id of 0 leads to the race menu, and another id leads to RaceAuto together with the
            // request.
            if (request.m_leagueStart is { } start)
                return start;
            if (request.m_raceId == 0)
                return new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.Race);

            // The same request travels on with the message and would otherwise still name the
            // scene that has just played.
            request.m_curCutScene = eCutScene.None;
            return new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.RaceAuto, null, request);
        }

        switch (mode)
        {
            // The stall is looked up when the callback runs; if the room window does not exist
            // then, nothing is shown.
            case eProfileMode.Potential or eProfileMode.CreateHorse:
                return new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, () => GameUIHelper.getInstance()
                    .getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow))?.showStall(request.m_curHorseUuid));
            case eProfileMode.TrainDone when request.m_isBreeding:
                request.m_curCutScene = eCutScene.None;
                return new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null, request, eHorseHouseTab.Mate);
            case eProfileMode.TrainDone:
                return new LoadFarmSceneMsg(eScene.Training, eMainMenu.Training, null, null);
            case eProfileMode.CreateFoal or eProfileMode.PotentialPop:
                // The farm must not play it again.
                request.m_curCutScene = eCutScene.None;
                return new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null, request,
                    mode == eProfileMode.CreateFoal ? eHorseHouseTab.FoalHouse : eHorseHouseTab.HorseHouse);
            default:
                return null;
        }
    }

    private static void endFarmCutScene(TimelinePlayer cutScene, GameCutSceneHelper.cutSceneData request)
    {
        // Gone with its farm: nobody waits for it any more.
        if (cutScene.IsAlive())
            cutScene.World.NextFrame(() => afterCutSceneIdle(cutScene, request));
    }

    /// <summary>What follows the scene comes; a horse stays behind it, in view.</summary>
    private static void afterCutSceneIdle(TimelinePlayer cutScene, GameCutSceneHelper.cutSceneData request)
    {
        GameCutSceneHelper.finish(request);
        // Checked after finish, so that a scene that is gone by then is not started again.
        if (isHorseScene(request) && cutScene.IsAlive())
            cutScene.PlaySection("Idle", loops: true);
    }

    /// <summary>After these the horse stays in view, behind its profile.</summary>
    private static bool isHorseScene(GameCutSceneHelper.cutSceneData request) =>
        request.m_curCutScene is >= eCutScene.Cut_CreateHorse and <= eCutScene.Cut_TrainDone;

    private static void showFarm(bool isShown, GameCutSceneHelper.cutSceneData request)
    {
        GameMsgHelper.post(new setEnableTopUI(isShown));
        GameMsgHelper.post(new setEnableBottomUI(isShown));
        // Only the scene of a new horse tells the farm's horses as well. The other horse scenes
        // rely on OnlyOne, which hides just the double of the acting horse.
        if (request.m_curCutScene == eCutScene.Cut_CreateHorse)
            Receivers.tell<IFarmHorses>(horses => horses.setEnableHorse(isShown));
    }

    private static void openSkipWindow(GameCutSceneHelper.cutSceneData request) =>
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICutSceneSkipWindowData
        {
            resourceId = eResource.UICutSceneSkipWindow,
            item_uuid = request.m_curHorseUuid,
        });

    /// <summary>Gives the actors the looks of this player's horse or building. False when it does not exist.</summary>
    private static bool dress(TimelinePlayer cutScene, GameCutSceneHelper.cutSceneData request)
    {
        foreach (var group in cutScene.Groups)
        {
            // Groups with other names, such as Eye, are passed over. A horse ends the search at
            // once, while buildings let it go on, because their scenes hold an old and a new one.
            switch (group.Name)
            {
                case "Horse" or "Foal":
                    if (ItemHelper.instance.findSelectHorseByUuid(request.m_curHorseUuid) is not { } horse)
                        return false;
                    HorseLooks.dress(group.Actor, horse);
                    // Sits on the scene's own object, so the double on the pasture comes back when
                    // the scene is removed.
                    cutScene.Owner.Add(new OnlyOne { horseUuid = horse.uuid });
                    return true;
                // The guards do the work: replaceBuilding runs while the case is tested, and its
                // success makes the case fail, so the loop moves on to the next group. For a
                // building of level 3 the old house gets the model of level 2 and the new one that
                // of level 3.
                case "OldBuilding" when !replaceBuilding(group, request, levelsBack: 1):
                case "NewBuilding" when !replaceBuilding(group, request, levelsBack: 0):
                    return false;
            }
        }

        return true;
    }

    /// <summary>
    /// In building scenes m_curHorseUuid carries the id of the building.
    /// </summary>
    private static bool replaceBuilding(ActorGroup group, GameCutSceneHelper.cutSceneData request, int levelsBack)
    {
        // Building, table row and model are all found before anything is changed, so a failure
        // leaves the group with the actor it had.
        if (ItemHelper.instance.findBuildingWithId(request.m_curHorseUuid) is not { } building
            || GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level - levelsBack) is not { } row
            || GameResourceHelper.getInstance().instantate<Component>(row.resourceId)?.Owner is not { } model)
        {
            return false;
        }

        if (group.Actor is { } old)
        {
            // Parent and local pose are taken over before the old actor is destroyed, so the model
            // stands exactly where the template had placed it.
            model.SetParent(old.Parent, keepWorld: false);
            model.Transform.LocalPosition = old.Transform.LocalPosition;
            model.Transform.LocalRotation = old.Transform.LocalRotation;
            model.Transform.LocalScale = old.Transform.LocalScale;
            old.Destroy();
        }

        // The clips work on the actor of their group, so from here on they scale this model.
        group.Actor = model;
        return true;
    }
}
