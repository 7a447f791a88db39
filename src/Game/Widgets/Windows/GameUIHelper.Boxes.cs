using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Online;

namespace Fernhoof.Widgets;

// The questions and notices that several screens show.
public partial class GameUIHelper
{
    public void openCenterMsgBox(string title, string body, Action? okCallback = null) =>
        openCenterMsgBox(title, body, eResource.UIMsgBox, okCallback);

    public UIMsgBox? openCenterMsgBox(string title, string body, eResource resourceId, Action? okCallback) =>
        openCenterMsgBox(title, body, getPath(resourceId), okCallback);

    /// <summary>Over the windows of the top layer.</summary>
    public UIMsgBox? openCenterMsgBoxTop(string title, string body, eResource resourceId, Action? okCallback) =>
        openMsgBoxTop(title, body, UIMsgBox.eType.Center, getPath(resourceId), okCallback, null);

    public void openCenterMsgBoxFromCode(string titleCode, string bodyCode, Action? okCallback = null) =>
        openCenterMsgBoxFromCode(titleCode, bodyCode, eResource.UIMsgBox, okCallback);

    public void openCenterMsgBoxFromCode(string titleCode, string bodyCode, eResource resourceId, Action? okCallback) =>
        openCenterMsgBox(StringHelper.get(titleCode), StringHelper.get(bodyCode), resourceId, okCallback);

    public void openCenterMsgBox(eString titleId, eString bodyId, Action? okCallback = null) =>
        openCenterMsgBox(StringHelper.get(titleId), StringHelper.get(bodyId), okCallback);

    public void openCenterMsgBox(eString titleId, string body, Action? okCallback = null) =>
        openCenterMsgBox(StringHelper.get(titleId), body, okCallback);

    public void openOkCancelMsgBox(string title, string body, Action? okCallback, Action? cancelCallback = null) =>
        openOkCancelMsgBox(title, body, eResource.UIMsgBox, okCallback, cancelCallback);

    public void openOkCancelMsgBox(eString titleId, eString bodyId, Action? okCallback, Action? cancelCallback = null) =>
        openOkCancelMsgBox(StringHelper.get(titleId), StringHelper.get(bodyId), okCallback, cancelCallback);

    public UIMsgBox? openOkCancelMsgBox(string title, string body, eResource resourceId, Action? okCallback, Action? cancelCallback) =>
        openOkCancelMsgBox(title, body, getPath(resourceId), okCallback, cancelCallback);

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
        openCommonMsgBox("common_info", body, () => cbGotoShop(eShopCategory.Currency));
    }

    /// <summary>Asks to pay or to take a break instead. The answer is false for paying and true for the break.</summary>
    public void openAdsMsgBox(string bodyCode, eCurrency currencyType, int currencyValue, Action<bool>? callback) => openMsgBoxWithData<UIGameMsgBoxAds>(new UIGameMsgBoxAdsData
    {
        name = nameof(UIGameMsgBoxAds),
        resPath = getPath(eResource.UIMsgBoxAds),
        title = StringHelper.get("common_information"),
        body = StringHelper.get(bodyCode),
        type = UIMsgBox.eType.OkCancel,
        isInactiveCurrent = false,
        isMsgBox = true,
        currencyType = currencyType,
        currencyValue = currencyValue,
        callback = callback,
    });

    public void openReviewMsgBox() =>
        openCommonMsgBox("common_reivew", StringHelper.get("system_reivew_game"), () => SystemHelper.openMarket(Engine.Hosting.AppInfo.Identifier));

    public UIMsgBox? openQuitMsgBox()
    {
        UIMsgBox? box = openCommonMsgBox("common_info", StringHelper.get(LocalServer.instance.saveUsedDBs() ? "system_exit_game" : "system_exit_unsaved"), () => GameMsgHelper.post(new QuitMsg()));
        box?.setButtons("label_quit", "common_stay");
        return box;
    }

    /// <summary>Leaves the race for the farm. Time stands still until the player has decided.</summary>
    public void openGiveUpRaceMsgBox() => openCommonMsgBox("common_pause", StringHelper.get("system_pause01"), static () =>
    {
        TimeHelper.clearPauseReferenceCount();
        TimeHelper.restoreTimeScale();
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
    })?.setPause(true);

    /// <summary>A present from outside, if one waits and the player is signed in.</summary>
    public void openGetMsgBox(Action? cb)
    {
        PlayFabHelper online = PlayFabHelper.Instance;
        if (SystemHelper.isInternetReachable() && online.IsLoggedOnPlayFab && online.FindRewardItemByName(nameof(ePresent.PresentGem)) is { } present)
        {
            string gems = StringHelper.getCommaInt(present.RemainingUses);
            openCenterMsgBoxTop(StringHelper.get("present_box_title"), gems, eResource.UIMsgBoxGet, cb);
        }
    }

    /// <summary>The game was minimised: time stands still until the player is back.</summary>
    protected override UIWindow? openPauseMsgBox()
    {
        if (!GameTableHelper.isReady)
            return null;

        UIMsgBox? box = openCenterMsgBox(StringHelper.get("common_pause"), StringHelper.get("system_pause02"), eResource.UIMsgBoxCommon, null);
        box?.setPause(true);
        return box;
    }

    private UIMsgBox? openCommonMsgBox(string titleCode, string body, Action okCallback) =>
        openOkCancelMsgBox(StringHelper.get(titleCode), body, eResource.UIMsgBoxCommon, okCallback, null);
}
