namespace Fernhoof;

/// <summary>Buys by the rows of the product table, with the screen blocked meanwhile.</summary>
public class GameInAppHelper : InAppHelper
{
    public static GameInAppHelper getInstance() => getInstance<GameInAppHelper>();

    /// <summary>Answers once. The player has been told of any failure but his own change of mind.</summary>
    public void buy(int inAppProductId, Action<bool>? callback)
    {
        GameMsgHelper.post(new SetActiveSceneBlockMsg(true));
        buy(findProductId(inAppProductId), (isSuccess, reason, _) =>
        {
            UIHelper.instance.isNotShowPauseMsg = false;
            GameMsgHelper.post(new SetActiveSceneBlockMsg(false));
            callback?.Invoke(isSuccess);
            if (!isSuccess && reason != ePurchaseFailure.UserCancelled)
                openFailedBuyInAppMsgBox(reason);
        });
    }

    public string? getPrice(int inAppProductId) => getPrice(findProductId(inAppProductId));

    protected override IReadOnlyList<StoreProduct> getProducts() =>
        [.. GameTableHelper.instance.getRowList<InAppProductRow>(eTable.InAppProduct).Select(row => new StoreProduct(row.productId, row.isConsume))];

    private static string findProductId(int inAppProductId) =>
        GameTableHelper.instance.getRow<InAppProductRow>(eTable.InAppProduct, inAppProductId)?.productId ?? "";

    private static void openFailedBuyInAppMsgBox(ePurchaseFailure reason) => GameUIHelper.getInstance().openCenterMsgBox(
        StringHelper.get("common_information"), StringHelper.get("system_failed_buy_inapp", (int)reason));
}
