/*
 * Holds the two panels of the farm scene and passes requests on to them. loadFarmMenu opens both;
 * while a panel is missing, the calls meant for it do nothing. Callers therefore need not check
 * first, but they also don't learn that a request was dropped.
 */
namespace Fernhoof;

// What messages ask of the panels.
public partial class UIFarmScene
{
    private UIFarmMain? m_farmMain;
    private UIFarmMainBottom? m_farmMainbottom;

    /// <summary>
    /// The methods here use this getter rather than the field, so that OrNull decides whether the
    /// panel still counts as present; ?. by itself only tests the reference.
    /// </summary>
    public UIFarmMain? farmMain => m_farmMain.OrNull();

    public UIFarmMainBottom? farmMainBottom => m_farmMainbottom.OrNull();

    public void beginCameraMode() => farmMain?.Owner.SetActive(false);

    public void endCameraMode() => farmMain?.Owner.SetActive(true);

    /// <summary>Horses need no idle player to live: there is nothing to pause.</summary>
    public void pauseScreenModeChecker(bool isPause)
    {
    }

    public void refreshCurrentHorse() => farmMain?.horseProfile?.refresh();

    public void setHorseLevelExp(LevelExp levelExp) => farmMain?.horseProfile?.setLevelExp(levelExp, false);

    public void setFarmMenuStatusChange(eMainMenu menu) => farmMain?.setFarmMenuStatusChange(menu);

    /// <summary>
    /// Goes to the main panel, whereas setBottomTab below goes to the bottom one, though both end
    /// in a method of the same name.
    /// </summary>
    public void setFarmMenuBottomTabChange(eMainMenu menu) => farmMain?.setBottomTab(menu);

    public void setBottomTab(eMainMenu menu) => farmMainBottom?.setBottomTab(menu);

    public void changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid) => farmMain?.changeFarmUiHorseHouseTab(tab, horseUuid);

    public void setRaceAuto(int worldId, int tourId, int raceId) => farmMain?.setRaceAuto(worldId, tourId, raceId);

    public void setLeagueMode(int raceId, int leagueType) => farmMainBottom?.setLeagueMode(raceId, (eLeague)leagueType);

    public void recvMessage(object message, object? data) => farmMainBottom?.recvMessage(message, data);

    /// <summary>
    /// Switches the bar's own object, and with it everything parented to the bar.
    /// </summary>
    public void setEnableTopUI(bool isEnabled) => farmMain?.top.Owner.SetActive(isEnabled);

    public void setEnableBottomUI(bool isEnabled) => farmMain?.setEnableBottomUI(isEnabled);

    private void loadFarmMenu()
    {
        // The result may be null, which the getters and their callers allow for.
        m_farmMain = openPanel<UIFarmMain>(eResource.UIFarmMain, eUIPos.Top);
        m_farmMainbottom = openPanel<UIFarmMainBottom>(eResource.UIFarmMainBottom, eUIPos.Middle);
    }

    private static T? openPanel<T>(eResource resource, eUIPos layer)
        where T : UIPanel => GameUIHelper.getInstance().openPanelWithData<T>(new UIPanelData
        {
            // The panel is named after the enum member, while its path is looked up by the
            // member's number; without a path an empty string is passed.
            name = resource.ToString(),
            resPath = GameTableHelper.instance.getResourcePath((int)resource) ?? "",
            posLayer = layer,
        });
}
