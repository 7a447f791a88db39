using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>A runner reached a camera beside the track, which now shows the player's horse.</summary>
public class setCutsceneType(Func<SceneObject> cutScene, GameCutSceneHelper.eTarget target) : Msg
{
    /// <summary>Builds the scene.</summary>
    public Func<SceneObject> m_curCutScene = cutScene;

    public GameCutSceneHelper.eTarget m_Target = target;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not null)
            GameCutSceneHelper.getInstance().CreateCutScene(new GameCutSceneHelper.cutSceneData { m_inst = m_curCutScene, m_target = m_Target });
    }
}
