/*
 * Gives the start scene its two roots: the interface with the title picture, and an object
 * carrying the StartScene component.
 */
using Engine.Scenes;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

public partial class StartScene
{
    [SceneSource(nameof(eScene.Start))]
    private static IEnumerable<SceneObject> build() =>
    [
        Ui.scene(new UIStartScene(), TitlePicture.build()),
        new SceneObject("StartScene") { Components = [new StartScene()] },
    ];
}
