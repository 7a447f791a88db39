namespace Fernhoof.Items;

/// <summary>Paying and giving, in the two steps that rules need: ask first, then do.</summary>
public static class ItemTrade
{
    /// <summary><c>None</c> when the player can pay this, otherwise the shortage to answer.</summary>
    public static eProtocolError checkPrice(this ItemDB itemDB, eCurrency currency, long price)
    {
        if (price <= 0 || itemDB.findCurrency(currency)?.count >= price)
            return eProtocolError.None;

        return currency == eCurrency.Gem ? eProtocolError.NotEnoughGem : eProtocolError.NotEnoughGold;
    }

    /// <summary>Takes a price that <see cref="checkPrice"/> has allowed, and answers what is left.</summary>
    public static LocalBaseItem pay(this ItemDB itemDB, eCurrency currency, int price)
    {
        var purse = itemDB.addCurrency(currency, 0);
        purse.use(price);
        return purse;
    }

    public static LocalBaseItem? findCurrency(this ItemDB itemDB, eCurrency currency) =>
        itemDB.find((int)eItem.Currency, (int)currency);

    public static LocalBaseItem addCurrency(this ItemDB itemDB, eCurrency currency, long count) =>
        itemDB.add((int)eItem.Currency, (int)currency, count, 0);

    /// <summary>Adds to the player's stack of this item, or makes a new record when it does not stack.</summary>
    public static LocalBaseItem grant(this ItemDB itemDB, ItemRow row, int count) =>
        itemDB.addByItemId(row.parentsType, row.childType, row.id, row.state, count);

    /// <summary>Removes every item of one kind, whatever its count.</summary>
    public static void deleteAll(this ItemDB itemDB, eItem kind)
    {
        foreach (var item in itemDB.findItems((int)kind))
            itemDB.delete(item.uuid);
    }
}
