using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The windows of leagues that several screens open.</summary>
public static class LeagueWindows
{
    extension(GameUIHelper windows)
    {
        /// <summary>Asks whether to get more of an item, by its name, and shows where.</summary>
        public void openItemBuyWindow(string name, string uuid, Action<eItemEvent, object?>? cb) =>
            windows.openCommonMsgBox("common_info", StringHelper.get("system_item_exhaust03", name), () =>
            {
                if (ItemHelper.instance.findItem(uuid) is not { } item)
                    return;

                windows.openGameWindow<UIWindow>(new UIItemBuyWindowWindowData
                {
                    resourceId = eResource.UIItemBuyWindow,
                    isInactiveCurrent = false,
                    uuid = item.uuid,
                    cbReturn = cb,
                });
            });
    }
}
