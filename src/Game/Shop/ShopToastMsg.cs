/*
 * Looks up the bought row when the message is acted on, picks a text by its category and posts
 * that as a toast. A row that is not in the table ends it quietly.
 */
using Fernhoof.Items;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Tells what was bought. Boxes have a show of their own.</summary>
public class ShopToastMsg(int shopId, int buyCount) : Msg
{
    public int m_shopId = shopId;
    public int m_buyCount = buyCount;

    public override void action()
    {
        var tables = GameTableHelper.instance;
        if (tables.getRow<ShopRow>(eTable.Shop, m_shopId) is not { } shop)
            return;

        string text = shop.category switch
        {
            eShopCategory.Box => "",
            eShopCategory.Currency => findCurrencyText(tables.getRow<ItemRow>(eTable.Item, shop.itemId)),
            _ => StringHelper.get("system_buy_complete"),
        };
        // An empty text stands for no toast: chests, and currency rows that are neither gems nor
        // gold, end here.
        if (text.Length > 0)
            GameMsgHelper.post(new ToastMsg(text, isPositive: true));
    }

    /// <summary>
    /// A missing item row gives a null currency, which falls through to the empty text.
    /// </summary>
    private string findCurrencyText(ItemRow? item)
    {
        string count = StringHelper.getCommaInt(m_buyCount);
        return (eCurrency?)item?.childType switch
        {
            eCurrency.Gem => StringHelper.get("system_buy_cash", count),
            eCurrency.Gold => StringHelper.get("system_buy_gold", count),
            _ => "",
        };
    }
}
