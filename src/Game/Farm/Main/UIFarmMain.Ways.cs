namespace Fernhoof;

// Where buttons of the farm lead.
public partial class UIFarmMain
{
    private static GameUIHelper windows => GameUIHelper.getInstance();

    public void onCurrency() => windows.openShop(eShopCategory.Currency, eItemShopTab.None);

    public void onCamera() => windows.openGameWindow<UIWindow>(new UICameraModeWindowData { resourceId = eResource.UICameraModeWindow });

    public void onPartTimeJob() => windows.openOverFarm(eResource.UIPartTimeJobWindow);

    public void onMating() => windows.openMatingWindow();

    public void onPlayWith() => openPaused(new UIGameWindowData { resourceId = eResource.UIPlayWithWindow });

    /// <summary>The horse comes to its manger first.</summary>
    public void onFeed()
    {
        FarmPause.begin();
        GameMsgHelper.post(new MoveHorseToFeedPositionMsg(openFeedWindow));
    }

    private static void openFeedWindow() => openPaused(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        isInactiveCurrent = false,
        horseUuid = FarmHorseController.getInstance().curHorseUuid,
    });

    /// <summary>Nothing new befalls the horses until the window is closed again.</summary>
    private static void openPaused(UIGameWindowData data)
    {
        FarmPause.begin();
        data.destroyCallback = FarmPause.end;
        if (windows.openGameWindow<UIWindow>(data) is null)
            FarmPause.end();
    }
}
