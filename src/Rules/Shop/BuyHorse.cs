/*
 * Serves two requests in one protocol, told apart by bundleUuid: empty buys a horse from the shop,
 * anything else opens that bundle. Both paths finish their checks before they change anything, so
 * a refusal leaves horses, items and currency as they were. Buying copies the offered horse and
 * charges for it, while opening hands over the very horse that waited with the bundle and grants
 * the other goods without a charge.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Shop;

public class C2S_BuyHorse : C2S
{
    public int rowId;
    public string horseUuid = "";
    public string bundleUuid = "";

    public C2S_BuyHorse() => m_pid = (int)eProtocol.BuyHorse;
}

public class S2C_BuyHorse : S2C
{
    /// <summary>
    /// Null when a bundle was opened, as nothing is paid then.
    /// </summary>
    public LocalBaseItem? costItem;
    public LocalMyHorse? buyHorse;
    public List<LocalBaseItem> addItems = [];
    public string bundleUuid = "";
}

/// <summary>Sells one of the shop's horses, or opens a bundle that the player has bought.</summary>
public class ProtocolBuyHorse : GameProtocol<C2S_BuyHorse, S2C_BuyHorse>
{
    protected override S2C_BuyHorse answer(C2S_BuyHorse request) =>
        string.IsNullOrEmpty(request.bundleUuid) ? buy(request) : openBundle(request);

    private static S2C_BuyHorse buy(C2S_BuyHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var itemDB = getDB<ItemDB>(eDB.Item);
        var full = StableRules.checkRoom(horseDB, getDB<FarmDB>(eDB.Farm));
        if (full != eProtocolError.None)
            return refuse(full);

        // Prices belong to the horses on offer, which came with the level of the last reset.
        var table = getTable<ShopHorseTable>(eTable.ShopHorse);
        var prices = table.getShopHorseRowData(getDB<UserDB>(eDB.User).horseShopResetUserLevel);
        if (prices is null || request.rowId < 0 || request.rowId >= table.shopPriceTypes.Count)
            return refuse(eProtocolError.FailedFindRow);

        // The row id is a position counted from 0 that picks both the currency and the price.
        // Types other than Cash are paid in gold.
        var currency = table.shopPriceTypes[request.rowId] == eShopPrice.Cash ? eCurrency.Gem : eCurrency.Gold;
        int price = prices.horsePrices[request.rowId];
        var shortage = itemDB.checkPrice(currency, price);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        var offered = ShopHorseRules.findOffered(horseDB).Find(horse => horse.uuid == request.horseUuid);
        if (offered is null || offered.subEvent == eItemEvent.ShopSoldOut)
            return refuse(eProtocolError.InvalidStudHorseId);

        // The offered horse stays in the shop's list as sold out, which makes the check above
        // refuse it the next time. The player gets a copy, turned into an adult.
        offered.subEvent = eItemEvent.ShopSoldOut;
        var bought = new LocalMyHorse(offered)
        {
            itemEvent = eItemEvent.Condition,
            horseBio = eHorseBio.Adult,
            birthPlace = eHorseBirthPlace.Shop,
        };
        horseDB.createHorse(bought, false);
        itemDB.addSafe(bought);
        return new S2C_BuyHorse { costItem = itemDB.pay(currency, price), buyHorse = bought };
    }

    private static S2C_BuyHorse openBundle(C2S_BuyHorse request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        // OpenDone marks a bundle that was opened before, so its goods are not handed out twice.
        if (itemDB.findByUuid(request.bundleUuid) is not { parentsType: (int)eItem.Bundle } bundle || bundle.itemEvent == eItemEvent.OpenDone)
            return refuse(eProtocolError.InvalidStudHorseId);

        // Item rows are collected up front, so that one missing row refuses the request before any
        // goods are granted.
        var goods = new List<(ItemRow row, int count)>();
        foreach (var entry in getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundle.id))
        {
            if (getRow<ItemRow>(eTable.Item, entry.itemId) is not { } row)
                return refuse(eProtocolError.FailedFindRow);

            goods.Add((row, entry.itemCount));
        }

        var s2c = new S2C_BuyHorse { bundleUuid = bundle.uuid };
        // A free stall is needed only when the bundle holds a horse; other bundles open even with
        // a full stable.
        if (goods.Exists(entry => entry.row.parentsType == (int)eItem.Horse))
        {
            var horseDB = getDB<HorseDB>(eDB.Horse);
            var full = StableRules.checkRoom(horseDB, getDB<FarmDB>(eDB.Farm));
            if (full != eProtocolError.None)
                return refuse(full);
            if (horseDB.offers.findHorseByParentsUuid(bundle.uuid) is not { } horse)
                return refuse(eProtocolError.InvalidStudHorseId);

            BundleHorses.own(horseDB, horse);
            s2c.buyHorse = horse;
        }

        // Stops the Opening timer and marks the bundle as opened, which the check at the top
        // relies on.
        BundleHorses.close(getDB<CoolTimeDB>(eDB.CoolTime), bundle);
        // Horses are left out here because the waiting one was handed over above.
        foreach (var (row, count) in goods.Where(entry => entry.row.parentsType != (int)eItem.Horse))
            s2c.addItems.Add(itemDB.grant(row, count));

        return s2c;
    }
}
