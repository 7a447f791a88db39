using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Nothing new befalls the horses while the player is busy with one of them.</summary>
public static class FarmPause
{
    /// <summary>The player is on the pasture and looks on.</summary>
    internal static bool isPastureFree => GameSceneHelper.getInstance() is { subScene: eScene.Farm, isCutScene: false }
        && UIHelper.instance.windowHelper.isCurrentWindow(eResource.UIFarmMainMiddle)
        && World.Current.FindComponent<IFarmMiddle>() is not { isPhotoMode: true }
        && UITutorialManager.orNull?.isRunning() != true;

    public static void begin() => Receivers.tell<IHorseEvents>(static events =>
    {
        events.isPause = true;
        events.closeHorseFeedEventIcon();
    });

    /// <summary>Opens a window, and goes on when it is closed again.</summary>
    public static void during(UIGameWindowData data, Action? closed = null)
    {
        begin();
        data.destroyCallback = end + closed;
        if (GameUIHelper.getInstance().openGameWindow<UIWindow>(data) is null)
            data.destroyCallback();
    }

    public static void end() => Receivers.tell<IHorseEvents>(static events => events.isPause = false);
}
