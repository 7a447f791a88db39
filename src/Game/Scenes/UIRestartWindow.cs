/*
 * Opening this window is the whole action: initialize at once runs the loader for eScene.Restart,
 * and the window itself shows nothing but a veil over the full screen.
 */
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>Starts the game again from its beginning: another saved farm was loaded.</summary>
public partial class UIRestartWindow : UIGameWindow
{
    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        GameSceneHelper.getInstance().runLoader(eScene.Restart);
    }

    [Template("UI/Prefab/UIRestartWindow")]
    private static SceneObject build()
    {
        var window = new UIRestartWindow();
        return Ui.asWindow(window, Ui.group("UIRestartWindow", RectTransform.Fill(), Ui.box("Veil", RectTransform.Fill(), Theme.Veil)));
    }
}
