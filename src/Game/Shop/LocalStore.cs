using System.Globalization;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>
/// The store of an edition without payments: everything costs <see cref="PlayMoney"/>. What is bought for good is sold only
/// once.
/// </summary>
public sealed class LocalStore : IStore
{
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

        if (tables.getTable<PassInAppTable>(eTable.PassInApp).rows.FirstOrDefault(offer => offer.inAppId == product.id) is { } pass)
            return PaidGoods.getTitle(pass);

        int? nameId = tables.getTable<ShopTable>(eTable.Shop).rows.FirstOrDefault(sold => sold.priceType == (int)eShopPrice.Inapp && sold.priceValue == product.id)?.nameId;
        return nameId is { } id ? StringHelper.get(id) : productId;
    }

    public string? getPrice(string productId) => find(productId) is { } product ? PlayMoney.toText(product.Price) : null;

    public bool canPay(string productId) => find(productId) is { } product && PlayMoney.balance >= product.Price;

    public void buy(string productId, Action<ePurchaseFailure?> done) => World.Current.NextFrame(() =>
    {
        var product = find(productId)!;
        if (!product.IsConsumable && PreferenceStore.Current.HasKey(PlayerPrefsKey.StoreReceipt + productId))
        {
            done(ePurchaseFailure.DuplicateTransaction);
            return;
        }

        UITestPurchase.open(getTitle(productId)!, product.Price).answered = isConfirmed =>
            done(isConfirmed ? pay(product) : ePurchaseFailure.UserCancelled);
    });

    /// <summary>Receipts are kept with the farm and travel with its copies: they are all here.</summary>
    public void restore(Action<bool> done) => World.Current.NextFrame(() => done(true));

    private StoreProduct? find(string productId) => m_products.FirstOrDefault(product => product.Id == productId);

    /// <summary>Whoever bought writes the payment down, together with what he is owed for it.</summary>
    private static ePurchaseFailure? pay(StoreProduct product)
    {
        if (!PlayMoney.pay(product.Price))
            return ePurchaseFailure.PaymentDeclined;

        PreferenceStore.Current.SetString(PlayerPrefsKey.StoreReceipt + product.Id, Clock.Current.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
        return null;
    }
}
