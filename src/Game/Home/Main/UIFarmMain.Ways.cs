using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

// Where buttons of the farm lead.
public partial class UIFarmMain
{
    private static GameUIHelper windows => GameUIHelper.getInstance();

    public void onCurrency() => windows.openShop(eShopCategory.Currency, eItemShopTab.None);

    public void onCamera() => windows.openGameWindow<UIWindow>(new UICameraModeWindowData { resourceId = eResource.UICameraModeWindow });

    public void onPartTimeJob() => windows.openOverFarm(eResource.UIPartTimeJobWindow);

    /// <summary>Its cards stand where the farm has its own buttons. Those come back when it closes.</summary>
    public void onMating()
    {
        if (!FarmHorseController.getInstance().isEnoughMatingLevel())
        {
            windows.openMatingLevelMsgBox();
            return;
        }

        look(VolumePosition.MateHouse);
        windows.openMatingWindow(static () => look(VolumePosition.Farm));
        GameMsgHelper.post(new setEnableBottomUI(false));
        windows.getWindow<UIWindow>(nameof(eResource.UIFarmMainMiddle))?.Owner.SetActive(false);
    }

    public void onPlayWith() => FarmPause.during(new UIGameWindowData { resourceId = eResource.UIPlayWithWindow });

    /// <summary>The horse comes to its manger first, unless it is away.</summary>
    public void onFeed()
    {
        if (farmHorse is null)
        {
            openFeedWindow();
            return;
        }

        // Another one may be on its way to be photographed, and would be there first.
        GameMsgHelper.post(new setEnableHorsePhoto(false));
        FarmPause.begin();
        GameMsgHelper.post(new MoveHorseToFeedPositionMsg(openFeedWindow));
    }

    private static void look(VolumePosition place)
    {
        GameMsgHelper.post(new setSubCameraEnable(place, true));
        GameMsgHelper.post(new ChangeGlovalVolume(place));
    }

    private static FarmHorse? farmHorse => FarmEntityHelper.instance.getFarmHorse(FarmHorseController.getInstance().curHorseUuid);

    private static void openFeedWindow() => FarmPause.during(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        isInactiveCurrent = false,
        horseUuid = FarmHorseController.getInstance().curHorseUuid,
    }, static () => farmHorse?.resumeLife());
}
