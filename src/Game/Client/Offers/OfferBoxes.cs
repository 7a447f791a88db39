using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Boxes about money, and the way to more of it.</summary>
public static class OfferBoxes
{
    extension(GameUIHelper windows)
    {
        /// <summary>A request was refused for want of gold or gems: shows the way to the shop.</summary>
        public void openCurrencyMsgBox(int error)
        {
            string missing = (eProtocolError)error switch
            {
                eProtocolError.NotEnoughGem => "gems_missing_go",
                eProtocolError.NotEnoughGold => "gold_missing_go",
                _ => "",
            };
            string body = StringHelper.get(missing);
            windows.openCommonMsgBox("common_info", body, () => windows.cbGotoShop(eShopCategory.Currency));
        }

        /// <summary>Asks to pay or to take a break instead. The answer is false for paying and true for the break.</summary>
        public void openAdsMsgBox(string bodyCode, eCurrency currencyType, int currencyValue, Action<bool>? callback) => windows.openMsgBoxWithData<UIGameMsgBoxAds>(new UIGameMsgBoxAdsData
        {
            name = nameof(UIGameMsgBoxAds),
            resPath = GameUIHelper.getPath(eResource.UIMsgBoxAds),
            title = StringHelper.get("common_information"),
            body = StringHelper.get(bodyCode),
            type = UIMsgBox.eType.OkCancel,
            isInactiveCurrent = false,
            isMsgBox = true,
            currencyType = currencyType,
            currencyValue = currencyValue,
            callback = callback,
        });

        /// <summary>Opens the shop on a page.</summary>
        public void openShop(eShopCategory category, eItemShopTab itemShopTab) => GameMsgHelper.post(new GotoShop(category, itemShopTab));

        /// <summary>Opens the shop, or turns its page when the player is there.</summary>
        public void cbGotoShop(eShopCategory shopCategory)
        {
            if (windows.isUppermost(eResource.UIShopWindow))
                windows.sendMessageUI(eResource.UIShopWindow, eMessageUI.ChangeTab, (int)shopCategory);
            else
                GameMsgHelper.post(new GotoShop(shopCategory, eItemShopTab.None));
        }
    }
}
