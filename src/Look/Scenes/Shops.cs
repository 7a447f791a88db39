/*
 * Builds the scenes of the shop, the tack room, the supplies, the upgrade and collection windows
 * and the bundle offers. Each hands FarmStage an action that prepares data first and opens its
 * window last. Part of the state is read as a value, a category in Shop and an id in Offer, and
 * the rest as flags through Stage.Has. Collect is shared by the scenes that know "rich" and does
 * nothing without it.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>The shop. The state names a category: Currency, Box, Horse, Feed, HorseShoe, Growth, Ticket; "Horse,sold" has one less.</summary>
public static class Shops
{
    [SceneSource("shop")]
    [States("Box", "Horse", "Horse,sold", "Feed")]
    public static IEnumerable<SceneObject> Shop() => FarmStage.Show(static () =>
    {
        GameCoolTimeHelper.getInstance().initialize();
        GameInAppHelper.getInstance().initialize();
        // Only the word before the first comma names the category: "Horse,sold" gives Horse. A
        // word that is no category leaves the enum's zero value, because the result of TryParse is
        // dropped.
        _ = Enum.TryParse(LookOptions.Current.State.Split(',')[0], out eShopCategory category);
        // Marks the second horse on offer, so the shop must have at least two. It is done before
        // the shop opens.
        if (Stage.Has("sold"))
            ItemHelper.instance.getNormalShopHorseByEvent(eItemEvent.Shop)[1].subEvent = eItemEvent.ShopSoldOut;
        UIScene.instance()!.After(0.1f, () => GameUIHelper.getInstance().openShop(category, eItemShopTab.None));
    });

    /// <summary>States: "rich" with copies to spare, "staff" for the jockeys.</summary>
    [SceneSource("shop/tackroom")]
    [States("rich", "staff")]
    public static IEnumerable<SceneObject> TackRoom() => FarmStage.Show(static () =>
    {
        Collect();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIBoxWindow);
        // The tab is looked up half a second later, as the window must have put its UIBoxTab into
        // the world by then; a missing one would throw.
        if (Stage.Has("staff"))
            UIScene.instance()!.After(0.5f, static () => UIScene.instance()!.World.FindComponent<UIBoxTab>()!.setTab((int)eBoxTab.Npc));
    });

    [SceneSource("shop/supplies")]
    public static IEnumerable<SceneObject> Supplies() => FarmStage.Show(static () => GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIExpendShopWindow));

    [SceneSource("shop/upgrade")]
    [States("rich")]
    public static IEnumerable<SceneObject> Upgrade() => FarmStage.Show(static () =>
    {
        Collect();
        FarmHorseController.getInstance().openUpgradeWindow(null, 1111);
    });

    [SceneSource("shop/collection")]
    [States("rich")]
    public static IEnumerable<SceneObject> Collection() => FarmStage.Show(static () =>
    {
        Collect();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(eResource.UIItemCollectionWindow);
    });

    /// <summary>State: the offer's id.</summary>
    [SceneSource("shop/offer")]
    [States("60202", "60301")]
    public static IEnumerable<SceneObject> Offer() => FarmStage.Show(static () =>
    {
        GameInAppHelper.getInstance().initialize();
        GameCoolTimeHelper.getInstance().initialize();
        foreach (int id in (int[])[60101, 60202, 60301])
            FarmHorseController.getInstance().requestBundle(id);
        // A state that is a number picks the offer, so "60301" shows 60301, and anything else
        // falls back to 60101. An id shown here should also be in the list above, which requests
        // the bundles.
        int shown = int.TryParse(LookOptions.Current.State, out int asked) ? asked : 60101;
        UIScene.instance()!.After(0.1f, () => GameUIHelper.getInstance().openBundleItemWindow(ItemHelper.instance.getItem(shown)?.uuid ?? "", isQueue: false, null, null));
    });

    private static void Collect()
    {
        if (!Stage.Has("rich"))
            return;

        var items = GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item));
        foreach (int id in (int[])[1111, 1112, 1113, 1121, 1211, 1221, 3111])
        {
            // An id without a row in the item table is passed over, so the list may name more than
            // the tables hold.
            if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, id) is not { } row)
                continue;

            // Grants 12 of each on the server's side. ItemHelper is a separate list that the
            // windows' code reads, so an item it doesn't know yet is added there by hand; the
            // check keeps the same uuid from going in twice.
            LocalBaseItem item = items.grant(row, 12);
            if (!ItemHelper.instance.isExist(item.uuid))
                ItemHelper.instance.add(item);
        }
    }
}
