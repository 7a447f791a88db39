using Engine.Scenes;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Between a game that ended and the same game from its start.</summary>
public class RestartScene : GameScene
{
    public override void initialize()
    {
        base.initialize();
        GameSceneHelper.getInstance().loadStartScene(isStartApp: false);
    }

    [SceneSource(nameof(eScene.Restart))]
    private static IEnumerable<SceneObject> build() =>
    [
        Ui.scene(new UIRestartScene(), TitlePicture.build()),
        new SceneObject("RestartScene") { Components = [new RestartScene()] },
    ];
}
