using System.Collections;
using System.Numerics;
using Engine.Timeline;
using Fernhoof.Client;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>Scenes before a race, and cameras beside the track.</summary>
public static class RaceCutScenePlayer
{
    private const string RidesAlong = "Cut_TargetHorse";

    extension(GameCutSceneHelper cutScenes)
    {
        /// <summary>Does nothing while another scene plays.</summary>
        public void CreateCutScene(GameCutSceneHelper.cutSceneData request)
        {
            if (cutScenes.isPlayingCutScene())
                return;

            cutScenes.cutSceneParam = request;
            if (request.m_inst is null)
            {
                cutScenes.LoadSync(GameCutSceneHelper.TemplateFolder + request.m_curCutScene);
                return;
            }

            cutScenes.show(request.m_inst());
            aimAtHorse(cutScenes, request.m_target);
            cutScenes.PlayCutScene();
        }

        /// <summary>Plays the template at this path. One that is missing counts as over: the race must go on.</summary>
        public void LoadSync(string path)
        {
            if (cutScenes.load(path) is null)
                GameCutSceneHelper.finish(cutScenes.cutSceneParam);
            else
                cutScenes.PlayCutScene();
        }

        /// <summary>The same as a routine, which ends a frame later.</summary>
        public IEnumerator LoadAsync(string path)
        {
            cutScenes.LoadSync(path);
            yield return null;
            GameCutSceneHelper.traceLoaded(cutScenes.cutSceneParam);
        }

        /// <summary>Does nothing without a present scene.</summary>
        public void PlayCutScene()
        {
            if (cutScenes.curCutScene is not { } cutScene)
                return;

            var request = cutScenes.cutSceneParam;
            aimAlong(cutScene, request.m_parent);
            GameMsgHelper.post(new setRaceCameraUIEnable(false));
            GameMsgHelper.post(new SetHorseHudEnable(true));
            moveWeather(toCutScene: true);
            cutScene.Play(() => endRaceCutScene(cutScenes, cutScene, request));
        }
    }

    private static void endRaceCutScene(GameCutSceneHelper cutScenes, TimelinePlayer cutScene, GameCutSceneHelper.cutSceneData request)
    {
        // It was not over: the player left the race, and all of it is going away.
        bool isGone = !cutScene.IsAlive();
        cutScenes.remove();
        if (isGone)
            return;

        GameCutSceneHelper.finish(request);
        if (WorldScene.instance<RaceScene>()?.getCurState() == (int)eRaceCase.Run)
            GameMsgHelper.post(new setRaceCameraUIEnable(true));
        if (!RaceHorseHelper.isNullInstance())
            GameMsgHelper.post(new SetHorseHudEnable(RaceHorseHelper.instance.raceControlMode == eGameWatchType.Auto));
        moveWeather(toCutScene: false);
    }

    /// <summary>The second group's camera looks at the player's horse, or rides along with it.</summary>
    private static void aimAtHorse(GameCutSceneHelper cutScenes, GameCutSceneHelper.eTarget target)
    {
        if (target == GameCutSceneHelper.eTarget.None || cutScenes.curCutScene is not { } cutScene || RaceHorseHelper.isNullInstance() || RaceHorseHelper.instance.getMyHorse() is not { } horse)
            return;

        if (cutScene.Groups.ElementAtOrDefault(1)?.Tracks.FirstOrDefault()?.Clips.FirstOrDefault() is LookAtClip look)
            look.Target = horse.Owner;
        if (cutScene.Owner.Name == RidesAlong)
        {
            cutScene.Owner.SetParent(horse.cutScenePos, keepWorld: false);
            cutScene.Transform.ResetLocal();
        }
    }

    /// <summary>Turns the cameras the way the track runs where the scene is asked for.</summary>
    private static void aimAlong(TimelinePlayer cutScene, SceneObject? place)
    {
        if (!place.IsAlive())
            return;

        float heading = place.Parent?.Parent?.Transform.LocalEuler.Y ?? 0f;
        foreach (var group in cutScene.Groups.Where(group => group.Name is "CameraPath" or "CameraStart"))
        {
            if (group.Actor is not { } actor)
                continue;

            Vector3 own = actor.Transform.LocalEuler;
            if (group.Name == "CameraPath")
                actor.Transform.Position = place.Transform.Position;
            actor.Transform.LocalEuler = new Vector3(own.X, heading + own.Y, 0f);
        }
    }

    private static void moveWeather(bool toCutScene)
    {
        if (OptionHelper.instance.graphicQuality == eGraphicQuality.Low || ProfileHelper.isNullInstance())
            return;

        if (toCutScene)
            ProfileHelper.instance.swtichParentToCamera();
        else if (Engine.Rendering.Camera.Main is { } camera)
            ProfileHelper.instance.swtichParent(camera.Owner);
    }
}
