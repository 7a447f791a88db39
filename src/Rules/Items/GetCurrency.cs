/*
 * Reports the held amounts of gold and gems, the latter as cash; a currency without a record
 * counts as 0.
 */
namespace Fernhoof.Items;

public class ProtocolGetCurrency : GameProtocol<C2S_GetCurrency, S2C_GetCurrency>
{
    protected override S2C_GetCurrency answer(C2S_GetCurrency request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        return new S2C_GetCurrency
        {
            gold = itemDB.findCurrency(eCurrency.Gold)?.count ?? 0,
            cash = itemDB.findCurrency(eCurrency.Gem)?.count ?? 0,
        };
    }
}
