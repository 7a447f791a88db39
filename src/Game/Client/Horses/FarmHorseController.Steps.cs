/*
 * Gives the controller's requests their common way to the server and their results a common way to
 * the screens. ask turns a refused answer into null, while askLater hands the answer to a handler;
 * code that uses server directly checks isSuccess itself. The handlers then call the small senders
 * for windows, counters, toasts, timers, missions and badges, which keep no state and fetch the
 * shared helpers anew on each call.
 */
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// The steps that nearly every answer is made of.
public partial class FarmHorseController
{
    private static GameUIHelper windows => GameUIHelper.getInstance();

    private static GameServer server => GameServer.getInstance();

    /// <summary>Null when it was refused; the player has been told then.</summary>
    private static T? ask<T>(C2S request)
        where T : S2C => server.request<T>(request) is { isSuccess: true } answer ? answer : null;

    /// <summary>The answer may come in a later frame, but not after the player has left the farm. A refusal never comes.</summary>
    private void askLater<T>(C2S request, Action<T> answered)
        where T : S2C => server.requestCallback<T>(request, answer =>
        {
            // The controller may be destroyed while the request is under way, and a handler would
            // then work on a farm that is gone.
            if (this.IsAlive())
                answered(answer);
        });

    private static void tell(eMessageUI message, object? data, params ReadOnlySpan<eResource> to)
    {
        // Without any window named, nothing is sent; tellAll is the way to reach them without
        // naming one.
        foreach (eResource window in to)
            windows.sendMessageUI(window, message, data);
    }

    private static void tellAll(eMessageUI message, object? data = null) => windows.sendMessageUIAll(message, data);

    private static void showCurrency(eCurrencyValueId counter, LocalBaseItem? item, SceneObject? from = null)
    {
        // Taking null here lets callers pass optional parts of an answer unchecked.
        if (item is not null)
            GameMsgHelper.post(new SetCurrencyItemMsg(counter, item, from, true));
    }

    /// <summary>
    /// The item's id, read as an eCurrency, chooses the counter. A null item makes it 0, which only
    /// feeds the lookup, as showCurrency then posts nothing.
    /// </summary>
    private static void showInShop(LocalBaseItem? item) => showCurrency(GameHelper.getShopCurrencyValueId((eCurrency)(item?.id ?? 0)), item);

    private static void toast(string textCode, bool isPositive = true) => GameMsgHelper.post(new ToastMsg(StringHelper.get(textCode), isPositive));

    /// <summary>
    /// For waits that are cut short or a bundle that was bought; a timer that simply runs out gets
    /// delCoolTime alone.
    /// </summary>
    private static void clearTimers(string uuid, eItemEvent itemEvent)
    {
        var timers = GameCoolTimeHelper.getInstance();
        timers.deleteItemEventCoolTime(uuid, (int)itemEvent);
        timers.delCoolTime(uuid, (int)itemEvent);
    }

    /// <summary>Starts the timer of what the item is doing now.</summary>
    private static void startEvent(LocalBaseItem item, string npcUuid = "") => server.requestStartHorseEvent(item.uuid, npcUuid, item.itemEvent);

    private static void progress(eMission mission, int value1 = 0, int value2 = 0, bool isShowToast = true) =>
        server.requestProgressMission(mission, value1, value2, isShowToast);

    private static void refreshBadges(params ReadOnlySpan<eNotification> badges)
    {
        foreach (eNotification badge in badges)
            ((IServerScreen)windows).refreshNotification(badge);
    }

    private static LocalMyHorse? findHorse(string uuid) => ItemHelper.instance.findSelectHorseByUuid(uuid);

    private static void addOnce(LocalBaseItem item)
    {
        // An item already listed is the server's own record and has changed with the answer, so it
        // needs no second add.
        if (!ItemHelper.instance.isExist(item.uuid))
            ItemHelper.instance.add(item);
    }
}
