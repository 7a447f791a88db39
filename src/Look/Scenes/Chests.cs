/*
 * Shows chests and item cards in their windows without playing up to them. Each scene gives
 * FarmStage.Show a callback that makes an item through the local game server, registers it with
 * ItemHelper and then opens a window on it. Chest makes an item whose event is set by hand, while
 * Placed makes one that stands on the farm and that Begin can start. With the state "open", a
 * component on the UI scene or a delayed call does the tapping.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Look.Scenes;

/// <summary>Chests and what comes out of them. The state names the chest, 1 to 5, and "open", which turns the cards by itself.</summary>
public static class Chests
{
    /// <summary>
    /// Takes the first digit in the state, so "open 5" gives 5 and item 8005. Without a digit
    /// FirstOrDefault returns '\0', which fails the test as '0' does, and the result is 3. Later
    /// digits are not read: "12" gives 1.
    /// </summary>
    private static int Kind => LookOptions.Current.State.FirstOrDefault(char.IsDigit) is > '0' and var digit ? digit - '0' : 3;

    [SceneSource("chest/open")]
    public static IEnumerable<SceneObject> Open() => FarmStage.Show(static () =>
    {
        LocalBaseItem chest = Chest(eItemEvent.OpenDone);
        GameUIHelper.getInstance().openChestWindow(chest.uuid, chest.id, eBoxOpenType.ShopOpen);
        if (Stage.Has("open"))
            UIScene.instance()!.Owner.Add(new Tapper());
    });

    /// <summary>The chest that throws its things out one by one.</summary>
    [SceneSource("chest/throw")]
    public static IEnumerable<SceneObject> Throw() => FarmStage.Show(static () =>
    {
        LocalBaseItem chest = Chest(eItemEvent.OpenDone);
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIBoxResultWindowData { resourceId = eResource.UIBoxResultWindow, itemUuid = chest.uuid, itemId = chest.id, eOpenType = eBoxOpenType.ShopOpen });
        if (Stage.Has("open"))
            UIScene.instance()!.Owner.Add(new Toucher());
    });

    /// <summary>States: "opening", and "another" while one other is.</summary>
    [SceneSource("chest/status")]
    [States("opening", "another")]
    public static IEnumerable<SceneObject> Status() => FarmStage.Show(static () =>
    {
        LocalBaseItem chest = Placed(Kind);
        // The other chest is of kind 1 whatever the state says, and its start is requested before
        // that of the chest shown.
        if (Stage.Has("another"))
            Begin(Placed(1));
        if (Stage.Has("opening"))
            Begin(chest);
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIBoxStatusWindowData { resourceId = eResource.UIBoxStatusWindow, itemUuid = chest.uuid });
    });

    /// <summary>A single card; the state "open" turns it.</summary>
    [SceneSource("chest/card")]
    [States("open")]
    public static IEnumerable<SceneObject> Card() => FarmStage.Show(static () =>
    {
        LocalBaseItem gear = GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item)).grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 1131)!, 3);
        ItemHelper.instance.add(gear);
        GameUIHelper.getInstance().openItemWindow(gear, 3, isNew: true);
        // Gives the window a second before the tap, and looks it up by name then, so it must still
        // be open.
        if (Stage.Has("open"))
            UIScene.instance()!.After(1f, static () => GameUIHelper.getInstance().getWindow<UIOpenItemWindow>(nameof(eResource.UIOpenItemWindow))!.onTap());
    });

    private static void Begin(LocalBaseItem chest) => GameServer.getInstance().requestStartHorseEvent(chest.uuid, "", chest.itemEvent);

    private static LocalBaseItem Placed(int kind)
    {
        GameServer server = GameServer.getInstance();
        LocalBaseItem chest = BoxRules.place(server.getDB<FarmDB>(nameof(eDB.Farm)), server.getDB<ItemDB>(nameof(eDB.Item)), GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8000 + kind)!)!;
        ItemHelper.instance.add(chest);
        return chest;
    }

    /// <summary>
    /// Sets the event directly, so that no waiting time has to pass. The uuid check keeps a chest
    /// that the helper already holds from being added twice.
    /// </summary>
    private static LocalBaseItem Chest(eItemEvent itemEvent)
    {
        var items = GameServer.getInstance().getDB<ItemDB>(nameof(eDB.Item));
        LocalBaseItem chest = items.grant(GameTableHelper.instance.getRow<ItemRow>(eTable.Item, 8000 + Kind)!, 1);
        chest.itemEvent = itemEvent;
        if (!ItemHelper.instance.isExist(chest.uuid))
            ItemHelper.instance.add(chest);
        return chest;
    }

    private sealed class Tapper : Component
    {
        private float m_next;

        protected override void OnUpdate()
        {
            // The countdown starts at zero, so the first tap comes as soon as the tap object is
            // active, and later ones at least a second apart.
            if ((m_next -= Time.Delta) > 0f || World.FindComponent<UIOpenChestWindowCardBundle>() is not { m_tapObject.ActiveInHierarchy: true } cards)
                return;

            m_next = 1f;
            cards.onTap();
        }
    }

    private sealed class Toucher : Component
    {
        private float m_next = 6f;

        protected override void OnUpdate()
        {
            // After six seconds, steps the window on every 1.5 seconds until something lies under
            // Panel/Final.
            if ((m_next -= Time.Delta) > 0f || World.FindComponent<UIBoxResultWindow>() is not { } window || window.Owner.Find("Panel")!.Find("Final")!.Children.Count > 0)
                return;

            m_next = 1.5f;
            window.back();
        }
    }
}
