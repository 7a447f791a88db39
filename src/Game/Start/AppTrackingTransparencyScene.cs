/*
 * Shows a message box over the title picture as soon as the scene is initialized, and goes on to
 * the start scene when the box calls back.
 */
using Engine.Scenes;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Tells the player what becomes of his data, then begins the day.</summary>
public class AppTrackingTransparencyScene : GameScene
{
    public override void initialize()
    {
        base.initialize();
        // Loading waits in the callback, so the scene doesn't change before the box is done with.
        GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_information", "data_stays_here", eResource.UIAttNotiWindow,
            static () => GameSceneHelper.getInstance().loadStartScene(isStartApp: true));
    }

    [SceneSource(nameof(eScene.AppTrackingTransparency))]
    private static IEnumerable<SceneObject> build() =>
    [
        Ui.scene(new UIAppTrackingTransparencyScene(), TitlePicture.build()),
        new SceneObject(nameof(AppTrackingTransparencyScene)) { Components = [new AppTrackingTransparencyScene()] },
    ];
}
