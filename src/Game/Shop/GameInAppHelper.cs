/*
 * Sells products by their row ids in the product table. Each id is turned into the store's product
 * id and passed on to InAppHelper, which works with a LocalStore. The simple buy blocks the screen
 * and reports failures, and rests on the other buy, which only keeps the pause message away until
 * the store has answered.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Buys by the rows of the product table, with the screen blocked meanwhile.</summary>
public class GameInAppHelper() : InAppHelper(new LocalStore())
{
    public static GameInAppHelper getInstance() => getInstance<GameInAppHelper>();

    /// <summary>Answers once. The player has been told of any failure but his own change of mind.</summary>
    public void buy(int inAppProductId, Action<bool>? callback)
    {
        setActiveBlock(true);
        // The three parameters of the lambda select the other overload.
        buy(inAppProductId, (isSuccess, reason, _) =>
        {
            // The block is lifted first, so the callback and the failure box find the screen free.
            setActiveBlock(false);
            callback?.Invoke(isSuccess);
            if (!isSuccess)
                openFailedBuyInAppMsgBox(reason);
        });
    }

    /// <summary>The same, with nothing said and nothing blocked: the caller sees to that.</summary>
    public void buy(int inAppProductId, Action<bool, ePurchaseFailure, string>? callback)
    {
        // Stays set until the store answers, and is cleared before the callback runs.
        UIHelper.instance.isNotShowPauseMsg = true;
        buy(findProductId(inAppProductId), (isSuccess, reason, productId) =>
        {
            UIHelper.instance.isNotShowPauseMsg = false;
            callback?.Invoke(isSuccess, reason, productId);
        });
    }

    public string? getPrice(int inAppProductId) => getPrice(findProductId(inAppProductId));

    public bool canPay(int inAppProductId) => store.canPay(findProductId(inAppProductId));

    public void openFailedBuyInAppMsgBox(ePurchaseFailure reason)
    {
        // Cancelling is the player's own choice and gets no box; for other reasons the text is
        // given the reason's number.
        if (reason != ePurchaseFailure.UserCancelled)
            GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("common_information"), StringHelper.get("system_failed_buy_inapp", (int)reason));
    }

    /// <summary>
    /// Every row of the product table becomes a product that the store knows.
    /// </summary>
    protected override IReadOnlyList<StoreProduct> getBuilder() =>
        [.. GameTableHelper.instance.getRowList<InAppProductRow>(eTable.InAppProduct).Select(row => new StoreProduct(row.productId, row.isConsume, row.price))];

    protected override void openInternetReachableMsgBox() =>
        GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_information", "system_internet_connect");

    /// <summary>
    /// The block is laid in this helper's name.
    /// </summary>
    protected override void setActiveBlock(bool isBlock) => GameMsgHelper.post(isBlock ? SetActiveSceneBlockMsg.lay(this) : SetActiveSceneBlockMsg.lift());

    /// <summary>
    /// An id without a row gives an empty product id instead of an exception.
    /// </summary>
    private static string findProductId(int inAppProductId) =>
        GameTableHelper.instance.getRow<InAppProductRow>(eTable.InAppProduct, inAppProductId)?.productId ?? "";
}
