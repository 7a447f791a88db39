/*
 * Passes requests to the farm's panels, so that callers need not know which panel does the work.
 * loadFarmMenu opens the main and the bottom panel, and loadScreenModeChecker adds the checker.
 * Until then, or if one could not be opened, its field is null and requests to it do nothing.
 * Access goes through farmMain and farmMainBottom or OrNull, not through the bare fields.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

// What messages ask of the panels.
public partial class UIFarmScene
{
    private UIFarmMain? m_farmMain;
    private UIFarmMainBottom? m_farmMainbottom;
    private UIFarmScreenModeChecker? m_screenModeChecker;

    public UIFarmMain? farmMain => m_farmMain.OrNull();

    public UIFarmMainBottom? farmMainBottom => m_farmMainbottom.OrNull();

    /// <summary>
    /// Pauses the checker first, so that it does not act while the camera mode is on, and then
    /// hides the main panel only. endCameraMode undoes both.
    /// </summary>
    public void beginCameraMode()
    {
        pauseScreenModeChecker(true);
        farmMain?.Owner.SetActive(false);
    }

    public void endCameraMode()
    {
        pauseScreenModeChecker(false);
        farmMain?.Owner.SetActive(true);
    }

    public void pauseScreenModeChecker(bool isPause) => m_screenModeChecker.OrNull()?.pause(isPause);

    /// <summary>
    /// To be called when the current horse has changed: the horses on the farm come first, then the
    /// profile shown, and at last the checker starts afresh.
    /// </summary>
    public void refreshCurrentHorse()
    {
        if (!FarmHorseController.isNullInstance())
            FarmHorseController.getInstance().FarmHorseRefresh();
        farmMain?.horseProfile?.refresh();
        m_screenModeChecker.OrNull()?.initialize();
    }

    /// <summary>Lets the horses play while nobody touches the farm.</summary>
    public void loadScreenModeChecker()
    {
        m_screenModeChecker = GameResourceHelper.spawn<UIFarmScreenModeChecker>(eResource.UIFarmScreenModeChecker);
        if (m_screenModeChecker is null)
            return;

        // Put under this screen before it is initialised.
        UIHelper.setParent(Owner, m_screenModeChecker, SetParentOption.notFullAndReset());
        m_screenModeChecker.initialize();
    }

    /// <summary>Introduces the foal of the player's chosen horse, if it has one.</summary>
    public void openFoalProfileWindow()
    {
        // The pattern needs both a successful answer and a foal; without either, no window opens.
        if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { isSuccess: true, foal: { } foal })
            return;

        // The foal's uuid selects whom the window shows, with the buttons for help and naming
        // switched off.
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseProfileWindowData
        {
            resourceId = eResource.UIHorseProfileWindow,
            horse_uuid = foal.uuid,
            isActiveHelpButton = false,
            isActiveNamingButton = false,
        });
    }

    public void setHorseLevelExp(LevelExp levelExp) => farmMain?.horseProfile?.setLevelExp(levelExp, false);

    public void setInstanceNotice(string message) => farmMain?.setInstanceNotice(message);

    public void setFarmMenuStatusChange(eMainMenu menu) => farmMain?.setFarmMenuStatusChange(menu);

    public void setBottomTab(eMainMenu menu) => farmMainBottom?.setBottomTab(menu);

    public void changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid) => farmMain?.changeFarmUiHorseHouseTab(tab, horseUuid);

    public void setRaceAuto(int worldId, int tourId, int raceId) => farmMain?.setRaceAuto(worldId, tourId, raceId);

    /// <summary>
    /// The cast does not check the number, so callers must pass a value of eLeague.
    /// </summary>
    public void setLeagueMode(int raceId, int leagueType) => farmMainBottom?.setLeagueMode(raceId, (eLeague)leagueType);

    public void recvMessage(object message, object? data) => farmMainBottom?.recvMessage(message, data);

    public void setEnableTopUI(bool isEnabled) => farmMain?.top.Owner.SetActive(isEnabled);

    public void setEnableBottomUI(bool isEnabled) => farmMain?.setEnableBottomUI(isEnabled);

    /// <summary>
    /// The two panels lie in different layers, Top and Middle.
    /// </summary>
    private void loadFarmMenu()
    {
        m_farmMain = openPanel<UIFarmMain>(eResource.UIFarmMain, eUIPos.Top);
        m_farmMainbottom = openPanel<UIFarmMainBottom>(eResource.UIFarmMainBottom, eUIPos.Middle);
    }

    /// <summary>
    /// The resource gives the panel both its name, from the enum, and its path, from the table by
    /// number.
    /// </summary>
    private static T? openPanel<T>(eResource resource, eUIPos layer)
        where T : UIPanel => GameUIHelper.getInstance().openPanelWithData<T>(new UIPanelData
        {
            name = resource.ToString(),
            resPath = GameTableHelper.instance.getResourcePath((int)resource) ?? "",
            posLayer = layer,
        });
}
