using Engine.Hosting;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Offers a newer version before the game begins.</summary>
public static class GameAndroidAppUpdateHelper
{
    /// <summary>Calls back once the player has decided, or when there is nothing new.</summary>
    public static void check(Component component, Action notUpdateCallback)
    {
        var checker = new AndroidAppUpdateHelper();
        checker.check(component, isNew =>
        {
            if (isNew)
                openUpdateMsgBox(notUpdateCallback, checker.update?.url);
            else
                notUpdateCallback();
        });
    }

    /// <summary>The game goes on either way: a page of the desktop opens beside it.</summary>
    /// <param name="notUpdateCallback">Runs when the player has chosen.</param>
    /// <param name="url">Where the new version is; the game's page in the store when nothing is known.</param>
    public static void openUpdateMsgBox(Action notUpdateCallback, string? url = null) => GameUIHelper.getInstance().openStartMsgBox("system_app_update", "common_ok", () =>
    {
        if (string.IsNullOrEmpty(url))
            SystemHelper.openMarket(AppInfo.Identifier);
        else
            SystemHelper.openUrl(url);
        notUpdateCallback();
    }, "common_cancel", notUpdateCallback);
}
