/*
 * Opens the windows behind the farm's buttons. Those for playing and feeding go through
 * openPaused, which holds back horse events until the window is closed.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

// Where buttons of the farm lead.
public partial class UIFarmMain
{
    private static GameUIHelper windows => GameUIHelper.getInstance();

    public void onCurrency() => windows.openShop(eShopCategory.Currency, eItemShopTab.None);

    public void onCamera() => windows.openGameWindow<UIWindow>(new UICameraModeWindowData { resourceId = eResource.UICameraModeWindow });

    public void onPartTimeJob() => windows.openOverFarm(eResource.UIPartTimeJobWindow);

    public void onMating() => windows.openMatingWindow();

    public void onPlayWith() => openPaused(new UIGameWindowData { resourceId = eResource.UIPlayWithWindow });

    /// <summary>The horse comes to its manger first, unless it is away.</summary>
    public void onFeed()
    {
        // With no horse on the farm there is nobody to wait for.
        if (farmHorse is null)
        {
            openFeedWindow();
            return;
        }

        // Pauses already during the walk. The window pauses again when it opens, which does no
        // harm: the pause is a flag and not a count, so one end lifts it.
        FarmPause.begin();
        GameMsgHelper.post(new MoveHorseToFeedPositionMsg(openFeedWindow));
    }

    private static FarmHorse? farmHorse => FarmEntityHelper.instance.getFarmHorse(FarmHorseController.getInstance().curHorseUuid);

    private static void openFeedWindow() => openPaused(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        isInactiveCurrent = false,
        horseUuid = FarmHorseController.getInstance().curHorseUuid,
    }, static () => farmHorse?.resumeLife());

    /// <summary>Nothing new befalls the horses until the window is closed again.</summary>
    private static void openPaused(UIGameWindowData data, Action? closed = null)
    {
        FarmPause.begin();
        // Ends the pause first and then runs the extra step; a null step adds nothing.
        data.destroyCallback = FarmPause.end + closed;
        // No window means nobody will close it, so the callback is run here, or the pause would
        // stay.
        if (windows.openGameWindow<UIWindow>(data) is null)
            data.destroyCallback();
    }
}
