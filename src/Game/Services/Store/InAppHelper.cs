namespace Fernhoof.Services;

/// <summary>Buys products of the store, one at a time. Every purchase answers once.</summary>
public abstract class InAppHelper(IStore store) : MonoSingleton<InAppHelper>
{
    // The back key would otherwise close the window whose purchase has just ended.
    private const float BackKeyRest = 0.5f;

    private bool m_isInitialized;

    /// <summary>Tests may put another one here before the start.</summary>
    public IStore store { get; set; } = store;

    public bool isInitialized() => m_isInitialized;

    /// <summary>The player is at the till.</summary>
    public bool isBuying { get; private set; }

    /// <summary>Without an answer of the store nothing is sold in this run.</summary>
    public virtual void initialize()
    {
        if (!m_isInitialized)
            store.initialize(getBuilder(), Answer.once<bool>(isReady => m_isInitialized = isReady, silence: false));
    }

    public string? getPrice(string productId) => m_isInitialized ? store.getPrice(productId) : null;

    /// <summary>Two empty texts for what can't be bought now.</summary>
    public void getLocalizedInfo(string productId, out string title, out string price) =>
        (title, price) = m_isInitialized ? (store.getTitle(productId) ?? "", store.getPrice(productId) ?? "") : ("", "");

    public void buy(string productId, Action<bool, ePurchaseFailure, string>? callback)
    {
        if (findHindrance(productId) is { } hindrance)
        {
            callback?.Invoke(false, hindrance, productId);
            return;
        }

        isBuying = true;
        setBackKeyBlock(true);
        bool isAnswered = false;
        store.buy(productId, failure =>
        {
            if (isAnswered)
                return;

            isAnswered = true;
            isBuying = false;
            After(BackKeyRest, () => setBackKeyBlock(false));
            callback?.Invoke(failure is null, failure ?? default, productId);
        });
    }

    /// <summary>Hands over again what was bought for good. Answers once whether the store did.</summary>
    public void RestorePurchases(Action<bool>? callback)
    {
        bool isReachable = SystemHelper.isInternetReachable();
        if (!isReachable)
            openInternetReachableMsgBox();
        if (!isReachable || !m_isInitialized)
        {
            callback?.Invoke(false);
            return;
        }

        setActiveBlock(true);
        store.restore(Answer.once<bool>(isRestored =>
        {
            setActiveBlock(false);
            callback?.Invoke(isRestored);
        }, silence: false));
    }

    /// <summary>Tells the player that the store can't be reached.</summary>
    protected virtual void openInternetReachableMsgBox()
    {
    }

    protected virtual void setActiveBlock(bool isBlock)
    {
    }

    /// <summary>What the game sells.</summary>
    protected virtual IReadOnlyList<StoreProduct> getBuilder() => [];

    private ePurchaseFailure? findHindrance(string productId)
    {
        if (!m_isInitialized)
            return ePurchaseFailure.PurchasingUnavailable;
        if (isBuying)
            return ePurchaseFailure.ExistingPurchasePending;
        return store.getPrice(productId) is null ? ePurchaseFailure.ProductUnavailable : null;
    }

    private void setBackKeyBlock(bool isBlock)
    {
        foreach (var key in World.FindComponents<IBackKeyHandler>())
            key.isBlock = isBlock;
    }
}
