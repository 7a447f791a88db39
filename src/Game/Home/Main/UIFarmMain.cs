using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>
/// What is always seen on the farm: the bar at the top, and buttons beside it. Whichever menu is asked for, from wherever,
/// it finds the part that can open it.
/// </summary>
public partial class UIFarmMain : UIPanel
{
    private const float ConditionLookTime = 0.25f;

    private static readonly eMainMenu[] s_tabs =
        [eMainMenu.Farm, eMainMenu.HorseHouse, eMainMenu.Training, eMainMenu.Collect, eMainMenu.BlackSmith];

    private static readonly eMainMenu[] s_topMenus = [eMainMenu.Mission, eMainMenu.Option, eMainMenu.Store, eMainMenu.Notice];

    private readonly FarmMainFSM m_FarmMainFSM = new();
    private readonly UIFarmWays m_ways = new();
    private UITop m_top = null!;
    private UIFarmHorseProfile? m_horseProfile;
    private UIFarmMainRight m_right = null!;
    private UIFarmMainLeft m_left = null!;
    private UIFarmMainMenu m_menu = null!;
    private UIInstanceNotice m_instanceNotice = null!;
    private UIFarmMainBottom? m_bottom;

    /// <summary>All but gold and gems: windows have their own titles and ways back in those places. New players find them step by step.</summary>
    private (SceneObject part, int step)[] m_farmOnly = [];

    public UITop top => m_top;

    public UIFarmHorseProfile? horseProfile => m_horseProfile;

    /// <summary>The menu that was asked for last.</summary>
    public eMainMenu FarmMenuStatus { get; private set; }

    private UIFarmMainBottom? bottom => m_bottom.OrNull();

    public void setFarmMenuStatusChange(eMainMenu menu)
    {
        // These may be opened again and again: the way back from them does not lead past here.
        bool isAlways = menu is eMainMenu.Farm or eMainMenu.Race or eMainMenu.Store;
        if (!isAlways && menu == FarmMenuStatus)
            return;

        if (menu is not (eMainMenu.Race or eMainMenu.Store))
            FarmMenuStatus = menu;
        m_FarmMainFSM.Advance(menu, menu);
    }

    public void setInstanceNotice(string text) => m_instanceNotice.setEvent(text);

    public void setBottomTab(eMainMenu menu) => bottom?.setBottomTab(menu);

    public void setRaceAuto(int worldId, int tourId, int raceId) => bottom?.onRaceAuto(worldId, tourId, raceId);

    public void changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid) => bottom?.changeFarmUiHorseHouseTab(tab, horseUuid);

    /// <summary>False when no menu was open.</summary>
    public bool closeMenu() => m_menu.close();

    public void setEnableBottomUI(bool isEnabled) => bottom?.Owner.SetActive(isEnabled);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        StartRoutine(coFollowCondition());
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        UIWindow? window = UIHelper.instance.windowHelper.getCurrentWindow();
        // A box that lies over this one too leaves everything as it is.
        if (window is UIMsgBox { isBelowPurse: false })
            return;

        // Windows hide the lower bar, and may lie over each other in any order: it is back whenever the farm itself is on top.
        if (window is UIFarmMainMiddle)
            setEnableBottomUI(true);

        bool isFarmSeen = window is null or UIFarmMainMiddle;
        foreach ((SceneObject part, int step) in m_farmOnly)
            part.SetActive(isFarmSeen && m_ways.step >= step);

        if (!isFarmSeen)
            putCameraAway();
    }

    protected override void OnStart()
    {
        base.OnStart();
        m_bottom = (UIScene.instance() as UIFarmScene)?.farmMainBottom;
        foreach (eMainMenu tab in s_tabs)
            m_FarmMainFSM.AddTransition(tab, _ => bottom?.setStatusChange(tab));
        foreach (eMainMenu menu in s_topMenus)
            m_FarmMainFSM.AddTransition(menu, _ => m_top.setStatusChange(menu));
        m_FarmMainFSM.AddTransition(eMainMenu.Race, _ => bottom?.setStatusChange(eMainMenu.Race));
        m_FarmMainFSM.AddTransition(eMainMenu.Present, _ => m_right.setStatusChange(eMainMenu.Present));
        m_FarmMainFSM.AddTransition(eMainMenu.Income, _ => m_left.setStatusChange(eMainMenu.Income));
        m_FarmMainFSM.AddTransition(eMainMenu.Npc, _ => m_left.setStatusChange(eMainMenu.Npc));
    }

    /// <summary>
    /// Whoever turns to a window has done with it: the horses live on, and a day can begin. Only the window in which a horse
    /// poses belongs to the camera.
    /// </summary>
    private static void putCameraAway()
    {
        GameUIHelper windows = GameUIHelper.getInstance();
        if (!windows.isExistWindow(eResource.UICameraModeWindow)
            && windows.getWindow<UIFarmMainMiddle>(nameof(eResource.UIFarmMainMiddle)) is { isPhotoMode: true } farm)
            farm.setPictureModeManually(false);
    }

    /// <summary>The heart follows the chosen horse, whose condition changes as it rests, eats and trains.</summary>
    private IEnumerator coFollowCondition()
    {
        while (true)
        {
            if (!FarmHorseController.isNullInstance() && ItemHelper.instance.findSelectHorseByUuid(FarmHorseController.getInstance().curHorseUuid) is { } horse)
                m_top.setCondition(horse.condition);
            yield return Wait.RealSeconds(ConditionLookTime);
        }
    }
}
