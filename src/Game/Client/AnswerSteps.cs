/*
 * Static shortcuts for the steps that follow a server answer, which a class can take in with a
 * static using. ask turns a refusal into null; the others pass a result on, either to the screens
 * through Receivers.tell or as a message through GameMsgHelper. Nothing is kept here: items and
 * timers live in ItemHelper and GameCoolTimeHelper, and addOnce and clearTimers change them there.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>The steps that nearly every answer is made of.</summary>
public static class AnswerSteps
{
    public static GameUIHelper windows => GameUIHelper.getInstance();

    public static GameServer server => GameServer.getInstance();

    /// <summary>Null when it was refused; the player has been told then.</summary>
    public static T? ask<T>(C2S request)
        where T : S2C => server.request<T>(request) is { isSuccess: true } answer ? answer : null;

    /// <summary>Tells these windows, as far as they are open.</summary>
    public static void tell(eMessageUI message, object? data, params eResource[] to) => Receivers.tell<IServerScreen>(screen =>
    {
        foreach (eResource window in to)
            screen.sendMessageUI(window, message, data);
    });

    public static void tellAll(eMessageUI message, object? data = null) => Receivers.tell<IServerScreen>(screen => screen.sendMessageUIAll(message, data));

    public static void refreshBadges(params eNotification[] badges) => Receivers.tell<IServerScreen>(screen =>
    {
        foreach (eNotification badge in badges)
            screen.refreshNotification(badge);
    });

    /// <summary>Shows what the player has now; coins fly from the object, if there is one.</summary>
    public static void showCurrency(eCurrencyValueId counter, LocalBaseItem? item, SceneObject? from = null, bool isPlaySfx = true)
    {
        if (item is not null)
            GameMsgHelper.post(new SetCurrencyItemMsg(counter, item, from, isPlaySfx));
    }

    /// <summary>
    /// A null item becomes id 0 for the lookup, and showCurrency then posts nothing.
    /// </summary>
    public static void showInShop(LocalBaseItem? item) => showCurrency(GameHelper.getShopCurrencyValueId((eCurrency)(item?.id ?? 0)), item);

    public static void toast(string textCode, bool isPositive = true) => GameMsgHelper.post(new ToastMsg(StringHelper.get(textCode), isPositive));

    public static void showBox(string title, string body, Action? okCallback) =>
        Receivers.tell<IServerScreen>(screen => screen.openCenterMsgBox(title, body, okCallback));

    public static UIWindow? open(eResource window, UIGameWindowData data, eUIPos layer = eUIPos.MiddleTop, bool isInactiveCurrent = true)
    {
        // Writes into the caller's data object, over whatever these three fields held before.
        data.resourceId = window;
        data.posLayer = layer;
        data.isInactiveCurrent = isInactiveCurrent;
        return windows.openGameWindow<UIWindow>(data);
    }

    public static void clearTimers(string uuid, eItemEvent itemEvent)
    {
        var timers = GameCoolTimeHelper.getInstance();
        // The countdown is dropped only while ItemHelper still has the item, so this has to come
        // before the item is removed. The stored end goes in either case.
        timers.deleteItemEventCoolTime(uuid, (int)itemEvent);
        timers.delCoolTime(uuid, (int)itemEvent);
    }

    public static void addOnce(LocalBaseItem item)
    {
        // The answer may hand out a record that is already held, and one uuid must not be added
        // twice.
        if (!ItemHelper.instance.isExist(item.uuid))
            ItemHelper.instance.add(item);
    }
}
