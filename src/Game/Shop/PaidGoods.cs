using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Season;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>
/// Hands over what the store was paid for. A purchase is written down before the goods are asked for, so that a player who
/// has paid gets them later if something goes wrong in between.
/// </summary>
public static class PaidGoods
{
    private const string Pass = "pass:";

    /// <summary>Buys a row of the shop.</summary>
    public static void buy(int shopRowId, Action<S2C_BuyInAppItem> handedOver) =>
        pay(findProduct(shopRowId), shopRowId.ToString(CultureInfo.InvariantCulture), entry => handOverItem(entry, handedOver));

    /// <summary>No offer opens by itself that the player can only look at.</summary>
    public static bool canPay(int shopRowId) => GameInAppHelper.getInstance().canPay(findProduct(shopRowId));

    /// <summary>Buys a special offer of the player. What he has paid for already is only handed over.</summary>
    public static void buyOffer(LocalBaseItem offer, Action<S2C_BuyHorse> handedOver)
    {
        if (isOwed(offer))
            handOverOffer(offer.uuid, handedOver);
        else
            pay(findProduct(offer.id), offer.uuid, entry => handOverOffer(entry, handedOver));
    }

    /// <summary>The offer was paid for, and could not be handed over yet.</summary>
    public static bool isOwed(LocalBaseItem offer) => read().Contains(offer.uuid);

    /// <summary>The offer brings a horse, and every stall is taken.</summary>
    public static bool lacksStall(string offerUuid) =>
        ItemHelper.instance.findSelectHorseByParentUuid(offerUuid) is not null && !ItemHelper.instance.checkHorseHouseAvailable();

    /// <summary>What a premium pass is offered by. Who has reached the level that it begins with isn't promised that.</summary>
    public static string getTitle(PassInAppRow offer) =>
        GameServer.getInstance().request<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus())?.levelExp.level < offer.passLevel
            ? StringHelper.get(offer.nameId, offer.passLevel)
            : StringHelper.get("common_pass_inapp_normal");

    /// <summary>Buys the premium pass of the season.</summary>
    public static void buyPass(PassInAppRow offer, Action<S2C_BuyPremiumPass> handedOver) =>
        pay(offer.inAppId, $"{Pass}{offer.id}", entry => handOverPass(entry, handedOver));

    /// <summary>Gives what is still owed from before.</summary>
    public static void handOverOwed()
    {
        foreach (string entry in read())
        {
            if (isShopRow(entry))
                handOverItem(entry, static _ => { });
            else if (entry.StartsWith(Pass, StringComparison.Ordinal))
                handOverPass(entry, static _ => { });
            else
                handOverOffer(entry, static _ => { });
        }
    }

    private static int findProduct(int shopRowId) => GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, shopRowId)?.priceValue ?? 0;

    private static void pay(int inAppId, string entry, Action<string> handOver)
    {
        if (inAppId <= 0)
            return;

        GameInAppHelper.getInstance().buy(inAppId, isSuccess =>
        {
            if (!isSuccess)
                return;

            write([.. read(), entry]);
            handOver(entry);
        });
    }

    private static void handOverItem(string entry, Action<S2C_BuyInAppItem> handedOver)
    {
        int rowId = int.Parse(entry, CultureInfo.InvariantCulture);
        if (GameServer.getInstance().request<S2C_BuyInAppItem>(new C2S_BuyInAppItem { rowId = rowId }) is not { isSuccess: true } answer)
            return;

        strike(entry);
        if (!ItemHelper.instance.isExist(answer.item.uuid))
            ItemHelper.instance.add(answer.item);
        GameMsgHelper.post(new ShopToastMsg(rowId, answer.buyCount));
        handedOver(answer);
    }

    private static void handOverOffer(string entry, Action<S2C_BuyHorse> handedOver)
    {
        // Closed: it was handed over, and only the note of it had remained.
        if (ItemHelper.instance.findItemByUuid(entry) is not { itemEvent: eItemEvent.Opening })
        {
            strike(entry);
            return;
        }

        // Its horse waits until there is room.
        if (lacksStall(entry) || FarmHorseController.getInstance().requestBuyShopHorse(0, "", entry) is not { isSuccess: true } answer)
            return;

        strike(entry);
        handedOver(answer);
    }

    private static void handOverPass(string entry, Action<S2C_BuyPremiumPass> handedOver)
    {
        // Between two seasons it waits for the next one.
        GameServer server = GameServer.getInstance();
        if (server.request<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus()) is not { isSuccess: true, seasonId: > 0 } season)
            return;

        // It was handed over, and only the note of it had remained.
        if (season.isUpgraded)
        {
            strike(entry);
            return;
        }

        int rowId = int.Parse(entry.AsSpan(Pass.Length), CultureInfo.InvariantCulture);
        if (server.request<S2C_BuyPremiumPass>(new C2S_BuyPremiumPass { passInAppRowId = rowId }) is not { isSuccess: true } answer)
            return;

        strike(entry);
        handedOver(answer);
    }

    private static bool isShopRow(string entry) => int.TryParse(entry, NumberStyles.None, CultureInfo.InvariantCulture, out _);

    private static string[] read() => PlayerPrefsHelper.instance.getString(PlayerPrefsKey.PaidGoods).Split(',', StringSplitOptions.RemoveEmptyEntries);

    private static void strike(string entry)
    {
        List<string> left = [.. read()];
        left.Remove(entry);
        write(left);
    }

    /// <summary>In one piece with the goods: they must not be lost or come twice, and what is owed must still be there.</summary>
    private static void write(IEnumerable<string> entries) => PlayerPrefsHelper.instance.setString(PlayerPrefsKey.PaidGoods, string.Join(',', entries));
}
