/*
 * Lays a skip button over a running cut-scene and hides the bottom bar. The button and back both
 * lead to onSkip, which closes the window first and then tells GameCutSceneHelper to skip.
 */
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Lies over a cut-scene and offers to skip it.</summary>
public partial class UICutSceneSkipWindow : UIGameWindow
{
    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Other window data fails this cast, so the window must be opened with
        // UICutSceneSkipWindowData.
        itemUuid = ((UICutSceneSkipWindowData)data).item_uuid;
        GameMsgHelper.post(new setEnableBottomUI(false));
    }

    /// <summary>What follows the scene still happens.</summary>
    public void onSkip()
    {
        // A second press while the window closes must not ask for another skip.
        if (isClosing)
            return;

        onClose();
        GameCutSceneHelper.getInstance().setSkip();
    }

    public override void back() => onSkip();

    [Template("UI/Prefab/UICutSceneSkipWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UICutSceneSkipWindow();
        return Ui.asWindow(window, Ui.group("UICutSceneSkipWindow", RectTransform.Fill(),
            Ui.button("Skip", RectTransform.At(Anchor.TopRight, -28f, -24f, 170f, 62f), StringHelper.get(eString.Skip), window.onSkip, eButtonLook.Quiet, "mark_skip")));
    }
}
