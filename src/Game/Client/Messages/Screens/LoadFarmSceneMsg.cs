/*
 * Starts loading a farm view and hands over arrive as the step to run afterwards. What arrive does
 * depends on the menu: it posts the race map, enters a race, or chooses a tab of the lower bar.
 * World, tour, race and horse come from the cut-scene data, and missing data counts as 0 or an
 * empty uuid.
 */
using Fernhoof.Scenery;
using Fernhoof.Scenes;

namespace Fernhoof.Client;

/// <summary>Takes the player to a view of the farm, and there to a menu, a race, or a cut-scene.</summary>
public class LoadFarmSceneMsg(eScene scene, eMainMenu bottomMenu, Action? callback = null,
    GameCutSceneHelper.cutSceneData? cutSceneData = null, eHorseHouseTab horseHouseTab = eHorseHouseTab.HorseHouse) : Msg
{
    public eScene m_scene = scene;
    public eMainMenu m_setBottomMenu = bottomMenu;
    public Action? m_callback = callback;
    public eHorseHouseTab m_horseHouseTab = horseHouseTab;
    public GameCutSceneHelper.cutSceneData? m_cutSceneData = cutSceneData;

    public override void action()
    {
        // The two menus form one pattern, so data is set for both. It must keep this message
        // before it is handed to the loader below.
        if (m_cutSceneData is { } data && m_setBottomMenu is eMainMenu.League or eMainMenu.LeagueCheer)
            data.m_leagueStart = this;
        GameSceneHelper.getInstance().loadFarmdScene(m_scene, m_cutSceneData, arrive);
    }

    private void arrive()
    {
        switch (m_setBottomMenu)
        {
            case eMainMenu.RaceAuto:
                GameMsgHelper.post(new SetRaceUIAuto(m_cutSceneData?.m_worldId ?? 0, m_cutSceneData?.m_tourId ?? 0, m_cutSceneData?.m_raceId ?? 0));
                m_callback?.Invoke();
                return;
            // Spin and both league cases return at once, so neither the callback nor the cut-scene
            // check runs for them.
            case eMainMenu.Spin:
                enterRace(eRaceMode.Spin, eLeague.League1);
                return;
            case eMainMenu.League:
                // The league travels in m_tourId: a value of 2 becomes (eLeague)2, and no data
                // gives (eLeague)0.
                enterRace(eRaceMode.League, (eLeague)(m_cutSceneData?.m_tourId ?? 0));
                return;
            case eMainMenu.LeagueCheer:
                enterRace(eRaceMode.LeagueCheer, (eLeague)(m_cutSceneData?.m_tourId ?? 0));
                return;
            case eMainMenu.None:
                break;
            default:
                UIScene.instance<IFarmScreen>()?.setBottomTab(m_setBottomMenu);
                break;
        }

        // The callback runs before isCutScene is read, so what it changes there still counts. A
        // cut-scene takes precedence over opening the stable tab.
        m_callback?.Invoke();
        if (GameSceneHelper.getInstance().isCutScene)
            UIScene.instance<IFarmScreen>()?.checkCutScene();
        else if (m_scene == eScene.HorseHouse)
            GameMsgHelper.post(new changeFarmUiHorseHouseTab(m_horseHouseTab, m_cutSceneData?.m_curHorseUuid ?? ""));
    }

    private void enterRace(eRaceMode mode, eLeague league) =>
        UIScene.instance<IFarmScreen>()?.enterRace(m_cutSceneData?.m_raceId ?? 0, mode, league);
}
