/*
 * Steers the lower bar with two tables of handlers, one by menu and one by message, which OnStart
 * fills before it sets up the tabs, the bet race and the league news. A menu reaches its handler
 * through setStatusChange; the handler opens the window and, for the farm and the places added by
 * addPlace, switches between the main and the other group. m_FarmTabStatus remembers the current
 * place, so that choosing it again does not open its window twice.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The lower bar of the farm: tabs for its places, and the ways to races and leagues.</summary>
public partial class UIFarmMainBottom : UIPanel
{
    private readonly FarmMainFSM m_FarmMainTabFSM = new();
    /// <summary>
    /// HorseStatus is the one message with a handler; it leads to messageHorseStatus, which
    /// refreshes the bet race.
    /// </summary>
    private readonly MessageUIFSM m_messageUI = new();
    private UIFarmMainTab m_tab = null!;

    /// <summary>Shown on the farm itself.</summary>
    private SceneObject m_mainBottom = null!;

    /// <summary>Shown in its other places.</summary>
    private SceneObject m_elseBottom = null!;

    /// <summary>The place whose window was opened last.</summary>
    private eMainMenu m_FarmTabStatus;

    private static GameUIHelper windows => GameUIHelper.getInstance();

    public UIFarmMainTab getFarmTap() => m_tab;

    public void setStatusChange(eMainMenu menu) => m_FarmMainTabFSM.Advance(menu);

    /// <summary>
    /// Race, Store and None are not selected as tabs. For Race, the current tab is set again and
    /// the menu is posted as a message; for None, the tab is set again and nothing is posted.
    /// </summary>
    public void setBottomTab(eMainMenu menu)
    {
        if (menu is not (eMainMenu.None or eMainMenu.Race or eMainMenu.Store))
        {
            m_tab.setTab((int)menu);
            return;
        }

        m_tab.setTab(m_tab.selectTabItemId);
        if (menu != eMainMenu.None)
            GameMsgHelper.post(new FarmMenuStatusChangeMsg(menu));
    }

    /// <summary>Opens a menu of the farm, whichever part has it.</summary>
    public void onButtonSelect(int menu) => GameMsgHelper.post(new FarmMenuStatusChangeMsg((eMainMenu)menu));

    /// <summary>
    /// Keeps exactly one of the two groups active.
    /// </summary>
    public void setBottom(bool isMain)
    {
        m_mainBottom.SetActive(isMain);
        m_elseBottom.SetActive(!isMain);
    }

    /// <summary>
    /// Turns an open horse room to the tab, or opens it there. The horse is selected afterwards,
    /// once the window has been asked for, and an empty uuid leaves the selection alone.
    /// </summary>
    public void changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid)
    {
        if (windows.isExistWindow(eResource.UIHorseRoomWindow))
            windows.sendMessageUI(eResource.UIHorseRoomWindow, eMessageUI.ChangeTab, tab);
        else
            open(eResource.UIHorseRoomWindow, new UIHorseRoomWindowData { eTab = tab });
        // On the Mate tab the selection goes to the mating window instead of the horse room.
        if (horseUuid.Length > 0)
            windows.sendMessageUI(tab == eHorseHouseTab.Mate ? eResource.UIMatingWindow : eResource.UIHorseRoomWindow, eMessageUI.SelectItem, horseUuid);
    }

    /// <summary>The map of a country, on one of its races.</summary>
    public void onRaceAuto(int worldId, int tourId, int raceId) => open(eResource.UIRaceCountryMapWindow, new UIRaceCountryMapWindowData
    {
        eContinent = (eContinental)worldId,
        eCountrySelect = tourId,
        raceId = raceId,
        posLayer = eUIPos.MiddleTop,
    });

    /// <summary>
    /// The message must be a boxed eMessageUI: null or an unrelated type, such as a string, throws
    /// at the cast.
    /// </summary>
    public void recvMessage(object message, object? data) => m_messageUI.Advance((eMessageUI)message, data);

    protected override void OnStart()
    {
        base.OnStart();
        m_FarmMainTabFSM.AddTransition(eMainMenu.Farm, _ => onFarm());
        addPlace(eMainMenu.HorseHouse, eResource.UIHorseRoomWindow, static () => new UIHorseRoomWindowData { eTab = eHorseHouseTab.HorseHouse });
        addPlace(eMainMenu.Training, eResource.UITrainingWindow, static () => new UIGameWindowData());
        addPlace(eMainMenu.Collect, eResource.UIBoxWindow, static () => new UIGameWindowData());
        // Opens nothing and leaves the groups as they are, but records the place, so going back to
        // the previous one opens its window again.
        m_FarmMainTabFSM.AddTransition(eMainMenu.BlackSmith, _ => m_FarmTabStatus = eMainMenu.BlackSmith);
        m_FarmMainTabFSM.AddTransition(eMainMenu.Race, _ => onRace());
        m_FarmMainTabFSM.AddTransition(eMainMenu.Store, _ => onShop());
        m_messageUI.AddTransition(eMessageUI.HorseStatus, messageHorseStatus);
        // Comes after the transitions, so that a menu or message set off by these steps already
        // finds its handler.
        m_tab.initialize();
        initSpinMode();
        checkLeague();
    }

    /// <summary>
    /// Writes the window's id into the data it is given, which is why callers pass a newly made
    /// object for each opening.
    /// </summary>
    private static void open(eResource window, UIGameWindowData data)
    {
        data.resourceId = window;
        windows.openGameWindow<UIWindow>(data);
    }

    /// <summary>
    /// Has no check for the current place, unlike addPlace, so the middle window is asked for each
    /// time. It also enables the bottom UI again, which onShop disables.
    /// </summary>
    private void onFarm()
    {
        m_FarmTabStatus = eMainMenu.Farm;
        GameMsgHelper.post(new setEnableBottomUI(true));
        open(eResource.UIFarmMainMiddle, new UIFarmMainMiddleData());
        setBottom(true);
    }

    /// <summary>
    /// Choosing the stable twice in a row opens its window once; stable, farm, stable opens it
    /// twice, because onFarm changes the status in between. The data comes from a function, so each
    /// opening gets its own.
    /// </summary>
    private void addPlace(eMainMenu place, eResource window, Func<UIGameWindowData> data) => m_FarmMainTabFSM.AddTransition(place, _ =>
    {
        if (m_FarmTabStatus == place)
            return;

        m_FarmTabStatus = place;
        open(window, data());
        setBottom(false);
    });

    private static void onShop()
    {
        GameMsgHelper.post(new setEnableBottomUI(false));
        windows.openShop(eShopCategory.Currency, eItemShopTab.None);
    }

    private void onRace()
    {
        // Without a recorded race the map is opened with 0 for continent, country and race;
        // otherwise findRaceToRun picks the race from the record.
        RaceRecord? last = FarmHorseController.getInstance().raceRecord;
        onRaceAuto(last?.worIdId ?? 0, last?.tourmentId ?? 0, last is null ? 0 : GameHelper.findRaceToRun(last));
    }
}
