using System.Collections;
using Fernhoof.Client;
using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>The stadium, and the horses in their stalls. The player may skip it, except in leagues.</summary>
public class RaceCutSceneCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        bool isLeague = RaceHorseHelper.instance.raceMode == eRaceMode.League;
        GameCutSceneHelper.getInstance().CreateCutScene(new GameCutSceneHelper.cutSceneData
        {
            m_curCutScene = isLeague ? eCutScene.Cut_BeforeLeague : eCutScene.Cut_Before,
            OnFinished = isLeague ? EndCutScene : NextCutScene,
        });
        ui?.beginCutSceneCase();
        scene.setGoalEnable(false);
    }

    private static void NextCutScene(GameCutSceneHelper.cutSceneData finished)
    {
        ui?.setEnableTournamentInfo(false);
        ui?.setCreateHud();
        scene.StartRoutine(coStartIdle());
    }

    /// <summary>The next scene begins once the first one is gone, with its camera.</summary>
    private static IEnumerator coStartIdle()
    {
        yield return Wait.EndOfFrame;
        yield return null;
        // Skipped meanwhile.
        if (scene.getCurState() != (int)eRaceCase.CutScene)
            yield break;

        GameCutSceneHelper.getInstance().CreateCutScene(new GameCutSceneHelper.cutSceneData
        {
            m_curCutScene = eCutScene.Cut_StartIdle,
            m_parent = scene.getCameraPositionCut(),
            OnFinished = EndCutScene,
        });
    }

    private static void EndCutScene(GameCutSceneHelper.cutSceneData finished) =>
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Ready));
}
