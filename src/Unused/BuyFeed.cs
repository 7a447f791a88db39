/*
 * Sells feed for a row of the feed shop table. The handler checks the count, the row and the price
 * in that order, and only then takes the currency and adds the feed. The answer carries both items
 * that pay and add return.
 */
using Fernhoof.Items;
using Fernhoof.Shop;
using Fernhoof.Start;

namespace Fernhoof.Unused;

public class C2S_BuyFeed : C2S
{
    public int feedShopId;
    public int buyCount;
    public string storeName = "";
    public string currency = "";

    public C2S_BuyFeed() => m_pid = (int)eProtocol.BuyFeed;
}

public class S2C_BuyFeed : S2C
{
    public LocalBaseItem currencyItem = null!;
    public LocalBaseItem feedItem = null!;
}

public class ProtocolBuyFeed : GameProtocol<C2S_BuyFeed, S2C_BuyFeed>
{
    protected override S2C_BuyFeed answer(C2S_BuyFeed request)
    {
        // A count of zero or less would give a price of zero or less, so it is refused before the
        // multiplication.
        if (request.buyCount <= 0)
            return refuse(eProtocolError.InvalidRequest);
        // Feed is sold in the ordinary shop as long as the game has no table of a feed shop.
        if (!GameTables.all.Any(table => table.key == eTable.FeedShop)
            || getRow<FeedShopRow>(eTable.FeedShop, request.feedShopId) is not { } row)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        var itemDB = getDB<ItemDB>(eDB.Item);
        // The product is made as a long so that it cannot wrap: 100,000 pieces at 30,000 are
        // 3,000,000,000, above int.MaxValue, and are refused below.
        long price = (long)request.buyCount * row.currencyValue;
        var shortage = price > int.MaxValue ? eProtocolError.NotEnoughGold : itemDB.checkPrice(row.currencyType, price);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        // The price fits an int by now, so the cast keeps its value. Payment runs before the feed
        // is added, as initializers run in written order.
        return new S2C_BuyFeed
        {
            currencyItem = itemDB.pay(row.currencyType, (int)price),
            feedItem = itemDB.add((int)eItem.Feed, row.feedId, request.buyCount, 0),
        };
    }
}
