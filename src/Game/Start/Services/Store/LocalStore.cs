using System.Globalization;

namespace Fernhoof;

/// <summary>
/// The store of an edition without payments: it asks, charges nothing and hands over. So that gems keep their worth, it
/// sells each thing once a day, and what is bought for good only once.
/// </summary>
public sealed class LocalStore : IStore
{
    private const string ReceiptKey = "StoreReceipt_";

    private IReadOnlyList<StoreProduct> m_products = [];

    public void initialize(IReadOnlyList<StoreProduct> products, Action<bool> done)
    {
        m_products = products;
        World.Current.NextFrame(() => done(true));
    }

    /// <summary>Under the name that the shop or the season pass offers it by.</summary>
    public string? getTitle(string productId)
    {
        GameTableHelper tables = GameTableHelper.instance;
        if (find(productId) is null || tables.getTable<InAppProductTable>(eTable.InAppProduct).rows.FirstOrDefault(row => row.productId == productId) is not { } product)
            return null;

        int? nameId = tables.getTable<ShopTable>(eTable.Shop).rows.FirstOrDefault(sold => sold.priceType == (int)eShopPrice.Inapp && sold.priceValue == product.id)?.nameId
            ?? tables.getTable<PassInAppTable>(eTable.PassInApp).rows.FirstOrDefault(offer => offer.inAppId == product.id)?.nameId;
        return nameId is { } id ? StringHelper.get(id) : productId;
    }

    public string? getPrice(string productId) => find(productId) is { } product
        ? StringHelper.get(findRefusal(product) is null ? "label_free" : "label_tomorrow")
        : null;

    public void buy(string productId, Action<ePurchaseFailure?> done) => World.Current.NextFrame(() =>
    {
        var product = find(productId)!;
        if (findRefusal(product) is { } refusal)
        {
            done(refusal);
            return;
        }

        UITestPurchase.open(getTitle(productId)!).answered = isConfirmed =>
        {
            if (isConfirmed)
            {
                PreferenceStore.Current.SetString(ReceiptKey + productId, today);
                PreferenceStore.Current.Flush();
            }

            done(isConfirmed ? null : ePurchaseFailure.UserCancelled);
        };
    });

    /// <summary>Receipts are kept with the farm and travel with its copies: they are all here.</summary>
    public void restore(Action<bool> done) => World.Current.NextFrame(() => done(true));

    private static string today => Clock.Current.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    private StoreProduct? find(string productId) => m_products.FirstOrDefault(product => product.Id == productId);

    private static ePurchaseFailure? findRefusal(StoreProduct product)
    {
        string receipt = PreferenceStore.Current.GetString(ReceiptKey + product.Id, "");
        if (receipt.Length > 0 && !product.IsConsumable)
            return ePurchaseFailure.DuplicateTransaction;
        return receipt == today ? ePurchaseFailure.PaymentDeclined : null;
    }
}
