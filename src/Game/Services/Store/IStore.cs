namespace Fernhoof.Services;

/// <summary>Why nothing was bought. The numbers are shown to players who ask for help.</summary>
public enum ePurchaseFailure
{
    PurchasingUnavailable = 0,
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    SignatureInvalid = 3,
    UserCancelled = 4,
    PaymentDeclined = 5,
    DuplicateTransaction = 6,
    Unknown = 7,
}

/// <param name="Id">As the store knows it.</param>
/// <param name="IsConsumable">It can be bought again and again.</param>
/// <param name="Price">In cents, for a store that has no prices of its own.</param>
public sealed record StoreProduct(string Id, bool IsConsumable, int Price);

/// <summary>Sells things for real money. Each call answers once, on a later frame.</summary>
public interface IStore
{
    void initialize(IReadOnlyList<StoreProduct> products, Action<bool> done);

    /// <summary>What the player reads that he buys; null for what is not sold.</summary>
    string? getTitle(string productId);

    /// <summary>As the player reads it, in his currency; null for what is not sold.</summary>
    string? getPrice(string productId);

    /// <summary>Whether the player has enough for it, as far as the store can know.</summary>
    bool canPay(string productId) => true;

    /// <summary>Answers why it failed; null means bought. The player may take all the time he wants.</summary>
    void buy(string productId, Action<ePurchaseFailure?> done);

    /// <summary>Brings back what the player bought for good on another device.</summary>
    void restore(Action<bool> done);
}
