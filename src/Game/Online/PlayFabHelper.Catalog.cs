/*
 * Reads catalogues and stores, buys items, redeems coupons and changes the player's currencies
 * through the league service. It keeps the last catalogue and a local copy of the balances, both
 * changed only once the service has answered with success. A currency change stores the balance
 * that the service reports, while a purchase works out the new one here.
 */
namespace Fernhoof.Online;

/// <summary>What the league service sells for its own currencies.</summary>
public partial class PlayFabHelper
{
    /// <summary>The catalogue that was read last.</summary>
    public List<CatalogItem> CatalogNormal { get; private set; } = [];

    /// <summary>
    /// Balances by currency code. A currency has no entry until a change or a purchase has touched
    /// it here.
    /// </summary>
    public Dictionary<string, int> myCurrencies { get; } = [];

    public void AddMoney(string currency, int amount) => changeMoney(currency, amount, "Money received!", "Receiving money failed");

    /// <summary>
    /// The amount is given as a positive number and negated here: 30 goes out as -30.
    /// </summary>
    public void SubtractMoney(string currency, int amount) => changeMoney(currency, -amount, "Money taken!", "Taking money failed");

    /// <summary>
    /// On failure the catalogue read before stays in place, and the callback gets false.
    /// </summary>
    public void GetCatalogItem(string catalogName, Action<bool> cb) => call<List<CatalogItem>>(
        reply => backend.getCatalog(catalogName, reply),
        catalog =>
        {
            CatalogNormal = catalog;
            cb(true);
        },
        _ =>
        {
            Log.Trace("Loading the catalogue failed");
            cb(false);
        });

    /// <summary>
    /// Searches only the catalogue read last, so load it first; null when the item is not in it.
    /// </summary>
    public CatalogItem? GetCatalogItem(string item_id) => CatalogNormal.Find(item => item.ItemId == item_id);

    public void GetStoreItem(string catalogName, string storeName, Action<List<CatalogItem>>? resultCallbackLocal = null) =>
        call(reply => backend.getStore(catalogName, storeName, reply), resultCallbackLocal, _ => Log.Trace("Loading the store failed"));

    public void PurchaseItem(PurchaseItem item, Action<List<OnlineItem>>? resultCallbackLocal, Action<PlayFabError>? errorCallbackLocal) =>
        call<List<OnlineItem>>(
            reply => backend.purchase(item.storeName, item.item_id, item.storeCurrency, item.value, reply),
            granted =>
            {
                AddItemToInven(granted);
                // With 500 held, a price of 120 and two granted items, 260 remain. A currency
                // without an entry counts from 0.
                myCurrencies[item.storeCurrency] = myCurrencies.GetValueOrDefault(item.storeCurrency) - item.value * granted.Count;
                // Called after the items and the balance are updated, so the callback already sees
                // both.
                resultCallbackLocal?.Invoke(granted);
                Log.Trace("Item bought");
            },
            error =>
            {
                errorCallbackLocal?.Invoke(error);
                Log.Trace("Buying the item failed");
            });

    public void UseCoupon(string catalogName, string couponCode) => call<List<OnlineItem>>(
        reply => backend.redeemCoupon(catalogName, couponCode, reply),
        granted =>
        {
            AddItemToInven(granted);
            Log.Trace("coupon success");
        },
        _ => Log.Trace("coupon fail"));

    private void changeMoney(string currency, int amount, string success, string failure) => call<CurrencyBalance>(
        reply => backend.changeCurrency(currency, amount, reply),
        balance =>
        {
            // The service's figure replaces the local one, which also settles any difference left
            // by purchases.
            myCurrencies[currency] = balance.Amount;
            Log.Trace(FormattableString.Invariant($"{success} Balance: {balance.Amount}"));
        },
        _ => Log.Trace(failure));
}
