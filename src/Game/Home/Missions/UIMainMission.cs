/*
 * Fills the rows of the mission window and picks the one whose details are shown. initialize and
 * refresh both lead to requestGetMainMission, which fills and sorts the rows, selects a tab and
 * passes its mission to m_info. The window closes when the story is all clear or the chosen row
 * has no mission.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The list of missions, those that are done first, and the one that is chosen.</summary>
public class UIMainMission : Component
{
    public UITab m_tab = null!;

    /// <summary>In the order that is seen. More missions than these are not listed.</summary>
    public List<UIMainMissionTabItem> m_tapList = [];

    public UIMainMissionInfo m_info = null!;

    /// <summary>Missions that come while the window is open are marked as new.</summary>
    private readonly HashSet<int> m_knownIds = [];

    public void initialize(int defaultMissionId)
    {
        m_tab.initialize();
        requestGetMainMission(isInit: true, defaultMissionId);
    }

    public void refresh() => requestGetMainMission(isInit: false, m_info.curMission);

    public void setInfo(int missionId) => m_info.setMainMission(missionId);

    private void requestGetMainMission(bool isInit, int defaultMissionId)
    {
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is { isSuccess: true } s2c)
        {
            // Must come before setRows, which marks each id that is not in this set.
            if (isInit)
                m_knownIds.UnionWith(s2c.mainMissions.Select(static mission => mission.id));
            setRows(s2c.mainMissions);
            if (s2c.isAllClear)
            {
                closeMissionWindow();
                return;
            }
        }

        // An id that is no longer listed falls back to the first row. After a failed request the
        // rows still hold the last answer, and the choice is made from those.
        UIMainMissionTabItem chosen = m_tapList.Find(row => row.haveMission && row.missionId == defaultMissionId) ?? m_tapList[0];
        if (!chosen.haveMission)
        {
            closeMissionWindow();
            return;
        }

        m_tab.setTab(chosen.id);
        setInfo(chosen.missionId);
    }

    private void setRows(List<LocalMainMission> missions)
    {
        for (int i = 0; i < m_tapList.Count; i++)
        {
            if (i < missions.Count)
                m_tapList[i].setData(missions[i].id, missions[i].CheckPossibleComplete(), !m_knownIds.Contains(missions[i].id));
            else
                m_tapList[i].setObject(false);
        }

        // Emptied rows keep their old check mark, so haveMission is asked as well. The row objects
        // themselves change places: with missions 7, 8 and 9 and only 9 done, the list becomes 9,
        // 7, 8, and SiblingIndex brings the screen into the same order.
        m_tapList = [.. m_tapList.OrderByDescending(static row => row.haveMission && row.isComplete)];
        for (int i = 0; i < m_tapList.Count; i++)
            m_tapList[i].Owner.SiblingIndex = i;
    }

    private static void closeMissionWindow() => UIHelper.instance.closeWindow(nameof(eResource.UIMissionWindow));
}
