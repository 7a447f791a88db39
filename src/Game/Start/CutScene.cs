/*
 * Asks the local server for the first horses as soon as the scene is initialized, and loads the
 * start scene once the answer is a success.
 */
using Engine.Scenes;
using Fernhoof.Player;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Gives the player his first horses without telling the story.</summary>
public class CutScene : GameScene
{
    public override void initialize()
    {
        base.initialize();
        // InitScene.selectLoadScene checks for this key: a player who owns horses and has it goes
        // to the start scene, not to the story. It is set before the request, so it is there by
        // the time the horses are.
        PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.ShowNarrativeScene, true);
        requestFirstBorn();
    }

    public void requestFirstBorn()
    {
        if (LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn()) is { isSuccess: true })
            loadNextScene();
    }

    public void loadNextScene() => GameSceneHelper.getInstance().loadStartScene(isStartApp: true);

    [SceneSource(nameof(CutScene))]
    private static IEnumerable<SceneObject> build() =>
    [
        Ui.scene(new UICutScene(), TitlePicture.build()),
        new SceneObject(nameof(CutScene)) { Components = [new CutScene()] },
    ];
}
